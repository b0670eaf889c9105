import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { userProfile } from '#/features/auth/data/profile';
import { fetchBasket, readBasket } from '#/features/basket/data/basket';
import { currentMerchant } from '#/services/channel/merchant';
import { fetchAnswer } from '#/services/http/answerQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const ORDER = '810002';
const DELIVERY = '10';
const ORDERS = 'mv/merchant/api/v1/orders';

it('leaves alone the basket that has been begun since the order', async () => {
  await openScreen('Settings', undefined, { user: '1', basket: true });
  await fetchBasket(DELIVERY);
  await goTo('CheckoutSuccess', { orderId: ORDER });
  await settled();
  await press('Favori Restoranlar');
  await settled();
  expect(readBasket(DELIVERY)?.cart?.items).not.toHaveLength(0);
});

it('names the prices that were paid', async () => {
  const prepare = ({ world }: ConnectedBackend) => {
    const [item] = world.orders.find('1', ORDER)?.items ?? [];
    Object.assign(item ?? {}, { amount: 345, discountedPrice: 295 });
  };
  await openScreen('CheckoutSuccess', { orderId: ORDER }, { user: '1', prepare });
  expect(screen.getByText('295,00 TL')).toBeTruthy();
});

it('promises loyalty money to those who are known to have a wallet', async () => {
  await openScreen('CheckoutSuccess', { orderId: ORDER }, { user: '1' });
  expect(screen.getByText(/aktive etseydin/)).toBeTruthy();
  await act(() => fetchAnswer(userProfile));
  expect(await screen.findByText(/^Tebrikler/)).toBeTruthy();
});

it('cannot be gone back to, nor from', async () => {
  await openScreen('ProfileOrders', {}, { user: '1' });
  await goTo('CheckoutSuccess', { orderId: ORDER });
  await settled();
  await userEvent.keyboard('{Escape}');
  expect(navigationRef.getCurrentRoute()?.name).toBe('CheckoutSuccess');

  await press('Siparişlerime Git');
  await settled();
  expect(stack()).toBe('Split MainTab');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Orders');
  expect(currentMerchant.read()).toBe('Delivery');
});

it('says that the order was placed before it has its details', async () => {
  const { faults } = await openScreen('ProfileOrders', {}, { user: '1' });
  const answer = faults.hold(`${ORDERS}/delivery`);
  await goTo('CheckoutSuccess', { orderId: ORDER });
  expect(await screen.findByText('🚀 Siparişin Alındı', {}, { timeout: 5000 })).toBeTruthy();
  answer();
  expect(await screen.findByText('Ödeme Yöntemi')).toBeTruthy();
});

it('says that the order was placed when it cannot be shown, and shows it once it can', async () => {
  const { faults } = await openScreen(
    'CheckoutSuccess',
    { orderId: ORDER },
    {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: `${ORDERS}/delivery`, times: 9, status: 500 }),
    },
  );
  expect(screen.getByText('🚀 Siparişin Alındı')).toBeTruthy();
  expect(screen.queryByText('Ödeme Yöntemi')).toBeNull();

  faults.clear();
  await goTo('Profile');
  act(() => navigationRef.goBack());
  expect(await screen.findByText('Ödeme Yöntemi')).toBeTruthy();
  await press('Ana Sayfaya Dön');
  await settled();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
