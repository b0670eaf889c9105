import { act, screen, waitFor } from '@testing-library/react';

import type { ApiResponse } from '#/services/http/apiResponse';
import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import type { BestOffer, Cart } from '#/features/basket/data/cart';
import { walletList } from '#/features/wallet/data/walletList';
import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { CheckoutEndpointEnum, TenantEndpointEnum } from '#/services/endpoints/endpoints';
import { diagnosticLog } from '#/services/http/diagnosticLog';
import { queryClient } from '#/services/query/queryClient';
import type { Fault } from '#backend/core/faults';
import { PAYMENT_METHODS } from '#backend/stores/paymentMethods';
import type { Money } from '#backend/wallet/ledger';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { setSelectTempCreditCard } from '../data/card';
import { type PaymentChoice, paymentChoice } from '../data/paymentChoice';
import { chooseAtDoor, chooseBalances } from '../rules/paymentChoice';

declare const recordedCalls: object[];

interface Answer {
  path: string;
  queryKey: readonly unknown[];
}

const ORDER = 'Siparişi Oluştur';
const [WALLET, LOYALTY] = [
  'Bu sipariş için Veskopay bakiyemi kullan.',
  'Bu sipariş için Vesko Para bakiyemi kullan.',
];
const CARD = /^Maaş kartım/;
const WITHOUT_BANK = '3D secure ile ödemek istiyorum';

type Role = 'button' | 'switch' | 'radio' | 'checkbox';

/** Deniz is about to order for 330 TL, with these balances. */
const open = async (
  balance: number,
  loyalty: number,
  fault?: Partial<Fault> & { path: string },
) => {
  const backend = await openScreen('Checkout', undefined, {
    user: '1',
    basket: true,
    prepare: (world) => {
      void turn(world, 'wallet', { userId: '1', balance, loyalty });
      if (fault) world.faults.add(fault);
      queryClient.setQueryData(authKeyFactory.getProfile(), { data: { isWallet: true } });
    },
  });
  const earlier = backend.world.orders.of('1').length;
  return {
    ...backend,
    /** What each way has paid of the new order. */
    order: async () => {
      await press(ORDER);
      await waitFor(() => expect(stack()).toContain('CheckoutSuccess'));
      await waitFor(() => expect(queryClient.isFetching()).toBe(0));
      const orders = backend.world.orders.of('1');
      expect(orders).toHaveLength(earlier + 1);
      const paid: Record<string, number> = Object.fromEntries(
        (orders[0]?.payments ?? []).map(({ method, amount }) => [method.code, amount]),
      );
      const left = (money: Money) => backend.world.ledger.balance(money, 'user:1') / 100;
      expect(left('Wallet')).toBe(balance - (paid.Wallet ?? 0));
      expect(left('VeskoMoney')).toBe(loyalty - (paid.VeskoMoney ?? 0));
      return paid;
    },
  };
};

it('shows the balances of somebody whose profile could not be read', async () => {
  await openScreen('Checkout', undefined, { user: '1', basket: true });
  await press('Seç/Değiştir');
  expect(await screen.findByRole('switch', { name: WALLET })).toBeTruthy();
});

test.each([
  ['the wallet', 1000, 0, { Wallet: 330 }],
  ['loyalty money', 1000, 400, { VeskoMoney: 330 }],
  ['both', 200, 150, { VeskoMoney: 150, Wallet: 180 }],
])('%s that covers the order pays by itself', async (_, balance, loyalty, payments) => {
  const { order } = await open(balance, loyalty);
  expect(await order()).toEqual(payments);
});

type Press = [Role, string | RegExp];

test.each<[string, Press[], string[], Record<string, number>]>([
  ['a card', [['radio', CARD]], [], { CreditCardOnline: 330 }],
  [
    'the wallet and a card',
    [
      ['radio', CARD],
      ['switch', WALLET],
    ],
    ['1. Ödeme', '100,00 TL', '2. Ödeme', 'Kartından 230,00 çekilecektir.'],
    { Wallet: 100, CreditCardOnline: 230 },
  ],
  [
    'loyalty money and a card',
    [
      ['radio', CARD],
      ['switch', LOYALTY],
    ],
    ['50,00 VP'],
    { VeskoMoney: 50, CreditCardOnline: 280 },
  ],
  [
    'all three',
    [
      ['radio', CARD],
      ['switch', WALLET],
      ['switch', LOYALTY],
    ],
    ['Kartından 180,00 çekilecektir.', '50,00 VP'],
    { VeskoMoney: 50, Wallet: 100, CreditCardOnline: 180 },
  ],
])('%s can be chosen, and pays', async (_, choices, texts, payments) => {
  const { order } = await open(100, 50);
  await press('Seç/Değiştir');
  for (const [role, name] of choices) await press(name, role);
  await press('Seçimi Uygula');
  for (const text of texts) await screen.findByText(text);
  await press(WITHOUT_BANK, 'checkbox');
  expect(await order()).toEqual(payments);
});

test('a balance that the restaurant does not take pays nothing, on the page as in the order', async () => {
  const { order, world } = await open(100, 50);
  await press('Seç/Değiştir');
  await press(CARD, 'radio');
  await press(WALLET, 'switch');
  await press(LOYALTY, 'switch');
  const store = world.stores.find('tombul-burger-kizilay');
  const paymentMethods = store?.paymentMethods.filter(({ code }) => code !== 'VeskoMoney');
  Object.assign(store ?? {}, { paymentMethods });
  await press('Seçimi Uygula');
  await screen.findByText('Kartından 230,00 çekilecektir.');
  await press(WITHOUT_BANK, 'checkbox');
  expect(await order()).toEqual({ Wallet: 100, CreditCardOnline: 230 });
});

test('a card that the restaurant does not take leaves the order unpaid', async () => {
  const { world } = await open(100, 0);
  await press('Seç/Değiştir');
  await press(CARD, 'radio');
  await press(WALLET, 'switch');
  const store = world.stores.find('tombul-burger-kizilay');
  const paymentMethods = store?.paymentMethods.filter(({ code }) => code !== 'CreditCardOnline');
  Object.assign(store ?? {}, { paymentMethods });
  await press('Seçimi Uygula');
  await waitFor(() =>
    expect(screen.getByRole('button', { name: ORDER }).getAttribute('aria-disabled')).toBe('true'),
  );
});

test('the courier is paid with what has been chosen, and that can be changed at the checkout', async () => {
  const { order } = await open(1000, 0);
  await press('Seç/Değiştir');
  await press('Kapıda Ödeme');
  await screen.findByRole('radio', { name: 'Kapıda Nakit' });
  const confirm = screen.getAllByRole('button', { name: 'Seçimi Uygula' }).at(-1);
  expect(confirm?.getAttribute('aria-disabled')).toBe('true');
  await press('Kapıda Nakit', 'radio');
  await press('Seçimi Uygula');
  await press('Kapıda Ödeme ( Kapıda Nakit )');
  await press('Kapıda Kredi Kartı', 'radio');
  await screen.findByText('Kapıda Ödeme ( Kapıda Kredi Kartı )');
  expect(await order()).toEqual({ CreditCard: 330 });
});

test('who pays at the door does so for a larger basket, too', async () => {
  const { order, world } = await open(1000, 0);
  act(() => paymentChoice.change((now) => chooseAtDoor(now, 'Cash')));
  await goTo('Basket');
  world.carts.add({ kind: 'user', userId: '1', deviceId: '' }, '10', 'tombul-burger-kizilay', {
    productId: 'tombul-burger-onion-rings',
    quantity: 1,
    itemOptions: [],
  });
  await goTo('Checkout');
  expect(await order()).toEqual({ Cash: 425 });
});

describe.each<[string, Answer, (now: PaymentChoice) => PaymentChoice, string]>([
  [
    'cash above its limit',
    { path: TenantEndpointEnum.getAppSettings, queryKey: appSettings.queryKey },
    (now) => chooseAtDoor(now, 'Cash'),
    '1500TL ve üzeri alışverişlerde',
  ],
  [
    'loyalty money that is too little',
    { path: CheckoutEndpointEnum.walletList, queryKey: walletList.queryKey },
    (now) => chooseBalances(now, { veskoMoneyChecked: true }),
    'Bakiyen 2.080,00 TL eksik.',
  ],
])('%s keeps the order waiting, and people read why,', (_, { path, queryKey }, choose, text) => {
  test.each<[string, Partial<Fault>]>([
    ['is slow', {}],
    ['got lost at first', { loseAnswer: true }],
  ])('also when the answer that tells it %s', async (_, fault) => {
    const { faults, sent, world } = await open(0, 150);
    await goTo('Basket');
    world.carts.add({ kind: 'user', userId: '1', deviceId: '' }, '10', 'tombul-burger-kizilay', {
      productId: 'tombul-burger-onion-rings',
      quantity: 20,
      itemOptions: [],
    });
    const letGo = faults.hold(path, fault);
    act(() => void queryClient.resetQueries({ queryKey }));
    await goTo('Checkout');
    await act(async () => paymentChoice.change(choose));
    expect(screen.queryByText(new RegExp(`^${text}`))).toBeNull();
    jest.useFakeTimers();
    letGo();
    await act(() => jest.advanceTimersByTimeAsync(11_000));
    jest.useRealTimers();
    await screen.findByText(new RegExp(`^${text}`));
    await press(ORDER);
    await settled();
    expect(sent.filter(({ url }) => url.endsWith('add-order'))).toEqual([]);
  });
});

test('cards that cannot be had are asked for again, and then pay', async () => {
  const { order } = await open(0, 0, { path: 'pay/api/v1/credit-card/list', status: 500 });
  await press('Tekrar Dene');
  await screen.findByText(CARD);
  await press(WITHOUT_BANK, 'checkbox');
  expect(await order()).toEqual({ CreditCardOnline: 330 });
});

describe('an order that costs nothing', () => {
  /** A campaign pays all of it. */
  const makeFree = () =>
    act(
      () =>
        void queryClient.setQueryData<ApiResponse<Cart>>(
          basketKeyFactory.getBasket('10'),
          (answer) => {
            const cart = answer?.data.cart;
            const gift = { selectedOffer: true, campaignDescription: 'Bizden' } as BestOffer;
            if (!cart) return answer;
            return { data: { discountedAmount: 0, cart: { ...cart, bestOffers: [gift] } } };
          },
        ),
    );

  test('leads people without a wallet to one', async () => {
    await open(0, 0);
    queryClient.setQueryData(authKeyFactory.getProfile(), { data: { isWallet: false } });
    makeFree();
    await press(/VeskoPay üyesi olmalısın/);
    await waitFor(() => expect(stack()).toBe('Checkout PaymentMethod'));
  });
});

test.each([
  ['up to the limit', 1499.99, null],
  ['from the limit on', 1500, 'true'],
])('the courier takes amounts %s', async (_, totalAmount, isDisabled) => {
  const paymentItems = PAYMENT_METHODS.filter(({ groupName }) => groupName === 'Offline');
  await openScreen('PaymentOnDelivery', { paymentItems, totalAmount }, { user: '1' });
  const cash = await screen.findByRole('radio', { name: 'Kapıda Nakit' });
  expect(cash.getAttribute('aria-disabled')).toBe(isDisabled);
  expect(screen.queryByText(/^1500TL ve üzeri/) === null).toBe(isDisabled === null);
});

test('a typed card always goes to its bank, and leaves no trace', async () => {
  setSelectTempCreditCard({
    ccHolderName: 'Deniz Yılmaz',
    ccNo: '4242424242424242',
    expiryMonth: '11',
    expiryYear: '2031',
    cvv: '987',
  });
  const { sent } = await open(0, 0);
  await press('Seç/Değiştir');
  await press('4242********4242', 'radio');
  await press('Seçimi Uygula');
  const box = await screen.findByRole('checkbox', { name: WITHOUT_BANK });
  expect(box.getAttribute('aria-disabled')).toBe('true');
  await press(ORDER);
  await waitFor(() => expect(stack()).toContain('BankVerification'));

  const { body } = sent.find(({ url }) => url.endsWith('add-order')) ?? {};
  expect(body).toMatchObject({ payment: { payByCc: { ccNo: '4242424242424242', is3D: true } } });
  const traces = [recordedCalls, diagnosticLog.read(), { ...localStorage }, { ...sessionStorage }];
  expect(diagnosticLog.read().length).toBeGreaterThan(0);
  expect(JSON.stringify(traces)).not.toMatch(/4242424242424242|cvv|expiryYear/i);
});
