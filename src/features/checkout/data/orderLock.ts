import { queryClient } from '#/services/query/queryClient';

import { checkoutKeyFactory } from './checkoutKeyFactory';

let isTaken = false;

const isOrderUnderWay = () =>
  queryClient.isMutating({ mutationKey: checkoutKeyFactory.addOrder() }) > 0;

/**
 * Lets one order at a time through, in the whole app: leaving the checkout and coming back opens no way for a second
 * one while the first is being sent.
 */
export const orderLock = {
  /** True: the caller may go on, and frees the lock when no order comes of it. */
  take: (): boolean => {
    if (isTaken) return false;
    isTaken = true;
    return true;
  },
  /** Stays taken while an order is being sent. */
  free: (): void => {
    isTaken = isOrderUnderWay();
  },
};
