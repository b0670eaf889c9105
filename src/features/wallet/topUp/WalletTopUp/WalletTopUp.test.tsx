import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { refreshCards } from '#/features/checkout/data/card';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import type { Fault } from '#backend/core/faults';
import { userAccount } from '#backend/wallet/ledger';
import type { ConnectedBackend } from '#test/connect';
import { goTo, screensLoaded, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { setOnline } from '#test/phone';
import { press } from '#test/press';
import { settled } from '#test/render';

import { type PayTopupBody, savedCards } from '../../data/bankCards';
import { walletKeyFactory } from '../../data/walletKeyFactory';

const TOP_UP = 'pay/api/v1/payment/pay-topup';
const load = () => screen.getByRole('button', { name: 'Para Yükle' });
const typed = { ccHolderName: 'Ada', ccNo: '4242424242424242', cvv: '012' };
const typedCard = { id: typed.ccNo, ...typed, expiryMonth: '12', expiryYear: '2090' };

let backend: ConnectedBackend;
const balance = () => backend.world.ledger.balance('Wallet', userAccount('1'));

beforeEach(async () => {
  backend = await openScreen('Settings', undefined, { user: '1' });
  await goTo('WalletTopUp', {});
  await settled();
});

const bodies = () =>
  backend.sent.filter(({ url }) => url === TOP_UP).map(({ body }) => body as PayTopupBody);

async function start(preset = '250 TL') {
  await press(preset, 'radio');
  await userEvent.click(load());
  await settled();
}

/** The user confirms at the bank, whose page says so, in its way more than once. */
async function confirmAtBank(wait = settled) {
  const { onPaymentSuccess } = navigationRef.getCurrentRoute()?.params as {
    onPaymentSuccess: () => Promise<unknown>;
  };
  const [step] = [...backend.world.wallets.open('1').pendingTopUps.keys()].slice(-1);
  backend.world.bankChecks.confirm(step ?? '');
  await act(async () => void Promise.all([onPaymentSuccess(), onPaymentSuccess()]));
  await wait();
}

it('loads the wallet once, by way of the bank, and leaves no filled form behind', async () => {
  const before = balance();
  await start();
  expect(stack()).toBe('Settings WalletTopUp BankVerification');
  await confirmAtBank();

  expect(balance()).toBe(before + 25_000);
  expect(stack()).toBe('Settings WalletResult');
  expect(screen.getByText("250,00 TL Veskopay Cüzdan'a Yüklendi.")).toBeTruthy();
  const [first, second] = bodies();
  expect(bodies()).toHaveLength(2);
  expect(first?.payByCc).toMatchObject({ total: 250, isStoredCard: true, invoiceId: '' });
  expect(second?.invoiceId).toBe('');
  expect({ ...second?.payByCc, invoiceId: '' }).toEqual(first?.payByCc);
});

it('pays with a card that was only typed in, which stays chosen', async () => {
  await press('Deniz Yılmaz **** 1111');
  await press('Yeni Kart Ekle');
  const { onUnsavedCardAdd } = navigationRef.getCurrentRoute()?.params as {
    onUnsavedCardAdd: (card: object) => void;
  };
  await act(async () => onUnsavedCardAdd(typedCard));
  await settled();
  expect(screen.getByRole('button', { name: 'Ada **** 4242' })).toBeTruthy();
  await start('150 TL');
  expect(bodies()[0]?.payByCc).toEqual({
    ...typed,
    expiryMonth: '12',
    expiryYear: '2090',
    isStoredCard: false,
    currencyCode: 'TRY',
    total: 150,
    invoiceId: '',
  });
});

it('lets people go on while known cards load anew, and makes them wait for one that they have saved', async () => {
  const wallet = backend.world.wallets.open('1');
  const saveFirst = (id: number, customerName: string) => {
    wallet.cards = [
      { id, customerName, cardToken: customerName, cardNumber: '9999' },
      ...wallet.cards,
    ];
  };
  const isVeiled = () => screen.queryByTestId('loading') !== null;
  const comeBack = async (meanwhile?: () => void) => {
    await goTo('WalletAddCard', {});
    const letGo = backend.faults.hold('pay/api/v1/credit-card/list');
    meanwhile?.();
    await act(async () => navigationRef.goBack());
    return async () => {
      letGo();
      await settled();
    };
  };

  const loadAnew = await comeBack();
  expect(isVeiled()).toBe(false);
  await press(/1111/);
  await press(/4444/, 'radio');
  saveFirst(91, 'Other phone');
  await loadAnew();
  expect(screen.getByRole('button', { name: /4444/ })).toBeTruthy();

  const loadSaved = await comeBack(() => {
    saveFirst(92, 'This phone');
    void refreshCards();
  });
  expect(isVeiled()).toBe(true);
  await loadSaved();
  expect(isVeiled()).toBe(false);
  expect(screen.getByRole('button', { name: /This phone/ })).toBeTruthy();

  wallet.cards = wallet.cards.slice(1);
  await (
    await comeBack()
  )();
  expect(screen.getByRole('button', { name: /Other phone/ })).toBeTruthy();
});

it.each<[string, Partial<Fault>, string, string]>([
  [
    'refusal',
    { status: 400, body: { data: { message: 'Limit' } } },
    'Limit',
    'Settings WalletTopUp',
  ],
  ['lost answer', { loseAnswer: true }, "250,00 TL Veskopay Cüzdan'a Yüklendi.", 'WalletMainTab'],
])('tells the truth after a %s at the end', async (_, fault, text, end) => {
  await start();
  backend.faults.add({ path: TOP_UP, ...fault });
  await confirmAtBank();
  expect(screen.getByText(text)).toBeTruthy();
  await press(/^(Geri Dön|Cüzdana (Dön|Git))$/);
  await waitFor(() => expect(stack()).toBe(end));
});

it.each<[string, Partial<Fault>]>([
  ['no answer', { hangUp: true }],
  ['one that says nothing', { status: 200, body: {} }],
  ['an empty list', { status: 200, body: { data: [] } }],
])('never says after %s that a card was charged, or that it was not', async (_, fault) => {
  await start();
  backend.faults.add({ path: TOP_UP, ...fault });
  jest.useFakeTimers();
  await confirmAtBank(() => act(() => jest.advanceTimersByTimeAsync(40_000)));
  jest.useRealTimers();
  expect(screen.getByText('İşlemin Sonucu Henüz Bilinmiyor')).toBeTruthy();
  await press('Hesap Hareketlerine Git');
  await settled();
  expect(stack()).toBe('Settings WalletActivities');
});

it('takes a bank’s page without an invoice for a failure', async () => {
  backend.faults.add({ path: TOP_UP, status: 200, body: { data: [{ base64: 'PHA+' }] } });
  await start();
  expect(stack()).toBe('Settings WalletResult');
  expect(screen.getAllByText('Ödeme Alınamadı')).toHaveLength(2);
});

it('charges nobody who leaves before anything was sent', async () => {
  const letGo = backend.faults.hold('pay/api/v1/wallet/summary-record-by-filter');
  await press('150 TL', 'radio');
  await userEvent.click(load());
  await act(async () => navigationRef.goBack());
  letGo();
  await settled();
  expect(bodies()).toEqual([]);
});

it('neither loads twice nor closes another page when people go back meanwhile', async () => {
  const letGo = backend.faults.hold(TOP_UP, { status: 200, body: { data: [{}] } });
  await press('150 TL', 'radio');
  await userEvent.click(load());
  await waitFor(() => expect(bodies()).toHaveLength(1));
  await act(async () => navigationRef.goBack());
  await goTo('WalletTopUp', {});
  await press('150 TL', 'radio');
  await userEvent.click(load());
  letGo();
  await waitFor(() => expect(currentRouteName()).toBe('WalletResult'));
  await settled();
  expect(bodies()).toHaveLength(1);
  expect(stack()).toBe('Settings WalletTopUp WalletResult');
});

it('refuses no amount because nobody knows the limits', async () => {
  await act(async () => navigationRef.goBack());
  queryClient.removeQueries({ queryKey: walletKeyFactory.walletAccountLimit() });
  backend.faults.add({ path: 'pay/api/v1/wallet/get-wallet-limit-info', status: 500 });
  await goTo('WalletTopUp', {});
  await settled();
  await press('Tekrar Dene');
  await start();
  expect(stack()).toBe('Settings WalletTopUp BankVerification');
});

it('lets people leave the failed page while the cards are asked for again by themselves', async () => {
  const cards = 'pay/api/v1/credit-card/list';
  await act(async () => navigationRef.goBack());
  queryClient.removeQueries({ queryKey: savedCards.queryKey });
  backend.faults.add({ path: cards, status: 500 });
  await goTo('WalletTopUp', {});
  await screen.findByRole('button', { name: 'Tekrar Dene' });
  const letGo = backend.faults.hold(cards);
  [false, true].forEach(setOnline);
  await screensLoaded();
  expect(queryClient.isFetching({ queryKey: savedCards.queryKey })).toBe(1);
  expect(screen.queryByTestId('loading')).toBeNull();
  letGo();
  expect(await screen.findByRole('button', { name: /1111/ })).toBeTruthy();
});

it('takes whole lira alone, and no more than the wallet may take in', async () => {
  const field = screen.getByLabelText<HTMLInputElement>('Tutar Gir');
  for (const [text, message] of [
    ['0', 'Tutarı girmek zorunludur'],
    ['12,5', 'Lütfen sadece rakam giriniz.'],
    ['999999', /^Para Yükleme Bakiyen : /],
  ] as const) {
    await userEvent.clear(field);
    await userEvent.type(field, text);
    expect(screen.getByText(message)).toBeTruthy();
    expect(load().getAttribute('aria-disabled')).toBe('true');
  }
});
