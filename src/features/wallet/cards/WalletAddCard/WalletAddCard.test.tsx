import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { paymentChoice } from '#/features/checkout/data/paymentChoice';
import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { settled } from '#test/render';

import type { WalletRoutes } from '../../routes';

const CREATE = 'pay/api/v1/credit-card/create';
const UNDER_WAY = /^Önceki işlemin henüz sonuçlanmadı/;
let backend: ConnectedBackend;

async function open(user: string, params: WalletRoutes['WalletAddCard'] = {}) {
  backend = await openScreen('Settings', undefined, { user });
  await goTo('WalletAddCard', params);
  await settled();
}

const add = () => screen.getByRole('button', { name: 'Kartı Ekle' });
const isOff = () => add().getAttribute('aria-disabled') === 'true';
const paths = () => backend.sent.map(({ url }) => url);
const saves = () => backend.sent.filter(({ url }) => url === CREATE).map(({ body }) => body);

async function fill(number = '4242424242424242') {
  await userEvent.type(screen.getByLabelText('Kart Üzerindeki Adın Soyadın'), 'Deniz');
  await userEvent.type(screen.getByLabelText('Kart Numaran'), number);
  await userEvent.type(screen.getByLabelText('Son Kullanma Tarihi'), '1290');
  await userEvent.type(screen.getByLabelText('CVV'), '012');
}

async function send() {
  await userEvent.click(add());
  await settled();
}

/** The bank's page says more than once that it is done. */
async function sayDone(invoiceId?: string) {
  const { onPaymentSuccess } = navigationRef.getCurrentRoute()
    ?.params as WalletRoutes['WalletBankVerification'];
  if (invoiceId) backend.world.bankChecks.confirm(invoiceId);
  await act(async () => {
    onPaymentSuccess();
    onPaymentSuccess();
  });
  await settled();
}
const lastInvoice = (user: string) =>
  [...backend.world.wallets.open(user).pendingCards.keys()].at(-1);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it('saves a card once the bank has confirmed it, and closes no page too many', async () => {
  await open('1');
  expect(isOff()).toBe(true);
  await fill();
  await send();
  expect(stack()).toBe('Settings WalletBankVerification');

  // A failure leaves people on the bank's page, where they can go on.
  backend.faults.add({ path: CREATE, status: 500 });
  await sayDone();
  expect(stack()).toBe('Settings WalletBankVerification');
  await sayDone(lastInvoice('1'));
  expect(stack()).toBe('Settings');
  expect(backend.world.wallets.open('1').cards).toHaveLength(3);
  const body = {
    cardHolderName: 'Deniz',
    cardNumber: '4242424242424242',
    expireMonth: '12',
    expireYear: '2090',
    cvv: '012',
  };
  expect(saves()).toHaveLength(3);
  expect(saves()[0]).toMatchObject({ ...body, invoiceId: null });
  expect(saves()[2]).toMatchObject({ ...body, section: 'Wallet' });
});

it('finds a card in the list whose last answer got lost', async () => {
  await open('1');
  await fill();
  await send();
  backend.faults.add({ path: CREATE, loseAnswer: true });
  await sayDone(lastInvoice('1'));
  expect(stack()).toBe('Settings');
  expect(saves()).toHaveLength(2);
  expect(screen.queryByText('Beklenmeyen bir hata oluştu.')).toBeNull();
});

it('asks nobody at the bank who has gone elsewhere meanwhile', async () => {
  await open('1');
  await fill();
  const letGo = backend.faults.hold(CREATE);
  await act(async () => screen.getByRole('button', { name: 'Kartı Ekle' }).click());
  await act(async () => navigationRef.goBack());
  letGo();
  await settled();
  expect(stack()).toBe('Settings');
});

it('says that the first card has to be done, to whoever sends another one meanwhile', async () => {
  await open('1');
  await fill();
  const letGo = backend.faults.hold(CREATE);
  // Two taps are one press.
  await act(async () => [add(), add()].forEach((button) => button.click()));
  expect(screen.queryByText(UNDER_WAY)).toBeNull();
  await act(async () => navigationRef.goBack());
  await goTo('WalletAddCard', {});
  await fill('5555555555554444');
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
  await userEvent.click(add());
  expect(screen.getByText(UNDER_WAY)).toBeTruthy();
  letGo();
  await settled();
  expect(saves()).toHaveLength(1);
  expect(stack()).toBe('Settings WalletAddCard');
});

it('says that a card is saved already, and keeps the form', async () => {
  await open('1');
  await fill('4111111111111111');
  await send();
  expect(screen.getByText('Bu kart zaten kayıtlı.')).toBeTruthy();
  expect(stack()).toBe('Settings WalletAddCard');
});

it('opens a wallet first for people who have none', async () => {
  await open('3');
  await fill();
  const REGISTER = 'mv/payment/api/v1/wallet/register-personal-account';
  backend.faults.add({ path: REGISTER, status: 500 });
  await send();
  expect(paths()).not.toContain(CREATE);
  // The wallet is open although nobody says so.
  backend.faults.add({ path: REGISTER, loseAnswer: true });
  await send();
  expect(paths().filter((path) => path === REGISTER || path === CREATE)).toEqual([
    REGISTER,
    REGISTER,
    CREATE,
  ]);
});

it('hands a card that is not to be saved to whoever has asked for it', async () => {
  const onUnsavedCardAdd = jest.fn();
  await open('1', { onUnsavedCardAdd });
  await fill('378282246310005');
  await userEvent.click(screen.getByRole('checkbox'));
  await send();
  const card = { id: '378282246310005', cvv: '012', expiryMonth: '12', expiryYear: '2090' };
  expect(onUnsavedCardAdd.mock.calls).toEqual([[expect.objectContaining(card)]]);
});

it('pays the order with a card that is not to be saved, also without a basket', async () => {
  await open('1');
  await fill();
  await userEvent.click(screen.getByRole('checkbox'));
  await send();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentMethod'));
  expect(stack()).toBe('Settings PaymentMethod');
  const { payByCc } = paymentChoice.read().body;
  expect(payByCc).toMatchObject({ ccNo: '4242424242424242', is3D: true });
  expect(payByCc).not.toHaveProperty('id');
  expect(saves()).toEqual([]);
});

it('lets nobody go on without saving where a saved card is needed', async () => {
  await open('1', { showAddSaveCard: false });
  await fill();
  expect(isOff()).toBe(false);
  await userEvent.click(screen.getByRole('checkbox'));
  expect(isOff()).toBe(true);
});
