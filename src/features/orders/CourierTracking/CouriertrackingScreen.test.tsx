import { screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const TRACKING = 'mv/merchant/api/v1/order-tracking';
const ORDER = { orderId: '810001', merchant: 'Delivery' };

it('leads back to the order once it is delivered, as it stands by then', async () => {
  const { world, sent } = await openScreen(
    'OrderDetail',
    { ...ORDER, salesChannelCode: 'Delivery' },
    { user: '1' },
  );
  expect(screen.queryByRole('button', { name: 'Siparişi Tekrarla' })).toBeNull();

  const order = world.orders.find('1', ORDER.orderId);
  if (order) world.orders.move(order, 7);
  await goTo('CourierTracking', { orderId: ORDER.orderId });
  expect(await screen.findByRole('button', { name: 'Siparişi Tekrarla' })).toBeTruthy();
  expect(stack()).toBe('OrderDetail');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject(ORDER);
  expect(sent.filter(({ url }) => url.includes('order-tracking'))).toHaveLength(1);
});

it('lies on no way back once the courier has gone', async () => {
  const { world } = await openScreen('ProfileOrders', {}, { user: '1' });
  const order = world.orders.find('1', ORDER.orderId);
  if (order) world.orders.move(order, 7);
  await goTo('CourierTracking', { orderId: ORDER.orderId });
  await waitFor(() => expect(stack()).toBe('ProfileOrders OrderDetail'));
});

it('shows the first step until it knows more', async () => {
  const { faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  const answer = faults.hold(TRACKING);
  await goTo('CourierTracking', { orderId: ORDER.orderId });
  const numbers = () => screen.queryAllByText(/^[123]$/).map(({ textContent }) => textContent);
  expect(numbers()).toEqual(['2', '3']);
  answer();
});

it('says where the courier is, and that it can’t be told', async () => {
  const prepare = ({ faults }: ConnectedBackend) => faults.add({ path: TRACKING, status: 500 });
  await openScreen('CourierTracking', { orderId: ORDER.orderId }, { user: '1', prepare });
  expect(screen.queryByText('Yola Çıktı')).toBeNull();
  await press('Tekrar Dene');
  await settled();
  expect(screen.getByText('Kurye Yola Çıktı')).toBeTruthy();
  expect(screen.getByText('Sipariş Yola Çıktı')).toBeTruthy();
});
