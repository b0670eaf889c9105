import { newUuid } from '#/platform/uuid';
import { clientState } from '#/services/query/clientState';

/** The ticket of the order that is being made. */
const holder = clientState<string | null>(['order-under-way'], null);

/**
 * Lets one order at a time through, in the whole app, from the press to the order's end and by way of the bank's page
 * as well: leaving the checkout and coming back opens no way for a second one. What is started meanwhile doesn't run.
 */
export async function oneOrder(work: () => Promise<void>): Promise<void> {
  if (holder.read()) return;
  const ticket = newUuid();
  holder.write(ticket);
  try {
    await work();
  } finally {
    // Signing out has taken it away, and the next person may hold one.
    if (holder.read() === ticket) holder.write(null);
  }
}

export const useIsOrderUnderWay = () => holder.useValue() !== null;
