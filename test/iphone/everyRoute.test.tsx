import { act, render, waitFor } from '@testing-library/react-native';
import { format } from 'node:util';

import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';
import { routeTable } from '#/app/navigation/routeTable';
import { AuthProvider } from '#/app/session/AuthProvider';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';

import { connectAsUser } from '../connect';
import { Navigator, screensLoaded } from '../openNavigator';
import { Providers } from '../render';

/** What a route needs to have something to show. */
const parameters: Partial<RootStackParamList> = {
  CreateAddress: { latitude: 39.9208, longitude: 32.8541 },
  EditAddress: { addressId: '101' },
  KitchenListRestaurants: { cuisineId: '1' },
  RestaurantDetail: { storeId: 'tombul-burger-kizilay' },
  RestaurantProduct: { storeId: 'tombul-burger-kizilay', slug: 'tombul-burger-menu' },
  OrderDetail: { orderId: '810001', merchant: 'Delivery' },
  OrderReview: { orderId: '810001' },
  CheckoutSuccess: { orderId: '810001' },
  CourierTracking: { orderId: '810001' },
  CouponDetail: { couponId: '1' },
  PaymentOnDelivery: { paymentItems: [], totalAmount: 0 },
  MealAddCard: {
    selectedPaymentType: {
      id: '5',
      code: 'TicketCardOnline',
      name: 'Edenred',
      groupName: 'Online',
    },
  },
  WalletIntraSummary: { values: { amount: 10, phoneNumber: '5550000002' } },
  WalletIntraResult: { type: 'success', amount: 10, phoneNumber: '5550000002' },
  WalletMoneyDemand: { amount: '10', phoneNumber: '5550000002' },
};

/** What phones complain about while a route is open: whatever a page could not draw is among it. */
async function faultsOf(name: RouteName) {
  const complaints: string[] = [];
  jest.spyOn(console, 'error').mockImplementation((...values) => {
    complaints.push(`${name}: ${format(...values).slice(0, 1000)}`);
  });
  // The start stays beneath, for routes that leave by themselves.
  const routes = [{ name: 'Split' }, { name, params: parameters[name] }];
  await act(async () => navigationRef.resetRoot({ index: 1, routes }));
  await screensLoaded();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return complaints;
}

it('opens every route as a phone does, without a complaint', async () => {
  connectAsUser();
  currentMerchant.write('Delivery');
  await render(
    <Providers>
      <AuthProvider>
        <Navigator routes={[{ name: 'Split' }]} />
      </AuthProvider>
    </Providers>,
  );

  const faults: string[] = [];
  for (const name of Object.keys(routeTable)) faults.push(...(await faultsOf(name as RouteName)));
  expect(faults).toEqual([]);
  queryClient.clear();
}, 300_000);
