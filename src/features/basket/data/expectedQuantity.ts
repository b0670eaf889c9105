import { useSyncExternalStore } from 'react';

import { clientState, subscriptionTo } from '#/services/query/clientState';

import { readLine } from './basket';
import type { CartItem } from './cart';

interface ExpectedQuantity {
  itemId: string;
  quantity: number;
}

const KEY = ['expected-quantity'];

/** How many of a line there will be, while the back end is being told. */
export const expectedQuantity = clientState<ExpectedQuantity | null>(KEY, null);

const subscribe = subscriptionTo(KEY);

/**
 * How many of a line people see: what they have pressed shows at once, and what it costs with the answer. It is read
 * anew, since the answer may have come before the page has drawn it.
 */
export function useShownQuantity(channel: string, { itemId, quantity }: CartItem): number {
  const read = () => {
    const expected = expectedQuantity.read();
    if (expected?.itemId === itemId) return expected.quantity;
    return readLine(channel, itemId)?.quantity ?? quantity;
  };
  return useSyncExternalStore(subscribe, read, read);
}
