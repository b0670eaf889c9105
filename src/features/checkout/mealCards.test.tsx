import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { firstErrors } from '#/ui/Form/firstErrors';
import { connectBackend } from '#test/connect';
import { openNavigator, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import type { StorePaymentMethod } from './data/paymentMethod';
import { paymentChoice, readPaymentConfig } from './data/paymentChoice';
import { groupCardNumber, mealCardIdentityRules } from './rules/mealCardIdentity';
import { walletsToChooseFrom } from './rules/mealCards';
import { chooseMealCard } from './rules/paymentChoice';
import type { CheckoutRoutes } from './routes';

beforeEach(() => void connectBackend());

const button = (name: string) => screen.getByRole('button', { name });
const isOff = (name: string) => button(name).getAttribute('aria-disabled') === 'true';

it.each([
  ['TicketCardOnline', '6036 8190 4175 2253', undefined],
  ['TicketCardOnline', '6036 81', ''],
  ['TicketCardOnline', '6036 8191', 'Girilen numara hatalı'],
  ['TicketCardOnline', '', 'Zorunlu alan'],
  ['MetropolCardOnline', '1234 5678 9012 3456', undefined],
  ['MetropolCardOnline', '1234 5678 9012 3456 7', ''],
  ['MultinetOnline', '5551112233', undefined],
  ['MultinetOnline', '555111223', ''],
] as const)('judges a card of %s with the number %j', (code, identity, message) => {
  expect(firstErrors(mealCardIdentityRules(code), { identity }).identity).toBe(message);
});

it('groups what is typed or pasted', () => {
  expect(groupCardNumber('6036-8190 4175x2253')).toBe('6036 8190 4175 2253');
  expect(groupCardNumber('1234 ')).toBe('1234');
});

it.each(['', 'x', '{}', '[null]'])('offers no wallets where the provider sends %j', (list) => {
  expect(walletsToChooseFrom('MetropolCardOnline', { metropolWalletList: list })).toEqual([]);
});

const PROVIDERS = [
  { id: '5', code: 'TicketCardOnline', name: 'Edenred' },
  { id: '6', code: 'MetropolCardOnline', name: 'Metropol' },
  { id: '7', code: 'MultinetOnline', name: 'Multinet' },
].map((one) => ({ ...one, groupName: 'Online', isMealCardPayment: true }) as StorePaymentMethod);

const openCards = (user: string) =>
  openScreen('MealCards', { mealPaymentItems: PROVIDERS }, { user, basket: true });

it.each([
  ['1', 'Edenred 6036**********53', 'Checkout', '6036819041752253', 'TicketCardOnline 6036*****'],
  ['1', 'Metropol', 'MealAddCard', undefined, undefined],
  ['1', 'Multinet', 'Checkout', '', 'MultinetOnline'],
  ['4', 'Metropol', 'MealCards', undefined, undefined],
])('leads user %s from %s to %s', async (user, row, route, identity, chosen) => {
  await openCards(user);
  await userEvent.click(button(row));
  await waitFor(() => expect(currentRouteName()).toBe(route));
  expect(paymentChoice.read().body.payByMealCard?.apmUserIdentity).toBe(identity);
  if (route === 'MealCards') screen.getByText(/^Beklenmeyen bir hata/);
  if (chosen) await screen.findByText((text) => text.startsWith(chosen));
});

it.each([
  ['', undefined],
  [', also when the answer gets lost', { loseAnswer: true }],
])('deletes the marked cards, and nothing is left to delete then%s', async (_, fault) => {
  const { world, faults } = await openCards('1');
  if (fault) faults.add({ path: 'pay/api/v1/meal-card/delete', ...fault });
  await userEvent.click(button('Kartı Sil'));
  expect(isOff('Seçimi Uygula')).toBe(true);
  await userEvent.click(button('Metropol'));
  expect(isOff('Seçimi Uygula')).toBe(true);
  await press(/Edenred/, 'radio');
  await userEvent.click(button('Seçimi Uygula'));
  await userEvent.click(button('Devam Et'));
  await screen.findByText('Yemek kartı başarıyla silindi.');
  expect(world.mealCards.of('1')).toEqual([]);
  expect(screen.queryByRole('button', { name: 'Kartı Sil' })).toBeNull();
  expect(screen.queryByRole('button', { name: 'Seçimi Uygula' })).toBeNull();
});

it('says that a card could not be deleted', async () => {
  const { faults } = await openCards('1');
  faults.add({ path: 'pay/api/v1/meal-card/delete', hangUp: true });
  await userEvent.click(button('Kartı Sil'));
  await press(/Edenred/, 'radio');
  await userEvent.click(button('Seçimi Uygula'));
  await userEvent.click(button('Devam Et'));
  await screen.findByText('Beklenmeyen bir hata oluştu.');
  expect(screen.getByRole('radio', { name: /Edenred/ })).toBeTruthy();
});

it('takes a typed card for the order alone', async () => {
  const selectedPaymentType = { id: '1', code: 'TicketCardOnline', name: 'Edenred' };
  await openNavigator({
    routes: [{ name: 'Checkout' }, { name: 'MealAddCard', params: { selectedPaymentType } }],
  });
  expect(isOff('Devam Et')).toBe(true);
  await userEvent.type(screen.getByLabelText('Kart Numaran'), '6036819041752253');
  await userEvent.click(screen.getByRole('checkbox'));
  await userEvent.click(button('Devam Et'));

  await waitFor(() => expect(stack()).toBe('Checkout'));
  const { paymentType, saveMealCard, walletChecked } = readPaymentConfig();
  expect([paymentType, saveMealCard, walletChecked]).toEqual(['meal_card', false, undefined]);
  expect(paymentChoice.read().body).toEqual({
    payByMealCard: { apmType: 'EDENRED', apmUserIdentity: '6036819041752253' },
  });
});

async function openCode(params: Partial<CheckoutRoutes['MealCardOtp']>) {
  const onBackPress = jest.fn();
  await openNavigator({
    routes: [
      { name: 'Checkout' },
      {
        name: 'MealCardOtp',
        params: { type: 'TicketCardOnline', mealCardIcon: 'edenred_big', onBackPress, ...params },
      },
    ],
  });
  return onBackPress;
}

async function typeCode(code: string) {
  await userEvent.click(screen.getByLabelText(/ 1\/\d$/));
  await userEvent.paste(code);
  await waitFor(() =>
    expect(screen.getByLabelText<HTMLInputElement>(/ 5\/\d$/).value).not.toBe(''),
  );
}

it('sends the code with the chosen wallet once, and leaves when nothing came of it', async () => {
  const wallets = [11, 12].map((walletId) => ({
    walletId,
    productId: 1,
    walletName: `${walletId}`,
  }));
  const onPressNavigate = jest.fn(async () => undefined);
  const onBackPress = await openCode({
    type: 'MetropolCardOnline',
    additionalData: { metropolWalletList: JSON.stringify(wallets) },
    onPressNavigate,
  });
  await typeCode('12345');
  expect(isOff('Onayla')).toBe(true);
  await press(/12/, 'radio');
  await userEvent.dblClick(button('Onayla'));

  await waitFor(() => expect(stack()).toBe('Checkout'));
  expect(onPressNavigate.mock.calls).toEqual([['12345', { walletId: 12, productId: 1 }]]);
  expect(onBackPress).not.toHaveBeenCalled();
});

/** Deniz orders with a meal card, and is asked for its code. */
async function orderByCode() {
  const card = { code: 'TicketCardOnline', identity: '6036819041752253' } as const;
  paymentChoice.change((now) => chooseMealCard(now, card));
  const backend = await openScreen('Checkout', {}, { user: '1', basket: true });
  await pressOrder();
  return backend;
}

async function pressOrder() {
  await userEvent.click(button('Siparişi Oluştur'));
  await waitFor(() => expect(stack()).toBe('Checkout MealCardOtp'));
}

it('lets people order again who have called the code off', async () => {
  await orderByCode();
  await userEvent.click(button('Vazgeç'));
  await waitFor(() => expect(stack()).toBe('Checkout'));
  await settled();
  await pressOrder();
});

it('asks for another code where the provider wants one', async () => {
  const { faults } = await orderByCode();
  const body = { data: { status: { code: 4 }, payment: { data: [{ invoiceId: '1' }] } } };
  faults.add({ path: 'mv/merchant/api/v1/orders/add-order', status: 200, body });
  await typeCode('000000');
  await userEvent.click(button('Onayla'));
  await waitFor(() => expect(stack()).toBe('Checkout MealCardOtp MealCardOtp'));
  await press('Vazgeç');
  await waitFor(() => expect(stack()).toBe('Checkout'));
  await settled();
  await pressOrder();
});

/** Five minutes, and the second in which 00:00 shows. */
const runOut = () => act(() => jest.advanceTimersByTimeAsync(302_000));

it('gives up when the time has run out', async () => {
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'nextTick', 'queueMicrotask'] });
  const onBackPress = await openCode({});
  await runOut();
  screen.getByText(/^Zamanında giriş yapmadın/);
  expect(stack()).toBe('Checkout');
  expect(onBackPress).toHaveBeenCalledTimes(1);
});

it('leaves a placed order alone when the time runs out beneath it', async () => {
  jest.useFakeTimers({ doNotFake: ['setTimeout', 'nextTick', 'queueMicrotask'] });
  const onBackPress = await openCode({});
  act(() => navigationRef.navigate('CheckoutSuccess', { orderId: '810001' }));
  await runOut();
  expect(stack()).toBe('Checkout MealCardOtp CheckoutSuccess');
  expect(screen.queryByText(/^Zamanında giriş yapmadın/)).toBeNull();
  expect(onBackPress).not.toHaveBeenCalled();
});
