import { newUuid } from '#/platform/uuid';
import { clientState } from '#/services/query/clientState';
import { underWay } from '#/services/underWay';

import { forgetOpenPayment, hasOpenPayment, NETWORK_PATIENCE } from './networkMoney';

/** The order that is being made, from the press to its end. */
const orderUnderWay = clientState<{ ticket: string; isPaymentInDoubt?: boolean } | null>(
  ['order-under-way'],
  null,
);

/**
 * Runs `work` to the end of its order, wherever people go meanwhile. While another order is being made it does nothing,
 * unless that one's payment is in doubt: then it replaces it. Ask people before: all payments in doubt are forgotten.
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

/** Whether people have to wait for an order that is being made. While its payment is in doubt they may press again. */
export function useIsOrderAwaited(): boolean {
  const order = orderUnderWay.useValue();
  return order !== null && !order.isPaymentInDoubt;
}

/** Returns a check: whether the order that is being made at this call still is. */
export function sameOrderCheck(): () => boolean {
  const ticket = orderUnderWay.read()?.ticket;
  return () => ticket !== undefined && orderUnderWay.read()?.ticket === ticket;
}

/** Lets nothing more go out for the order that is being made, since its basket has become an order already. */
export const stopMakingOrder = (): void => orderUnderWay.write(null);

/** Puts the current order's payment in doubt once the card network has been silent for too long, until the call ends. */
export function doubtPaymentIfSilent(answer: Promise<unknown>): void {
  const isItsTurn = sameOrderCheck();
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

/**
 * Whether people have to be asked before they pay again: the card network has been silent for too long about the order
 * that is being made or, where there is none, may have taken money for an earlier one.
 */
export function isPaymentInDoubt(): boolean {
  const order = orderUnderWay.read();
  return order ? order.isPaymentInDoubt === true : hasOpenPayment();
}
