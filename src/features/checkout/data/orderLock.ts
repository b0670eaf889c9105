import { newUuid } from '#/platform/uuid';
import { clientState } from '#/services/query/clientState';
import { underWay } from '#/services/underWay';

import { forgetNetworkQuestion, isNetworkAnswerMissing, NETWORK_PATIENCE } from './networkMoney';

/** The order that is being made, from the press to its end. Its payment is in doubt while the card network is silent. */
const orderUnderWay = clientState<{ ticket: string; isPaymentInDoubt?: boolean } | null>(
  ['order-under-way'],
  null,
);

/**
 * Runs what makes an order, unless another one is being made: anywhere in the app, and by way of the bank's page as well.
 * Leaving the checkout and coming back opens no way for a second one. But it takes over from an order whose payment is in
 * doubt: ask people before.
 */
export async function runOneOrder(work: () => Promise<void>): Promise<void> {
  if (isOrderUnderWay() && !isPaymentInDoubt()) return;
  const ticket = newUuid();
  orderUnderWay.write({ ticket });
  forgetNetworkQuestion();
  try {
    await underWay(work);
  } finally {
    // Signing out has taken it away, or another order: they may hold one of their own.
    if (orderUnderWay.read()?.ticket === ticket) orderUnderWay.write(null);
  }
}

export const isOrderUnderWay = (): boolean => orderUnderWay.read() !== null;

/** The same for a page to draw. People may press again while a payment is in doubt, so that order doesn't count. */
export function useIsOrderUnderWay(): boolean {
  const order = orderUnderWay.useValue();
  return order !== null && !order.isPaymentInDoubt;
}

/** Returns what tells whether the order of now is still the one that is being made. */
export function markOrder(): () => boolean {
  const ticket = orderUnderWay.read()?.ticket;
  return () => ticket !== undefined && orderUnderWay.read()?.ticket === ticket;
}

/** Ends the order that is being made: its basket has become one already, so nothing more goes out for it. */
export const callOffOrder = (): void => orderUnderWay.write(null);

/** The payment of the order of now is in doubt once the card network has been silent for too long, until it answers. */
export function doubtPaymentIfSilent(answer: Promise<unknown>): void {
  const isItsTurn = markOrder();
  const note = (isPaymentInDoubt: boolean) => {
    if (isItsTurn()) orderUnderWay.change((order) => order && { ...order, isPaymentInDoubt });
  };
  const timer = setTimeout(() => note(true), NETWORK_PATIENCE);
  const endDoubt = () => {
    clearTimeout(timer);
    note(false);
  };
  answer.then(endDoubt, endDoubt);
}

/** Nobody knows whether the card network has taken money for the last order: also for one before the app's last end. */
export function isPaymentInDoubt(): boolean {
  const order = orderUnderWay.read();
  return order ? order.isPaymentInDoubt === true : isNetworkAnswerMissing();
}
