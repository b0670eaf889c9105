import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { readPickupAddress } from '#/features/address/data/pickupAddress';
import {
  setSelectCampaignCode,
  setSelectCouponCode,
  useSelectCouponCode,
} from '../data/selectedOffer';
import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { StoreStatus } from '#/services/enums/orderEnums';
import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { Loading } from '#/ui/Loading/Loading';
import { Toast } from '#/ui/Toast/Toast';
import { arriveLate } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { comeBackAfter } from '#test/phone';
import { press } from '#test/press';
import { renderHookWithApp, settled } from '#test/render';

import { readBasket, setBasketAndBasketSummaryQuery } from '../data/basket';
import type { StoreSwitchCartType } from '../data/cart';

const CART = 'mv/merchant/api/v1/cart';
const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const [DELIVERY, PICKUP] = ['10', '20'];
const STORE = 'tombul-burger-kizilay';
const FAILED = 'Beklenmeyen bir hata oluştu.';

type Opening = Parameters<typeof openScreen>[2];

/** Deniz looks at a basket of two lines. */
async function openBasket(opening: Opening = {}) {
  const backend = await openScreen('Basket', {}, { user: '1', basket: true, ...opening });
  const session = { kind: 'user', userId: '1', deviceId: '' } as const;
  return {
    ...backend,
    turn: (name: string, body: object) => turn(backend, name, body),
    quantities: (channel = DELIVERY) =>
      backend.world.carts.find(session, channel)?.lines.map(({ quantity }) => quantity),
  };
}

const close = ({ stores }: Awaited<ReturnType<typeof openBasket>>['world']) =>
  Object.assign(stores.find(STORE) ?? {}, {
    status: StoreStatus.PassiveSales_PassiveScheduledOrder,
  });

/** What lies on top comes last. */
const reports = () =>
  recorded('eventAnalytics', 'logEvent')
    .map(({ values }) => String(values[0]))
    .filter((name) => /cart|usage/.test(name));
const moveTo = async (name: string) => press(name, 'tab');
const isGone = (text: string) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

test('each press counts at once, however slow the line, and what is ordered has all of them', async () => {
  const { sent, quantities, faults } = await openBasket();
  const [line] = readBasket(DELIVERY)?.cart?.items ?? [];
  const [plus] = screen.getAllByRole('button', { name: /^Artır/ }) as [HTMLElement];
  const letGo = faults.hold(`${CART}/update`);
  const raiseVeil = jest.spyOn(Loading, 'show');
  fireEvent.click(plus);
  await waitFor(() => expect(sent.at(-1)?.url).toBe(`${CART}/update`));
  fireEvent.click(plus);
  fireEvent.click(plus);
  expect(screen.getByText('4')).toBeTruthy();
  expect(raiseVeil).not.toHaveBeenCalled();

  await press('Devam Et');
  expect(currentRouteName()).toBe('Basket');
  letGo();
  await waitFor(() => expect(currentRouteName()).toBe('Checkout'));
  expect(quantities()).toEqual([4, 1]);
  const bodies = sent.filter(({ url }) => url.endsWith('cart/update')).map(({ body }) => body);
  expect(bodies).toMatchObject([
    { itemId: line?.itemId, cartItem: { ...line, quantity: 2 } },
    { cartItem: { quantity: 4 } },
  ]);
});

test('the last unit is the one that people see, and quick taps leave it', async () => {
  const { quantities, faults } = await openBasket();
  const letGo = faults.hold(`${CART}/update`);
  fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[0] as HTMLElement);
  const minus = screen.getByRole('button', { name: /^Azalt/ });
  fireEvent.click(minus);
  fireEvent.click(minus);
  letGo();
  await settled();
  expect(quantities()).toEqual([1, 1]);
});

test('what got lost goes with the next press, and nobody orders without it', async () => {
  const { quantities, faults, sent } = await openBasket();
  const show = jest.spyOn(Toast, 'show').mockClear();
  const [plus] = screen.getAllByRole('button', { name: /^Artır/ }) as [HTMLElement];
  let letGo = faults.hold(`${CART}/update`, { hangUp: true });
  fireEvent.click(plus);
  await waitFor(() => expect(sent.at(-1)?.url).toBe(`${CART}/update`));
  fireEvent.click(plus);
  letGo();
  await settled();
  expect(quantities()).toEqual([3, 1]);
  expect(show).not.toHaveBeenCalled();

  letGo = faults.hold(`${CART}/update`, { hangUp: true });
  fireEvent.click(plus);
  await press('Devam Et');
  letGo();
  await settled();
  expect(currentRouteName()).toBe('Basket');
  expect(show.mock.calls).toEqual([[{ text: FAILED }]]);
});

test('each change is reported once', async () => {
  await openBasket();
  fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[0] as HTMLElement);
  await screen.findByText('2');
  await press(/^Azalt/);
  await waitFor(() => expect(reports()).toHaveLength(5));
  await press(/^Sil/);
  await isGone('Ayran');
  expect(reports()).toEqual([
    'view_cart',
    ...['add_to_cart', 'view_cart'],
    ...['remove_from_cart', 'view_cart'],
    ...['remove_from_cart', 'view_cart'],
  ]);
  expect(recorded('engagement', 'removedFromCart')).toHaveLength(2);
});

test.each([
  ['update', 'Artır', { hangUp: true }, [1, 1]],
  ['update', 'Artır', { loseAnswer: true }, [2, 1]],
  ['delete-item', 'Sil', { hangUp: true }, [1, 1]],
  ['delete-item', 'Sil', { loseAnswer: true }, [1]],
])('only a change that was not made has failed: %s, %s, %o', async (call, name, fault, left) => {
  const { quantities, turn } = await openBasket();
  const show = jest.spyOn(Toast, 'show').mockClear();
  await turn('fault', { path: `${CART}/${call}`, ...fault });
  fireEvent.click(screen.getAllByRole('button', { name: RegExp(`^${name}`) })[0] as HTMLElement);
  await settled();
  expect(quantities()).toEqual(left);
  expect(readBasket(DELIVERY)?.cart?.items?.map(({ quantity }) => quantity)).toEqual(left);
  expect(show.mock.calls).toEqual('hangUp' in fault ? [[{ text: FAILED }]] : []);
});

test('says each time that there is no more of a product', async () => {
  const { turn } = await openBasket();
  const show = jest.spyOn(Toast, 'show').mockClear();
  for (const times of [1, 2]) {
    await turn('cart-result', { infoCode: 16 });
    fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[0] as HTMLElement);
    await waitFor(() => expect(show).toHaveBeenCalledTimes(times));
  }
  expect(show).toHaveBeenCalledWith({ text: 'İlgili ürün için stok bulunmuyor' });
});

test.each([
  ['known', 16, 'İlgili ürün için stok bulunmuyor'],
  ['unknown', 77, FAILED],
])('a refusal for a reason that is %s leaves the basket', async (_, infoCode, text) => {
  const { faults } = await openBasket();
  const show = jest.spyOn(Toast, 'show').mockClear();
  const body = { data: { responseResult: { infoCode } } };
  faults.add({ path: `${CART}/update`, status: 200, body });
  fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[0] as HTMLElement);
  await settled();
  expect(show.mock.calls).toEqual([[{ text }]]);
  expect(screen.getByText('Ayran')).toBeTruthy();
});

test('the last unit takes its line along, and the last line leads back to the start', async () => {
  const { quantities } = await openBasket({
    basket: { products: ['tombul-burger-ayran'] },
    prepare: ({ world }) =>
      Object.assign(world.stores.find(STORE) ?? {}, { minimumBasketAmount: 100 }),
  });
  await screen.findByText('Minimum Sepet Tutarı için 65,00 TL’lik ürün ekleyin.');
  const onward = screen.getByRole('button', { name: 'Devam Et' });
  expect(onward.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(screen.getAllByRole('button', { name: /^Sil/ })[0] as HTMLElement);
  await screen.findByText('Sepetin Boş');
  expect(quantities()).toBeUndefined();
  expect(screen.queryByRole('button', { name: 'Devam Et' })).toBeNull();
  await press('Ürün Ekle');
  await waitFor(() => expect(stack()).toBe('Split MainTab'));
});

test('empties the basket when asked twice, and forgets what was chosen for it', async () => {
  const { quantities, turn } = await openBasket();
  await turn('fault', { path: `${CART}/empty-user-cart`, status: 500 });
  await press('Sepeti Boşalt');
  await press('Devam Et');
  await screen.findByText(FAILED);
  expect(screen.getByText('Ayran')).toBeTruthy();

  act(() => setSelectCouponCode('HEPSI15'));
  await turn('fault', { path: `${CART}/empty-user-cart`, loseAnswer: true });
  await press('Sepeti Boşalt');
  await press('Devam Et');
  await screen.findByText('Sepetin Boş');
  expect(quantities()).toBeUndefined();
  await waitFor(() => expect(renderHookWithApp(useSelectCouponCode).result.current).toBeNull());
});

test.each([
  ['fails', { status: 500 }],
  ['says nothing', { text: '{}' }],
])('a basket whose answer %s is no empty one', async (_, fault) => {
  const { faults } = await openBasket({
    prepare: ({ faults }) => faults.add({ path: `${CART}/get`, ...fault, times: Infinity }),
  });
  expect(screen.queryByText('Sepetin Boş')).toBeNull();
  faults.clear();
  await press('Tekrar Dene');
  await screen.findByText('Ayran');
});

test('a basket whose answer holds no lines is an empty one, also without a result', async () => {
  await openBasket({
    prepare: ({ faults }) =>
      faults.add({ path: `${CART}/get`, status: 200, body: { data: { cart: null } } }),
  });
  await screen.findByText('Sepetin Boş');
});

test('nobody hears above another menu that the basket’s restaurant has closed', async () => {
  const { world } = await openBasket();
  close(world);
  await goTo('RestaurantDetail', { storeId: 'luferi-kizilay' });
  await screen.findByText('Sepete Git');
  await settled();
  expect(screen.queryByText('Restoran çalışma saatleri dışında')).toBeNull();
  await act(async () => navigationRef.goBack());
  await screen.findByText('Restoran çalışma saatleri dışında');
});

test('a session that is renewed brings the basket back', async () => {
  await openBasket({
    prepare: ({ faults }) => faults.add({ path: `${CART}/get`, status: 401 }),
  });
  expect(screen.queryByText('Ayran')).toBeNull();
  comeBackAfter(() => undefined);
  await screen.findByText('Ayran');
  await settled();
});

describe('moving to the other channel', () => {
  test.each([
    ['is answered', {}],
    ['loses its answer', { loseAnswer: true }],
  ])('takes the place along when the call %s', async (_, fault) => {
    const { quantities, turn } = await openBasket();
    await turn('fault', { path: `${CART}/switch-cart`, ...fault });
    await moveTo('Pikaro');
    await waitFor(() => expect(currentMerchant.read()).toBe('Pickup'));
    await screen.findByText('Ayran');
    expect(quantities(PICKUP)).toEqual([1, 1]);
    expect(readPickupAddress()).toMatchObject({ district: 'Çankaya' });
    expect(readBasket(DELIVERY)?.cart?.items ?? []).toEqual([]);
    await waitFor(() =>
      expect(reports()).toEqual(['view_cart', 'usage_type_changed', 'view_cart']),
    );
  });

  test.each([
    ['follows the basket', true, 'Pickup', '298,00 TL'],
    ['says that it has failed', false, 'Delivery', FAILED],
  ])('%s when the answer speaks of new prices alone', async (_, hasMoved, channel, text) => {
    const { world, turn } = await openBasket();
    const session = { kind: 'user', userId: '1', deviceId: '' } as const;
    const basket = world.carts.find(session, DELIVERY);
    if (basket && hasMoved) {
      world.carts.put(session, PICKUP, basket);
      world.carts.remove(session, DELIVERY);
    }
    await turn('cart-result', { infoCode: Code.ProductChangedPrice });
    await moveTo('Pikaro');
    await screen.findByText(text);
    expect(currentMerchant.read()).toBe(channel);
    expect(screen.getByText('Ayran')).toBeTruthy();
  });

  test('leaves people where they have gone meanwhile', async () => {
    const { faults, quantities } = await openBasket();
    const letGo = faults.hold(`${CART}/switch-cart`);
    await moveTo('Pikaro');
    await goTo('MainTab', { screen: 'Home' });
    letGo();
    await waitFor(() => expect(quantities(PICKUP)).toEqual([1, 1]));
    await settled();
    expect(currentMerchant.read()).toBe('Delivery');
  });

  test('is not offered in a way that the app doesn’t know', async () => {
    await openBasket();
    const storeSwitchCartType = 9 as StoreSwitchCartType;
    const basket = { ...readBasket(DELIVERY), storeSwitchCartType };
    act(() => setBasketAndBasketSummaryQuery(DELIVERY, basket));
    await waitFor(() => expect(screen.queryByRole('tab', { name: 'Pikaro' })).toBeNull());
    expect(screen.getByText('Ayran')).toBeTruthy();
  });

  test('is offered with a hint until somebody has closed it', async () => {
    await openBasket();
    const hint = () => screen.queryByText(/^Sepetini Pikaro’ya taşı/);
    expect(hint()).toBeTruthy();
    await press('Kapat');
    await act(async () => navigationRef.reset({ routes: [{ name: 'Basket' }] }));
    await screen.findByRole('tab', { name: 'Pikaro' });
    expect(hint()).toBeNull();
  });

  test('asks before it leaves products behind', async () => {
    const products = ['tombul-burger-ayran', 'tombul-burger-staff-burger'];
    const { quantities } = await openBasket({ channel: 'Pickup', basket: { products } });
    await moveTo('Dorvel');
    await screen.findByText(/^"Personel Burger" ürünleri Dorvel kanalında/);
    await press('Vazgeç');
    await isGone('Üzgünüz 😔');
    expect(quantities(PICKUP)).toEqual([1, 1]);

    await moveTo('Dorvel');
    await press('Tamam');
    await waitFor(() => expect(currentMerchant.read()).toBe('Delivery'));
    await isGone('Personel Burger');
    expect(quantities(DELIVERY)).toEqual([1]);
  });

  test('stays where nothing of the basket is sold in the other one', async () => {
    await openBasket({ channel: 'Pickup', basket: { products: ['tombul-burger-staff-burger'] } });
    await moveTo('Dorvel');
    await screen.findByText('Sepetindeki ürünler Dorvel kanalı için bulunamadı.');
    expect(currentMerchant.read()).toBe('Pickup');
    expect(screen.getByText('Personel Burger')).toBeTruthy();
  });

  test('stays when the restaurant has closed', async () => {
    const { world, quantities } = await openBasket();
    close(world);
    await moveTo('Pikaro');
    await screen.findByText('Restoran çalışma saatleri dışında');
    expect(currentMerchant.read()).toBe('Delivery');
    expect(quantities()).toEqual([1, 1]);
  });
});

test.each([
  ['the header’s icon', null, () => press('Geri')],
  ['the back key', 'HEPSI15', () => fireEvent.keyUp(document.body, { key: 'Escape' })],
  ['the way to its menu', 'HEPSI15', () => press('+ Yeni Ürün Ekle')],
])(
  'after leaving by %s the coupon that was chosen for the basket is %p',
  async (_, left, leave) => {
    await openBasket();
    const beneath = [{ name: 'Split' }, { name: 'MainTab' }, { name: 'RestaurantDetail' }] as const;
    const routes = [...beneath, { name: 'Basket' } as const];
    act(() => navigationRef.resetRoot({ index: 3, routes }));
    act(() => setSelectCouponCode('HEPSI15'));
    await settled();
    await leave();
    await waitFor(() => expect(stack()).not.toContain('Basket'));
    expect(renderHookWithApp(useSelectCouponCode).result.current).toBe(left);
    await settled();
  },
);

test('the menu beneath shows what the basket costs without the coupon that has ended with it', async () => {
  await openScreen('RestaurantDetail', { storeId: STORE }, { user: '1', basket: true });
  act(() => setSelectCouponCode('HEPSI15'));
  await screen.findByText('280,50 ₺');
  // Who has seen the lines there has the basket's page ask for all that follows.
  fireEvent.click(screen.getByText('Sepet Tutarı'));
  await press('Sepete Git');
  await settled();
  await press('Geri');
  await isGone('280,50 ₺');
  screen.getByText('330,00 ₺');
});

test.each([
  ['is slow', false],
  ['has lost its connection', true],
])('whoever goes back and forth while an order %s pays what they have seen', async (_, isLost) => {
  const opening = { user: '1', basket: true };
  const backend = await openScreen('RestaurantDetail', { storeId: STORE }, opening);
  await press('Sepete Git');
  await press('Devam Et');
  await settled();
  const letGo = backend.faults.hold(ADD_ORDER, { hangUp: isLost });
  await press('Siparişi Oluştur');
  await waitFor(() => expect(backend.sent.at(-1)?.url).toBe(ADD_ORDER));
  if (isLost) {
    letGo();
    await screen.findByText(/^Beklenmeyen bir hata/);
  }
  fireEvent.keyUp(document.body, { key: 'Escape' });
  await waitFor(() => expect(currentRouteName()).toBe('Basket'));
  await press('Geri');
  await press('Sepete Git');
  await settled();

  if (isLost) await arriveLate(backend, ADD_ORDER);
  else letGo();
  await screen.findAllByText(/Siparişin Alındı/);
  // 330 TL without the campaign.
  expect(backend.world.orders.of('1')[0]?.payments).toMatchObject([{ amount: 264 }]);
});

describe('on to the checkout', () => {
  const offersOf = ({ sent }: Awaited<ReturnType<typeof openBasket>>) =>
    sent.filter(({ url }) => url.endsWith('cart/get')).at(-1)?.body;

  test('the best offer goes along, unless the user has chosen a coupon', async () => {
    const basket = await openBasket();
    const best = readBasket(DELIVERY)?.cart?.bestOffers?.[0]?.campaignCode;
    expect(best).toBeTruthy();
    await press('Devam Et');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Checkout',
      params: { slug: STORE },
    });
    act(() => navigationRef.goBack());
    await waitFor(() => expect(offersOf(basket)).toMatchObject({ campaignId: best }));

    act(() => {
      setSelectCampaignCode(null);
      setSelectCouponCode('HEPSI15');
    });
    await press('Devam Et');
    act(() => navigationRef.goBack());
    await waitFor(() => expect(offersOf(basket)).toMatchObject({ couponCode: 'HEPSI15' }));
    expect(offersOf(basket)).not.toHaveProperty('campaignId');
  });

  test('guests sign in first', async () => {
    await openBasket({ user: undefined });
    await press('Devam Et');
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Signup',
      params: { isBasket: true },
    });
  });
});

test('a product, with all that people want of it, and the menu open from the basket', async () => {
  const { faults } = await openBasket();
  const letGo = faults.hold(`${CART}/update`);
  fireEvent.click(screen.getAllByRole('button', { name: /^Artır/ })[1] as HTMLElement);
  await userEvent.click(screen.getByText('Ayran'));
  letGo();
  await screen.findByText(/^Güncelle .*70,00 TL/);
  const [, ayran] = readBasket(DELIVERY)?.cart?.items ?? [];
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantProduct',
    params: { slug: ayran?.productId, storeId: STORE, basketItemId: ayran?.itemId },
  });
  await goTo('Basket');
  await userEvent.click(await screen.findByText('+ Yeni Ürün Ekle'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantDetail',
    params: { storeId: STORE, isFromTheCartScreen: true },
  });
});
