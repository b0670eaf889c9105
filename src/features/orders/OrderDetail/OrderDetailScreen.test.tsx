import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const ON_ITS_WAY = '810001';
const SCHEDULED = '810022';

const listed = { merchant: 'Delivery', salesChannelCode: 'Delivery' };
const CANCEL = 'mv/merchant/api/v1/orders/cancel-order';

it('cancels an order for later, once, and leaves it', async () => {
  const { world, faults, sent } = await openScreen('ProfileOrders', {}, { user: '1' });
  await goTo('OrderDetail', { orderId: SCHEDULED, ...listed });
  await settled();
  const letGo = faults.hold(CANCEL);
  await press('Siparişi İptal Et');
  await press('Onayla');
  expect(screen.queryByText('Siparişi İptal Et')).toBeNull();
  letGo();

  expect(await screen.findByText('Sipariş iptal edildi.')).toBeTruthy();
  expect(stack()).toBe('ProfileOrders');
  expect(world.orders.find('1', SCHEDULED)?.status).toBe(5);
  expect(sent.filter(({ url }) => url === CANCEL)).toHaveLength(1);
});

it('leaves people where they are when the order is cancelled by the time they have gone on', async () => {
  const { faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  await goTo('OrderDetail', { orderId: SCHEDULED, ...listed });
  await settled();
  const letGo = faults.hold(CANCEL);
  await press('Siparişi İptal Et');
  await press('Onayla');
  await goTo('HelpCenter');
  letGo();
  expect(await screen.findByText('Sipariş iptal edildi.')).toBeTruthy();
  expect(stack()).toBe('ProfileOrders OrderDetail HelpCenter');
});

it('shows what became of the order when it could not be cancelled any more', async () => {
  const { world } = await openScreen(
    'OrderDetail',
    { orderId: SCHEDULED, ...listed },
    { user: '1' },
  );
  const order = world.orders.find('1', SCHEDULED);
  if (order) world.orders.move(order, 3);
  await press('Siparişi İptal Et');
  await press('Onayla');
  expect(await screen.findByText('Sipariş iptal edilemedi.')).toBeTruthy();
  expect(await screen.findByText(/Siparişin Hazırlanıyor/)).toBeTruthy();
  expect(screen.queryByText('Siparişi İptal Et')).toBeNull();
});

it('takes an order that another phone has cancelled for cancelled', async () => {
  const { world } = await openScreen('ProfileOrders', {}, { user: '1' });
  await goTo('OrderDetail', { orderId: SCHEDULED, ...listed });
  await settled();
  await press('Siparişi İptal Et');
  const order = world.orders.find('1', SCHEDULED);
  if (order) world.orders.cancel(order);
  await press('Onayla');
  expect(await screen.findByText('Sipariş iptal edildi.')).toBeTruthy();
});

it('gives way to the list of orders when a link has opened it', async () => {
  await openScreen('OrderDetail', { orderId: ON_ITS_WAY, merchant: 'Delivery' }, { user: '1' });
  await press('Kapat');
  await settled();
  expect(stack()).toBe('MainTab');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Orders');
});

it('lets people try again when the order could not be loaded', async () => {
  const { faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  faults.add({ path: `mv/merchant/api/v1/orders/Delivery/${ON_ITS_WAY}`, status: 500 });
  await goTo('OrderDetail', { orderId: ON_ITS_WAY, ...listed });
  await press('Tekrar Dene');
  expect(await screen.findByText(/^🚀 Siparişin Yolda/)).toBeTruthy();
});

it('measures the way to a take-away order from where people collect theirs', async () => {
  const { sent } = await openScreen('ProfileOrders', {}, { user: '1', channel: 'Split' });
  act(() => writePickupAddress({ location: { latitude: 39.5, longitude: 32.5 } }));
  await goTo('OrderDetail', { orderId: '810003', merchant: 'Pickup', salesChannelCode: 'Pickup' });
  await settled();
  expect(sent.find(({ url }) => url.includes('810003'))?.url).toContain('Latitude=39.5');
});

it('belongs to the order’s channel, and leaves people without one as they were', async () => {
  await openScreen('ProfileOrders', { fromScreen: 'Split' }, { user: '1', channel: 'Split' });
  await userEvent.click(await screen.findByText('Lüferi Kızılay'));
  await settled();
  expect(stack()).toBe('ProfileOrders OrderDetail');
  expect(currentMerchant.read()).toBe('Delivery');
  await act(async () => navigationRef.goBack());
  expect(currentMerchant.read()).toBe('Split');
});
