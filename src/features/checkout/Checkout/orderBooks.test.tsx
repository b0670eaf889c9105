import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { readBasket } from '#/features/basket/data/basket';
import { selectCoupon } from '#/features/basket/data/selectedOffer';
import { navigationRef } from '#/services/navigation/navigationRef';
import { toLira, userAccount } from '#backend/wallet/ledger';
import { type Trouble, TROUBLES } from '#test/books';
import type { ConnectedBackend } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { paymentChoice } from '../data/paymentChoice';
import { chooseAtDoor, chooseMealCard } from '../rules/paymentChoice';

const ADD_ORDER = 'mv/merchant/api/v1/orders/add-order';
const ORDER = 'Siparişi Oluştur';
const PLACED = /Siparişin Alındı/;

/** A coupon pays for everything, at a restaurant that takes no loyalty money, for people who have nothing else. */
function makeFree(backend: ConnectedBackend) {
  const { coupons, stores, wallets } = backend.world;
  wallets.open('1').cards = [];
  void turn(backend, 'wallet', { userId: '1', balance: 0, loyalty: 0 });

  const coupon = coupons.find('HEPSI15');
  const store = stores.find('tombul-burger-kizilay');
  if (!coupon || !store) throw new Error('Gone');
  coupon.discount = { kind: 'percent', percent: 100 };
  store.paymentMethods = store.paymentMethods.filter(({ code }) => code !== 'VeskoMoney');
  selectCoupon({ couponCode: coupon.code });
}

const chooseMeal = () =>
  paymentChoice.change((now) =>
    chooseMealCard(now, { code: 'TicketCardOnline', identity: '6036819041752253' }),
  );

async function typeCode() {
  await userEvent.click(await screen.findByLabelText(/ 1\/\d$/));
  await userEvent.paste('123456');
  await waitFor(() => expect(screen.getByLabelText<HTMLInputElement>(/ 6\/6$/).value).toBe('6'));
}

interface Order {
  choose: (backend: ConnectedBackend) => void;
  /** Has it asked for, where people confirm it before it goes out. */
  begin?: () => Promise<void>;
  lastPress?: string;
  /** What each way of paying gives, in lira. */
  paid: Record<string, number>;
}

const ORDERS: Record<string, Order> = {
  'by wallet': { choose: () => undefined, paid: { Wallet: 330 } },
  'that costs nothing': { choose: makeFree, paid: {} },
  'by meal card': {
    choose: chooseMeal,
    begin: async () => {
      await press(ORDER);
      await typeCode();
    },
    lastPress: 'Onayla',
    paid: { TicketCardOnline: 330 },
  },
  'in cash': {
    choose: () => paymentChoice.change((now) => chooseAtDoor(now, 'Cash')),
    paid: { Cash: 330 },
  },
};

const ANSWERS: [string, Trouble][] = [
  ...TROUBLES,
  ['says nothing, since nothing was done', { fault: { status: 200, body: {} } }],
];

describe.each(Object.entries(ORDERS))('an order %s', (_, way) => {
  it.each(ANSWERS)('is placed and paid once when its answer %s', async (_, { fault, isLeft }) => {
    const { choose, begin, lastPress = ORDER, paid } = way;
    const { faults, sent, world } = await openScreen('Settings', undefined, {
      user: '1',
      basket: true,
      prepare: choose,
    });
    const orders = () => world.orders.of('1');
    const wallet = () => toLira(world.ledger.balance('Wallet', userAccount('1')));
    const before = { orders: orders().length, wallet: wallet() };
    await goTo('Checkout');
    await settled();

    await begin?.();

    const requests = () => sent.filter(({ url }) => url === ADD_ORDER).length;
    const earlier = requests();
    const letGo = faults.hold(ADD_ORDER, fault);
    await press(lastPress);
    await waitFor(() => expect(requests()).toBe(earlier + 1));
    expect(screen.getByTestId('loading')).toBeTruthy();
    if (isLeft) act(() => navigationRef.goBack());
    letGo();
    await settled();
    if (fault.status) {
      await screen.findByText(/Beklenmeyen bir hata oluştu/);
      await settled();
      await press(ORDER);
    }
    await screen.findAllByText(PLACED);
    expect(orders()).toHaveLength(before.orders + 1);
    const payments = orders()[0]?.payments.map(({ method, amount }) => [method.code, amount]);
    expect(Object.fromEntries(payments ?? [])).toEqual(paid);
    expect(wallet()).toBe(before.wallet - (paid.Wallet ?? 0));
  });
});

describe('a basket that changes around its order', () => {
  const ADD = 'mv/merchant/api/v1/cart/create';
  const product = { storeId: 'tombul-burger-kizilay', salesChannelId: '10' };

  async function openProduct() {
    const backend = await openScreen('Settings', undefined, { user: '1', basket: true });
    const { sent, world } = backend;
    await goTo('RestaurantProduct', { ...product, slug: 'tombul-burger-ayran' });
    await settled();
    return {
      ...backend,
      isAsked: (path: string) =>
        waitFor(() => expect(sent.some(({ url }) => url === path)).toBe(true)),
      paid: () => world.orders.of('1')[0]?.payments.map(({ amount }) => amount),
      lines: () => world.carts.find({ kind: 'user', userId: '1', deviceId: '' }, '10')?.lines,
    };
  }

  const byCode = async () => {
    await typeCode();
    await press('Onayla');
  };
  it.each([
    ['is placed', () => undefined, async () => undefined],
    ['has to be confirmed', chooseMeal, byCode],
  ])('keeps for the next one what is added before the order %s', async (_, choose, confirm) => {
    const { faults, isAsked, paid, lines } = await openProduct();
    choose();
    await goTo('Checkout');
    await settled();
    const letGo = faults.hold(ADD_ORDER);
    await press(ORDER);
    await isAsked(ADD_ORDER);
    act(() => navigationRef.goBack());
    await press(/^Sepete Ekle/);
    await goTo('Checkout');
    letGo();
    await confirm();
    await screen.findAllByText(PLACED);
    await settled();
    expect(paid()).toEqual([330]);
    expect(lines()).toMatchObject([{ productId: 'tombul-burger-ayran' }]);
    expect(readBasket('10')?.cart?.items).toHaveLength(1);
  });

  it.each([
    ['Sil', {}],
    [/^Güncelle/, {}],
    ['Sil', { loseAnswer: true }],
    [/^Güncelle/, { loseAnswer: true }],
  ])(
    'tells of no failure where the order has taken the changed line: %s, %j',
    async (way, fault) => {
      const { faults, isAsked } = await openProduct();
      const line = readBasket('10')?.cart?.items?.[0];
      await goTo('Checkout');
      await settled();
      const letGo = faults.hold(ADD_ORDER, fault);
      await press(ORDER);
      await isAsked(ADD_ORDER);
      const { productId: slug = '', itemId: basketItemId } = line ?? {};
      await goTo('RestaurantProduct', { ...product, slug, basketItemId });
      await press(way);
      letGo();
      await screen.findAllByText(PLACED);
      await settled();
      expect(screen.queryByText(/Beklenmeyen bir hata/)).toBeNull();
    },
  );

  it('is ordered without what was added before and has not arrived', async () => {
    const { faults, isAsked, paid } = await openProduct();
    const letGo = faults.hold(ADD);
    await press(/^Sepete Ekle/);
    await isAsked(ADD);
    await goTo('Checkout');
    await press(ORDER);
    await screen.findAllByText(PLACED);
    expect(paid()).toEqual([330]);
    letGo();
  });
});
