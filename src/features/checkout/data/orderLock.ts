import { newUuid } from '#/platform/uuid';
import { clientState } from '#/services/query/clientState';
import { underWay } from '#/services/underWay';

import { forgetOpenPayment, isNetworkPaymentOpen, NETWORK_PATIENCE } from './networkMoney';

/** The order that is being made, from the press to its end. */
const orderUnderWay = clientState<{ ticket: string; isPaymentInDoubt?: boolean } | null>(
  ['order-under-way'],
  null,
);

/**
 * Runs what makes an order, unless another one is being made anywhere in the app: also for people who have left the checkout and
 * come back. It takes the place of an order whose payment is in doubt, and forgets that doubt: ask people before.
 */
export async function runOneOrder(work: () => Promise<void>): Promise<void> {
  if (isOrderUnderWay() && !isPaymentInDoubt()) return;
  const ticket = newUuid();
  orderUnderWay.write({ ticket });
  forgetOpenPayment();
  try {
    await underWay(work);
  } finally {
    // After a sign-out, or once another order has taken over, it isn't this one's to end.
    if (orderUnderWay.read()?.ticket === ticket) orderUnderWay.write(null);
  }
}

export const isOrderUnderWay = (): boolean => orderUnderWay.read() !== null;

/** The same for a page to draw. People may press again while a payment is in doubt, so that order doesn't count. */
export function useIsOrderUnderWay(): boolean {
  const order = orderUnderWay.useValue();
  return order !== null && !order.isPaymentInDoubt;
}

/** Returns a check: whether the order of now is still the one that is being made. */
export function markOrder(): () => boolean {
  const ticket = orderUnderWay.read()?.ticket;
  return () => ticket !== undefined && orderUnderWay.read()?.ticket === ticket;
}

/** Lets nothing more go out for the order that is being made, since its basket has become an order already. */
export const stopMakingOrder = (): void => orderUnderWay.write(null);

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
  return order ? order.isPaymentInDoubt === true : isNetworkPaymentOpen();
}
