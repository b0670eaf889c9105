/*
 * Checks which cached entries withFavourite marks, for different query keys, cache shapes and
 * current channels. Each row gives the rest of a query key, a cached answer and the number of
 * changed hearts expected per channel. The fixtures start without isFavorite, so each mark found
 * in the result was put there by the call.
 */
import type { Merchant } from '#/services/channel/merchant';

import { type CachedRestaurants, withFavourite } from './withFavourite';

/**
 * An operation type of 0 is delivery here and 1 is take-away.
 */
const store = (orderOperationType: number, id = 'a') => ({ id, orderOperationType });
const list = (...data: object[]) => ({ data });
/**
 * Pages and orders carry a sales channel instead of a type: '20' equals the pickupSalesChannelId
 * passed below and means take-away, while '10' falls to delivery.
 */
const detail = (salesChannelId: string) => ({ id: 'a', orderOperationInfos: [{ salesChannelId }] });
const order = (salesChannelId: string) => ({ id: 'o', salesChannelId, storeInfo: { id: 'a' } });

/** How many hearts change when the restaurant "a" is liked in each channel. */
it.each<[string, string[], CachedRestaurants, Partial<Record<Merchant, number>>]>([
  ['a delivery list', ['Delivery'], list(store(0)), { Delivery: 1, Pickup: 0, Split: 1 }],
  ['a take-away list', ['Pickup'], list(store(1)), { Delivery: 0, Pickup: 1, Split: 1 }],
  ['delivery on the start page', ['Split'], list(store(0)), { Delivery: 1, Pickup: 0, Split: 1 }],
  ['take-away on the start page', ['Split'], list(store(1)), { Delivery: 0, Pickup: 1, Split: 1 }],
  [
    'any other list',
    [],
    list(store(0), store(1), store(0, 'b')),
    { Delivery: 2, Pickup: 2, QR: 2 },
  ],
  ['an endless list', [], { pages: [list(), list(store(0))] }, { Delivery: 1, Pickup: 1 }],
  ['the restaurant’s page', [], { data: detail('20') }, { Delivery: 1, Pickup: 1, Split: 1 }],
  ['an order', ['delivery'], { data: order('10') }, { Delivery: 1, Pickup: 1, Split: 1 }],
  ['another restaurant’s page', [], { data: { ...detail('10'), id: 'b' } }, { Delivery: 0 }],
  ['an answer without data', [], { data: null }, { Delivery: 0 }],
])('changes %s by the channel of the heart', (_, key, cached, expected) => {
  const hearts = (merchant: string) => {
    const changed = withFavourite(['RESTAURANT', ...key], cached, {
      storeId: 'a',
      isFavorite: true,
      merchant: merchant as Merchant,
      pickupSalesChannelId: '20',
    });
    // Splitting the serialised result on the mark gives one piece more than there are marks, hence
    // the minus one. This finds them at any depth, in a list, in pages or in storeInfo.
    return JSON.stringify(changed).split('"isFavorite":true').length - 1;
  };
  // Only the channels named in a row are tried, so a row may leave out those it has no expectation
  // for.
  expect(Object.keys(expected).map((merchant) => [merchant, hearts(merchant)])).toEqual(
    Object.entries(expected),
  );
});
