/*
 * Opens each list screen while no channel is chosen, presses a take-away card and then goes back.
 * The press has to make the app's channel Pickup, and the return has to restore Split with both
 * cards still in the list. The steps build on each other: the return is only meaningful after the
 * restaurant's page has opened.
 */
import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

import type { DiscoveryRoutes } from './routes';

/** A restaurant that stands in lists without a channel once for delivery and once for take-away. */
const BOTH = 'kozbasi-kofte-kizilay';

/** Deliveries tell their time, and what is to be collected its distance. */
const card = (end: 'dk' | 'km') =>
  screen.getByRole('button', { name: new RegExp(`Közbaşı Köfte.* ${end}$`) });

it.each<[keyof DiscoveryRoutes, object]>([
  ['Restaurants', { slug: 'get-popular' }],
  ['FilterRestaurants', {}],
  ['KitchenListRestaurants', { cuisineId: '5' }],
  ['DiscoveryRestaurants', {}],
  ['RestaurantNearMe', {}],
])('opens a take-away restaurant as such, and leaves %s without a channel', async (name, given) => {
  const { sent } = await openScreen(name, given, {
    channel: 'Split',
    // Every shop but one is switched off before the screen opens, so the cards that match the name
    // all belong to that shop.
    prepare: ({ world }) =>
      world.stores.shops.forEach((shop) =>
        Object.assign(shop, { isActive: shop.id === BOTH, isPopular: true }),
      ),
  });
  await userEvent.click(card('km'));
  await settled();
  expect([navigationRef.getCurrentRoute()?.name, currentMerchant.read()]).toEqual([
    'RestaurantDetail',
    'Pickup',
  ]);

  // Emptied in place, so that the last check sees only the requests sent from the return on.
  sent.length = 0;
  act(() => navigationRef.goBack());
  await settled();
  expect(currentMerchant.read()).toBe('Split');
  // The look-ups do the checking: getByRole throws unless exactly one card matches each ending.
  expect([card('dk'), card('km')]).toHaveLength(2);
  // Coming back must not send requests that are tied to a sales channel, as the list has none.
  expect(sent.filter(({ url }) => url.includes('salesChannelId'))).toEqual([]);
});
