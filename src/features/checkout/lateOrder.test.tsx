import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { setBasketAndBasketSummaryQuery } from '#/features/basket/data/basket';
import { currentMerchant, MerchantEnum } from '#/services/channel/merchant';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { toLira, userAccount } from '#backend/wallet/ledger';
import type { ConnectedBackend } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen, signIn, signOut, turn } from '#test/openScreen';
import { setOnline } from '#test/phone';
import { onTop, press } from '#test/press';
import { settled } from '#test/render';

const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const DELIVERY = '10';
const SECOND = 1000;
const MINUTE = 60 * SECOND;

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/** Deniz's wallet pays 330 TL for an order, and the connection is gone before anybody hears of it. */
async function orderAndLoseLine() {
  const backend = await openScreen(
    'MainTab',
    { screen: 'Orders', params: { salesChannelId: DELIVERY } },
    {
      user: '1',
      basket: true,
      prepare: () => setItemToStorage(StorageKeyEnum.UserId, '1'),
    },
  );
  const { faults, sent, world } = backend;
  const books = () => ({
    orders: world.orders.of('1').length,
    wallet: toLira(world.ledger.balance('Wallet', userAccount('1'))),
  });
  const before = books();
  const cards = screen.getAllByText(RESTAURANT).length;
  await goTo('Checkout');
  await settled();
  const letGo = faults.hold(ADD_ORDER, { loseAnswer: true });
  jest.useFakeTimers();
  await press('Siparişi Oluştur');
  await pass(100);
  expect(sent.filter(({ url }) => url === ADD_ORDER)).toHaveLength(1);
  faults.add({ path: '', hangUp: true, times: Infinity });
  setOnline(false);
  letGo();
  await pass(10);
  return {
    backend,
    cards,
    /** How many orders there are by now, and what they have cost. */
    spent: () => [books().orders - before.orders, before.wallet - books().wallet],
  };
}

async function haveLineAgain({ faults }: ConnectedBackend, isNoticed = true) {
  faults.clear();
  if (isNoticed) setOnline(true);
  await pass(500);
  jest.useRealTimers();
  await settled();
}

const PLACED = /^Siparişin Alındı/;
const EARLIER = /^Önceki siparişin alındı/;
/** What the app's short message says. */
const heard = () =>
  [...document.querySelectorAll('[aria-live=polite]:not([aria-hidden=true])')]
    .map(({ textContent }) => textContent)
    .join('');

const RESTAURANT = 'Tombul Burger Kızılay';

test.each<[string, number, () => unknown]>([
  ['after 40 s', 40 * SECOND, () => undefined],
  ['after 40 s on another page', 40 * SECOND, () => navigationRef.goBack()],
  ['after 5 minutes on another page', 5 * MINUTE, () => navigationRef.goBack()],
  [
    'and people have emptied the basket',
    40 * SECOND,
    () => setBasketAndBasketSummaryQuery(DELIVERY),
  ],
])('an order is told of once the connection is back %s', async (_, time, meanwhile) => {
  const { backend, spent, cards } = await orderAndLoseLine();
  await pass(time);
  act(() => void meanwhile());
  await haveLineAgain(backend);
  expect(heard()).toMatch(PLACED);
  expect(spent()).toEqual([1, 330]);
  await goTo('MainTab', { screen: 'Orders', params: { salesChannelId: DELIVERY } });
  await settled();
  expect(screen.getAllByText(RESTAURANT)).toHaveLength(cards + 1);
});

test('who has begun another basket hears of the order before they buy that as well', async () => {
  const { backend, spent } = await orderAndLoseLine();
  await pass(5 * MINUTE);
  await turn(backend, 'basket', {
    userId: '1',
    channel: 'Delivery',
    products: ['tombul-burger-menu'],
  });
  await haveLineAgain(backend, false);
  await press('Siparişi Oluştur');
  await waitFor(() => expect(heard()).toMatch(EARLIER));
  await settled();
  expect([spent(), currentRouteName()]).toEqual([[1, 330], 'Checkout']);

  await press('Siparişi Oluştur');
  await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
  expect(spent()[0]).toBe(2);
});

test('who is at the checkout of another channel by then reads that this isn’t ordered yet', async () => {
  const { backend, spent } = await orderAndLoseLine();
  await pass(40 * SECOND);
  await turn(backend, 'basket', { userId: '1', channel: 'Pickup' });
  jest.useRealTimers();
  backend.faults.clear();
  act(() => currentMerchant.write(MerchantEnum.Pickup));
  act(() => setOnline(true));
  await waitFor(() => expect(heard()).toMatch(EARLIER));
  expect([spent(), currentRouteName()]).toEqual([[1, 330], 'Checkout']);
});

test('who presses while the last order is being found buys nothing more', async () => {
  const { backend, spent } = await orderAndLoseLine();
  await pass(5 * MINUTE);
  await turn(backend, 'basket', { userId: '1', channel: 'Delivery' });
  jest.useRealTimers();
  backend.faults.clear();
  backend.faults.add({ path: 'mv/merchant/api/v1/cart/get', delay: 300, times: 2 });
  const button = await onTop('Siparişi Oluştur');
  act(() => setOnline(true));
  fireEvent.click(button);
  await waitFor(() => expect(heard()).toMatch(EARLIER));
  await settled();
  expect([spent(), currentRouteName()]).toEqual([[1, 330], 'Checkout']);
});

test('on a slow line the next press waits for the orders, and asks nothing', async () => {
  const { faults } = await openScreen('Checkout', {}, { user: '1', basket: true });
  faults.add({ path: ADD_ORDER, hangUp: true });
  await press('Siparişi Oluştur');
  await waitFor(() => expect(heard()).toMatch(/^Beklenmeyen/));
  await settled();
  faults.add({ path: ADD_ORDER });
  faults.add({ path: 'mv/merchant/api/v1/orders', delay: 5500, times: 4 });
  await press('Siparişi Oluştur');
  await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
});

test('who orders anew although nobody can tell of the last order hears of that later', async () => {
  const { backend, spent } = await orderAndLoseLine();
  await pass(5 * MINUTE);
  await turn(backend, 'basket', { userId: '1', channel: 'Delivery' });
  backend.faults.clear();
  backend.faults.add({ path: ADD_ORDER });
  backend.faults.add({ path: 'mv/merchant/api/v1/orders', hangUp: true, times: Infinity });
  jest.useRealTimers();
  await settled();
  await press('Siparişi Oluştur');
  await press('Yeniden Sipariş Ver');
  await waitFor(() => expect(currentRouteName()).toBe('CheckoutSuccess'));
  expect([spent()[0], heard()]).toEqual([2, '']);

  backend.faults.clear();
  setOnline(true);
  await waitFor(() => expect(heard()).toBe('Önceki siparişin de alındı.'));
});

test('whose other phone has ordered the same basket hears so, and pays once', async () => {
  const { handle, sent, world } = await openScreen('Checkout', {}, { user: '1', basket: true });
  const before = world.orders.of('1').length;
  const { headers = {} } = sent.at(-1) ?? {};
  const byWallet = world.stores
    .find('tombul-burger-kizilay')
    ?.paymentMethods.find(({ code }) => code === 'Wallet')?.id;
  const order = { salesChannelId: DELIVERY, addressId: '101', paymentTypeIdList: [byWallet] };
  const body = JSON.stringify({ order: { ...order, preOrderId: 'other phone' }, payment: {} });
  const answer = await handle({ method: 'POST', path: ADD_ORDER, headers, body, origin: '' });
  expect(answer?.status).toBe(200);

  await press('Siparişi Oluştur');
  await waitFor(() => expect(heard()).toBe('Sepetin başka bir cihazdan sipariş edildi.'));
  await waitFor(() => expect(currentRouteName()).toBe('Orders'));
  expect(world.orders.of('1')).toHaveLength(before + 1);
});

test('an order waits for whoever has sent it, and nobody else at the phone hears of it', async () => {
  const { backend, spent } = await orderAndLoseLine();
  await pass(40 * SECOND);
  jest.useRealTimers();
  backend.faults.clear();
  await signOut();
  await signIn(backend, '2');
  expect(heard()).toBe('');
  await signOut();
  await signIn(backend, '1');
  await waitFor(() => expect(heard()).toMatch(PLACED));
  expect(spent()).toEqual([1, 330]);
});
