import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { fetchBasket } from '#/features/basket/data/basket';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import { selectCoupon } from '#/features/basket/data/selectedOffer';
import { translate } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import { currentRouteName, dropRoutes } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { Toast } from '#/ui/Toast/Toast';
import { arriveLate } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import type { SavedCard } from '../data/card';
import { paymentChoice, setLastBasketItemsAmount } from '../data/paymentChoice';
import { chooseBalances, chooseCard } from '../rules/paymentChoice';
import { chooseDeliveryTime } from '../useDeliveryTime';

const ORDERS = 'mv/merchant/api/v1/orders';
const ADD_ORDER = `${ORDERS}/add-order`;
const STORE = 'tombul-burger-kizilay';
const session = { kind: 'user', userId: '1', deviceId: '' } as const;

type Opening = NonNullable<Parameters<typeof openScreen>[2]>;

/** Deniz, whose wallet pays it all, is about to order. */
async function openCheckout(opening: Opening = {}) {
  const backend = await openScreen('Checkout', {}, { user: '1', basket: true, ...opening });
  const before = backend.world.orders.of('1').length;
  return {
    ...backend,
    turn: (name: string, body: object) => turn(backend, name, body),
    placed: () => backend.world.orders.of('1').length - before,
    requests: () => backend.sent.filter(({ url }) => url === ADD_ORDER).map(({ body }) => body),
  };
}

const orderButton = () => screen.getByRole('button', { name: 'Siparişi Oluştur' });
const isAt = (route: string) => waitFor(() => expect(currentRouteName()).toBe(route));

test('two quick presses place one order, with what stands on the page', async () => {
  const { placed, requests, world } = await openCheckout();
  fireEvent.click(orderButton());
  fireEvent.click(orderButton());
  await isAt('CheckoutSuccess');
  await settled();
  expect([placed(), requests().length]).toEqual([1, 1]);
  expect(requests()[0]).toMatchObject({
    order: { addressId: '101', orderMode: null, location: { lat: '39.9208', lng: '32.8541' } },
    payment: {},
  });
  expect(world.carts.find(session, '10')).toBeUndefined();
  // The checkout beneath leaves nobody's page by itself.
  expect(currentRouteName()).toBe('CheckoutSuccess');
});

test.each([
  ['a lost request', { hangUp: true }],
  ['a failure without a reason', { status: 500, body: {} }],
])('after %s people know that they can order again', async (_, fault) => {
  const { turn: change, placed } = await openCheckout();
  await change('fault', { path: ADD_ORDER, ...fault });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await isAt('Checkout');
  expect(placed()).toBe(0);

  await settled();
  fireEvent.click(orderButton());
  await isAt('CheckoutSuccess');
  expect(placed()).toBe(1);
});

describe('an order that is placed only after its connection has broken', () => {
  /** Its request has got lost for the app, and the back end does it when it is told to. */
  async function orderSlowly() {
    const checkout = await openCheckout();
    checkout.faults.add({ path: ADD_ORDER, hangUp: true });
    fireEvent.click(orderButton());
    await screen.findByText(/Beklenmeyen bir hata oluştu/);
    await settled();
    const { headers = {}, body } = checkout.sent.find(({ url }) => url === ADD_ORDER) ?? {};
    const request = { method: 'POST', path: ADD_ORDER, headers, origin: '' };
    const place = () => checkout.handle({ ...request, body: JSON.stringify(body) });
    return { ...checkout, place };
  }

  test('is not placed again', async () => {
    const { place, placed, requests } = await orderSlowly();
    await place();
    fireEvent.click(orderButton());
    await screen.findByText('Siparişin Alındı');
    await isAt('Orders');
    expect([placed(), requests().length]).toEqual([1, 1]);
  });

  test('is told of, whatever became of the next press', async () => {
    const { faults, place } = await orderSlowly();
    faults.add({ path: ADD_ORDER, status: 400, body: { message: 'NOT_SUFFICIENT_FUNDS' } });
    fireEvent.click(orderButton());
    await isAt('CheckoutFailed');
    await place();
    await screen.findByText('Siparişin Alındı', undefined, { timeout: 4000 });
  });
});

test('people are led to an order that is found by two looks at once, not to the start', async () => {
  const { faults } = await openScreen('Basket', {}, { user: '1', basket: true });
  await press('Devam Et');
  await isAt('Checkout');
  await settled();
  faults.add({ path: ADD_ORDER, loseAnswer: true });
  fireEvent.click(orderButton());
  await isAt('Orders');
});

test('a page that knows neither order nor basket goes on asking', async () => {
  const { turn: change, placed, sent } = await openCheckout();
  await change('fault', { path: ADD_ORDER, loseAnswer: true });
  await change('fault', { path: 'mv/merchant/api/v1/cart/get', hangUp: true, times: 2 });
  await change('fault', { path: ORDERS, hangUp: true, times: 4 });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await screen.findByText('Siparişin Alındı');
  await isAt('Orders');
  expect([placed(), sent.filter(({ url }) => url === ADD_ORDER).length]).toEqual([1, 1]);
});

test('an order for which the session has ended goes out again with a new one', async () => {
  const { turn: change, placed, requests } = await openCheckout();
  await change('fault', { path: ADD_ORDER, status: 401, body: { message: 'Unauthorized' } });
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now + 3_600_000);
  fireEvent.click(orderButton());
  await isAt('CheckoutSuccess');
  clock.mockRestore();
  expect(placed()).toBe(1);
  expect(requests()[1]).toEqual(requests()[0]);
});

test.each([
  ['a lost answer', { loseAnswer: true }, 'Siparişin Alındı'],
  ['a lost request', { hangUp: true }, /Beklenmeyen bir hata oluştu/],
])('whoever has left by then hears of %s, too', async (_, fault, text) => {
  const { faults } = await openCheckout();
  const letGo = faults.hold(ADD_ORDER, fault);
  fireEvent.click(orderButton());
  await goTo('Settings');
  act(() => dropRoutes('Checkout'));
  letGo();
  await screen.findByText(text);
  expect(currentRouteName()).toBe('Settings');
});

test('whoever hears nothing of order and basket is told by the next look at the basket', async () => {
  const { faults } = await openCheckout();
  faults.add({ path: ADD_ORDER, loseAnswer: true });
  faults.add({ path: 'mv/merchant/api/v1/cart/get', hangUp: true, times: Infinity });
  faults.add({ path: ORDERS, hangUp: true, times: Infinity });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await goTo('Settings');
  act(() => dropRoutes('Checkout'));
  faults.clear();
  await act(() => fetchBasket('10'));
  await screen.findByText('Siparişin Alındı');
  expect(currentRouteName()).toBe('Settings');
});

test('who is choosing another way to pay is led to the order once it is found', async () => {
  const backend = await openCheckout();
  backend.faults.add({ path: ADD_ORDER, hangUp: true });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await goTo('PaymentMethod', {});
  await arriveLate(backend, ADD_ORDER);
  await isAt('Orders');
});

test('an order whose answer the app has not lived to see is told of after its next start', async () => {
  await openScreen(
    'Basket',
    {},
    {
      user: '1',
      prepare: ({ world }) => {
        const placed = world.orders.of('1').find(({ channel }) => channel === 'Delivery');
        const sent = { salesChannelId: '10', merchant: 'Delivery', sentAt: Date.now() };
        const order = { ...sent, preOrderIds: [placed?.id] };
        const kept = { 1: { value: [order], keptAt: Date.now() } };
        setItemToStorage(StorageKeyEnum.UserId, '1');
        setItemToStorage(StorageKeyEnum.SentOrder, JSON.stringify(kept));
      },
    },
  );
  await screen.findByText('Siparişin Alındı');
});

test('an order that never came in is not told of when its basket is emptied on another phone', async () => {
  const { faults, placed, world } = await openCheckout();
  faults.add({ path: ADD_ORDER, hangUp: true });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await settled();
  world.carts.remove(session, '10');
  await act(() => fetchBasket('10'));
  await settled();
  expect(placed()).toBe(0);
  expect(currentRouteName()).toBe('Split');
});

test('the checkout of another channel does not keep people from hearing of a lost order', async () => {
  const { faults, turn: change } = await openCheckout();
  await change('basket', { userId: '1', channel: 'Pickup' });
  const letGo = faults.hold(ADD_ORDER, { hangUp: true });
  fireEvent.click(orderButton());
  act(() => currentMerchant.write('Pickup'));
  await settled();
  letGo();
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
});

test.each([
  ['placed', {}, 'CheckoutSuccess'],
  ['refused', { status: 400, body: { message: 'DECLINED' } }, 'CheckoutFailed'],
])('an order that is %s leads people back to its channel', async (_, fault, route) => {
  const { faults } = await openCheckout();
  const letGo = faults.hold(ADD_ORDER, fault);
  fireEvent.click(orderButton());
  await goTo('Settings');
  act(() => currentMerchant.write('Split'));
  letGo();
  await isAt(route);
  expect(currentMerchant.read()).toBe('Delivery');
});

test('the bank asks nobody who has left the checkout', async () => {
  const { faults } = await openCheckout();
  const step = { invoiceId: '1', base64: 'PGgxPg==' };
  const body = { data: { status: { code: 2 }, payment: { data: [step] } } };
  const letGo = faults.hold(ADD_ORDER, { status: 200, body });
  fireEvent.click(orderButton());
  await goTo('Basket');
  letGo();
  await settled();
  expect(currentRouteName()).toBe('Basket');
});

test.each([
  ['is placed', {}, 1],
  ['was refused for its session', { status: 401, body: {} }, 0],
])('an order that %s is none of whoever signs in meanwhile', async (_, fault, orders) => {
  const { faults, placed, requests } = await openCheckout();
  const letGo = faults.hold(ADD_ORDER, fault);
  fireEvent.click(orderButton());
  await waitFor(() => expect(requests()).toHaveLength(1));
  beginSession();
  setItemToStorage(StorageKeyEnum.Token, 'of-somebody-else');
  letGo();
  await settled();
  expect([placed(), requests().length, currentRouteName()]).toEqual([orders, 1, 'Checkout']);
});

test('without a connection nothing is ordered, and the next press looks at the price first', async () => {
  const { faults, placed, world } = await openCheckout();
  faults.add({ path: 'mv/merchant', hangUp: true, times: Infinity });
  fireEvent.click(orderButton());
  await screen.findByText(/Beklenmeyen bir hata oluştu/);
  await settled();

  faults.clear();
  world.carts.add(session, '10', STORE, {
    productId: 'tombul-burger-onion-rings',
    quantity: 1,
    itemOptions: [],
  });
  fireEvent.click(orderButton());
  await screen.findByText(/fiyatı değişti/);
  expect(placed()).toBe(0);
  await settled();
  fireEvent.click(orderButton());
  await isAt('CheckoutSuccess');
  expect(placed()).toBe(1);
});

test('a restaurant that has closed meanwhile takes no order, and people read why', async () => {
  const { world, placed } = await openCheckout();
  Object.assign(world.stores.find(STORE) ?? {}, { status: 3 });
  fireEvent.click(orderButton());
  await screen.findByText(/Restoran şu an sipariş almıyor/);
  await press('Ödemeye Geri Dön');
  await isAt('Checkout');
  expect(placed()).toBe(0);
});

test('a planned time that has passed is planned anew', async () => {
  const { placed } = await openCheckout();
  act(() => chooseDeliveryTime(false, '2020-01-01T12:00:00.000Z'));
  fireEvent.click(orderButton());
  await screen.findByText(translate('checkout.error.invalid.date'));
  expect(placed()).toBe(0);
  expect(orderButton().getAttribute('aria-disabled')).toBe('true');
  const later = screen.getByRole('radio', { name: 'İleri Tarihte Gelsin' });
  expect(later.getAttribute('aria-checked')).toBe('false');
});

test('a changed price is not paid before somebody has seen it', async () => {
  const { placed, world } = await openCheckout();
  world.carts.add(session, '10', STORE, {
    productId: 'tombul-burger-onion-rings',
    quantity: 1,
    itemOptions: [],
  });
  fireEvent.click(orderButton());
  await screen.findByText(/fiyatı değişti/);
  await press('Ödemeye Geri Dön');
  await waitFor(() => expect(screen.getAllByText('425,00 TL').length).toBeGreaterThan(0));
  fireEvent.click(orderButton());
  await isAt('CheckoutSuccess');
  expect(placed()).toBe(1);
});

test('whoever leaves while the price is being looked at orders nothing', async () => {
  const { placed } = await openCheckout();
  act(() => void queryClient.invalidateQueries({ queryKey: basketKeyFactory.getBasket('10') }));
  fireEvent.click(orderButton());
  await goTo('Basket');
  await settled();
  expect([placed(), currentRouteName()]).toEqual([0, 'Basket']);
});

test('a balance and a card pay together only where the restaurant takes both', async () => {
  const card = { id: 1, cardToken: 'card-1', cardNumber: '5' } as unknown as SavedCard;
  const funds = { amount: 2000, wallet: 1250, veskoMoney: 0, isPartialAllowed: true };
  paymentChoice.change((now) =>
    chooseCard(chooseBalances(now, { walletChecked: true }), card, {
      ...funds,
      is3DForced: false,
      isFree: false,
    }),
  );
  await openCheckout({
    prepare: ({ world }) => {
      const store = world.stores.find(STORE);
      const paymentMethods = store?.paymentMethods.filter(({ code }) => code !== 'PartialPayment');
      Object.assign(store ?? {}, { paymentMethods });
    },
  });
  expect(paymentChoice.read()).toMatchObject({
    config: { walletChecked: false },
    body: { payByCc: { cardToken: 'card-1' } },
    card,
  });
});

test('a coupon counts until it is taken away', async () => {
  selectCoupon({ couponCode: 'HEPSI15' });
  const { turn: change } = await openCheckout();
  screen.getByText('Kupon Uygulandı');
  expect(screen.getAllByText('280,50 TL').length).toBeGreaterThan(0);
  await change('fault', { path: 'mv/merchant/api/v1/cart/get', loseAnswer: true });
  await press('Kaldır');
  // The page looks again by itself, and says nothing when all is well.
  await waitFor(() => expect(screen.queryByText('280,50 TL')).toBeNull());
  expect(screen.queryByText(/Beklenmeyen/)).toBeNull();
  screen.getByText('Kampanya veya kupon seç');
});

test('a coupon that does not fit is told of once', async () => {
  selectCoupon({ couponCode: 'GECENYAZ' });
  const show = jest.spyOn(Toast, 'show');
  await openCheckout();
  await act(() => fetchBasket('10'));
  expect(show.mock.calls).toEqual([[{ text: 'Seçilen kupon bu işlemde kullanılamaz.' }]]);
});

test('a balance that has become too small gives way to a card, and the note stays', async () => {
  const { config } = paymentChoice.read();
  const orderNote = { ...config.orderNote, note: 'Zil bozuk' };
  paymentChoice.change((now) =>
    chooseBalances({ ...now, config: { ...config, orderNote } }, { walletChecked: true }),
  );
  setLastBasketItemsAmount(300);
  await openCheckout({ basket: { products: Array(5).fill('tombul-burger-menu') } });
  await screen.findByText(/Maaş kartım/);
  expect(paymentChoice.read()).toMatchObject({
    config: { walletChecked: false, orderNote },
    body: { payByCc: { isStoredCard: true } },
  });
});

test('a card that was deleted on another phone is told of, and makes room for another', async () => {
  const { world } = await openCheckout({
    basket: { products: Array(5).fill('tombul-burger-menu') },
  });
  await screen.findByText(/Maaş kartım/);
  world.wallets.find('1')?.cards.shift();
  fireEvent.click(orderButton());
  await screen.findByText('Banka/Kredi Kartı Bulunamadı!');
  await press('Ödemeye Geri Dön');
  await waitFor(() => expect(screen.queryByText(/Maaş kartım/)).toBeNull());
  expect(paymentChoice.read().card).toMatchObject({
    cardToken: world.wallets.find('1')?.cards[0]?.cardToken,
  });
});

test('a wallet that was emptied on another phone is told of, and makes room for a card', async () => {
  const { turn: change } = await openCheckout();
  await change('wallet', { userId: '1', balance: 10 });
  fireEvent.click(orderButton());
  await screen.findByText('Yetersiz Bakiye');
  await press('Ödemeye Geri Dön');
  await screen.findByText(/Maaş kartım/);
  expect(orderButton().getAttribute('aria-disabled')).not.toBe('true');
});

test('whoever comes back while an order is on its way waits for it, and can order again', async () => {
  const { faults, placed, turn: change } = await openCheckout();
  const letGo = faults.hold(ADD_ORDER);
  fireEvent.click(orderButton());
  await goTo('Settings');
  act(() => dropRoutes('Checkout'));
  await goTo('Checkout');
  screen.getByTestId('loading');
  letGo();
  await isAt('CheckoutSuccess');
  expect(placed()).toBe(1);

  await change('basket', { userId: '1', channel: 'Delivery' });
  await act(() => fetchBasket('10'));
  await goTo('Checkout');
  await settled();
  await waitFor(() => expect(screen.queryByTestId('loading')).toBeNull());
  fireEvent.click(orderButton());
  await waitFor(() => expect(placed()).toBe(2));
});
