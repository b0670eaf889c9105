import { useSyncExternalStore } from 'react';

import type { SalesChannelId } from '#/services/channel/salesChannel';
import { clientState, subscriptionTo } from '#/services/query/clientState';

import { readLine } from './basket';
import type { CartItem } from './cart';

const KEY = ['wanted-quantities'];

/** How many of each line people want, by the line's id, while the back end is still being told. */
const wanted = clientState<Record<string, number>>(KEY, {});

/** Nothing once the back end has been told. */
export const wantQuantity = (itemId: string, quantity?: number) =>
  wanted.change(({ [itemId]: _, ...others }) =>
    quantity === undefined ? others : { ...others, [itemId]: quantity },
  );

export const readWantedQuantities = wanted.read;

/** How many of a line people see: what they have pressed shows at once, and what it costs with the answer. */
export const readQuantity = (
  salesChannelId: SalesChannelId,
  { itemId, quantity }: CartItem,
): number => wanted.read()[itemId] ?? readLine(salesChannelId, itemId)?.quantity ?? quantity;

const subscribe = subscriptionTo(KEY);

/** It is read anew, since the answer may have come before the page has drawn it. */
export function useShownQuantity(salesChannelId: string, line: CartItem): number {
  const read = () => readQuantity(salesChannelId, line);
  return useSyncExternalStore(subscribe, read, read);
}
