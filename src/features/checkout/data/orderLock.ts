import { queryClient } from '#/services/query/queryClient';

import { checkoutKeyFactory } from './checkoutKeyFactory';

let isTaken = false;

/** How many payments a card network is taking now. Their orders follow. */
let payments = 0;

const isOrderUnderWay = () =>
  payments > 0 || queryClient.isMutating({ mutationKey: checkoutKeyFactory.addOrder() }) > 0;

/**
 * Lets one order at a time through, in the whole app: leaving the checkout and coming back opens no way for a second
 * one while the first is being paid or sent.
 */
export const orderLock = {
  /** True: the caller may go on, and frees the lock when no order comes of it. */
  take: (): boolean => {
    if (isTaken) return false;
    isTaken = true;
    return true;
  },
  /** Stays taken while an order is being paid or sent. */
  free: (): void => {
    isTaken = isOrderUnderWay();
  },
  /** Keeps the lock taken while money is, even for those who leave the page. The caller frees it after a failure. */
  whilePaying: async <T>(pay: () => Promise<T>): Promise<T> => {
    payments += 1;
    try {
      return await pay();
    } finally {
      payments -= 1;
    }
  },
};
