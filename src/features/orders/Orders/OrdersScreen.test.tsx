import { act, screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { comeBackAfter } from '#test/phone';
import { press } from '#test/press';

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const route = () => navigationRef.getCurrentRoute();

const ORDERS = 'mv/merchant/api/v1/orders';

it('shows take-away and QR orders together, and leads to each', async () => {
  await openScreen('ProfileOrders', {}, { user: '1', channel: 'Pickup' });
  expect(screen.getAllByRole('heading').map(({ textContent }) => textContent)).toEqual([
    'Siparişlerim',
    'Aktif Siparişlerim',
    'Geçmiş Siparişlerim',
  ]);
  const row = button(/Tombul Burger Kavaklıdere/);
  expect(within(row).getByText('Teslim Edildi')).toBeTruthy();

  await userEvent.click(row);
  expect(route()).toMatchObject({
    name: 'OrderDetail',
    params: { merchant: 'QR', salesChannelCode: 'QR' },
  });
});

it('shows how the orders stand each time that people look, and each order once', async () => {
  const { world, faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  const deliver = (orderId: string) => {
    const order = world.orders.find('1', orderId);
    if (order) world.orders.move(order, 7);
  };
  const underWay = () => screen.queryAllByText('Siparişin Yolda').length;
  expect(underWay()).toBe(2);

  await goTo('HelpCenter');
  deliver('810001');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(underWay()).toBe(1));

  comeBackAfter(() => world.orders.of('1').forEach(({ orderId }) => deliver(orderId)));
  await waitFor(() => expect(underWay()).toBe(0));
  expect(screen.getAllByText('Lüferi Kızılay')).toHaveLength(1);

  faults.add({ path: ORDERS, status: 500, times: 9 });
  comeBackAfter(() => undefined);
  expect(await screen.findByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
});

it('says to a new user that there are no orders yet', async () => {
  await openScreen('ProfileOrders', {}, { user: '3' });
  expect(screen.getByText('Siparişin Bulunmuyor')).toBeTruthy();
  await press('Sipariş Ver');
  await waitFor(() => expect(route()?.name).toBe('Home'));
});

it('lets people try again when their orders could not be loaded', async () => {
  await openScreen(
    'ProfileOrders',
    {},
    { user: '1', prepare: ({ faults }) => faults.add({ path: ORDERS, status: 500 }) },
  );
  await press('Tekrar Dene');
  expect(await screen.findByText('Aktif Siparişlerim')).toBeTruthy();
  expect(screen.getByText('Geçmiş Siparişlerim')).toBeTruthy();
});

it('changes the channel for whoever comes from the start page', async () => {
  await openScreen('ProfileOrders', { fromScreen: 'Split' }, { user: '1' });
  expect(screen.queryByText('Fincan Sokağı Kızılay')).toBeNull();
  await press('Pikaro', 'tab');
  expect(await screen.findByText('Fincan Sokağı Kızılay')).toBeTruthy();
  expect(screen.getByText('1xLatte, 1xKurabiye')).toBeTruthy();
});
