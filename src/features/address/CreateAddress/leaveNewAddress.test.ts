import { act } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { connectAsGuest } from '#test/connect';
import { openNavigator, screensLoaded, stack } from '#test/openNavigator';

import { leaveNewAddress } from './leaveNewAddress';

const openCheckout = () => navigationRef.navigate('Checkout');

it.each<[string, Parameters<typeof leaveNewAddress>[0], string]>([
  ['Split', { fromScreen: 'Split' }, 'Split'],
  ['Split MainTab', { fromScreen: 'Delivery' }, 'Split MainTab'],
  ['Split Checkout', { routeName: 'Checkout' }, 'Split Checkout'],
  ['Split Checkout', { onPressNavigate: openCheckout }, 'Split Checkout'],
  [
    'Split RestaurantDetail RestaurantProduct',
    { fromScreen: 'RestaurantDetail' },
    'Split RestaurantDetail RestaurantProduct',
  ],
  ['MainTab MyAddresses', {}, 'MainTab MyAddresses'],
  ['MainTab', {}, 'MainTab MyAddresses'],
])('leads from above "%s" with %o to "%s"', async (beneath, origin, expected) => {
  connectAsGuest();
  const names = [...beneath.split(' '), 'SelectAddressFromMap', 'CreateAddress'];
  await openNavigator({ routes: names.map((name) => ({ name })) });
  act(() => leaveNewAddress(origin, '1'));
  await screensLoaded();
  expect(stack()).toBe(expected);
});
