import { act, screen, waitFor } from '@testing-library/react';

import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, signIn, signOut, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

import { refreshBalances } from '../../data/walletList';

const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const home = { screen: 'WalletHome' } as const;

it('shows what people have, and asks no more than it needs', async () => {
  const backend = await openScreen('WalletMainTab', home, { user: '1' });
  const wallet = backend.sent.filter(({ url }) => url.startsWith('pay/'));
  expect(wallet.map(({ url }) => url.split('/').at(-1)?.split('?')[0]).sort()).toEqual([
    'get-unviewed-count',
    'get-wallet-list',
    'summary-record-by-filter',
  ]);
  expect(screen.getByText('Hesap Hareketleri')).toBeTruthy();
  expect(screen.queryByText('Limitini artırmak için hesabını doğrula.')).toBeNull();
});

it('says how much has come since the last look', async () => {
  const backend = await openScreen('WalletMainTab', home, { user: '1' });
  expect(screen.queryByText(/yüklendi\.$/)).toBeNull();
  await turn(backend, 'transaction', { userId: '1', amount: 150, title: 'Kiraz' });
  await goTo('WalletVeskoMoney');
  await settled();
  expect(screen.queryByText(/yüklendi\.$/)).toBeNull();
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('Hesabına 150,00 TL yüklendi.')).toBeTruthy();
  expect(await screen.findByText('Kiraz')).toBeTruthy();
});

it('says what has come while people were signed out, but not to whoever has the phone meanwhile', async () => {
  const backend = await openScreen('WalletMainTab', home, { user: '1' });
  const lookAs = async (userId: string, amount: number) => {
    await signOut();
    await turn(backend, 'transaction', { userId, amount });
    await signIn(backend, userId);
    await goTo('WalletMainTab', home);
    await settled();
    return screen.queryByText(/yüklendi\.$/)?.textContent;
  };
  expect(await lookAs('1', 150)).toBe('Hesabına 150,00 TL yüklendi.');
  expect(await lookAs('2', 9000)).toBeUndefined();
});

it('leaves the page beneath alone, and in its own channel', async () => {
  const tabs = { screen: 'Home' } as const;
  const { sent } = await openScreen('MainTab', tabs, { user: '1', channel: 'Pickup' });
  sent.length = 0;
  await goTo('WalletMainTab', home);
  await settled();
  expect(currentMerchant.read()).toBe('Split');
  expect(sent.filter(({ url }) => url.includes('/store'))).toEqual([]);
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(stack()).toBe('MainTab'));
  expect(currentMerchant.read()).toBe('Pickup');
});

it('asks again for payments that could not be had', async () => {
  await openScreen('WalletMainTab', home, {
    user: '1',
    prepare: ({ faults }) =>
      faults.add({ path: 'pay/api/v1/wallet/summary-record-by-filter', status: 500 }),
  });
  expect(screen.queryByText('Hesap Hareketleri')).toBeNull();
  await goTo('WalletNotification');
  await act(async () => navigationRef.goBack());
  expect(await screen.findByText('Hesap Hareketleri')).toBeTruthy();
});

it('calls no wallet empty that nobody could ask for', async () => {
  await openScreen('WalletMainTab', home, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', status: 500 }),
  });
  expect(screen.getAllByText('-')).toHaveLength(2);
  expect(screen.queryByText('Limitini artırmak için hesabını doğrula.')).toBeNull();
});

it('shows no balance of before money has moved', async () => {
  const { faults } = await openScreen('WalletMainTab', home, { user: '1' });
  faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', hangUp: true });
  act(() => refreshBalances());
  await settled();
  expect(screen.getAllByText('-')).toHaveLength(2);
});

it('asks again by itself while people look at a page without answers', async () => {
  const { faults } = await openScreen('WalletMainTab', home, {
    user: '1',
    prepare: (backend) => backend.faults.add({ path: 'pay/', hangUp: true, times: 99 }),
  });
  await goTo('WalletNotification');
  jest.useFakeTimers();
  await act(async () => navigationRef.goBack());
  await pass(1000);
  expect(screen.getAllByText('-')).toHaveLength(2);
  faults.clear();
  await pass(11_000);
  jest.useRealTimers();
  expect(await screen.findByText('1.250,00 TL')).toBeTruthy();
  expect(await screen.findByText('Hesap Hareketleri')).toBeTruthy();
});

describe('for somebody whom the wallet has yet to know', () => {
  const LIST = 'pay/api/v1/wallet/get-wallet-list';
  const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
  const open = (prepare?: (backend: ConnectedBackend) => void) =>
    openScreen('WalletMainTab', home, {
      user: '1',
      prepare: (backend) => {
        backend.world.wallets.open('1').level = 20;
        prepare?.(backend);
      },
    });
  const expectAllKnown = async () => {
    expect(screen.getByText('1.250,00 TL')).toBeTruthy();
    expect(screen.queryByTestId('loading')).toBeNull();
    await press('Gönder/İste');
    await press('Para Gönder');
    expect(navigationRef.getCurrentRoute()?.name).toBe('WalletVerificationSteps');
  };

  it('asks again for the history alone where nothing else has failed', async () => {
    const { sent, faults } = await open((backend) =>
      backend.faults.add({ path: HISTORY, hangUp: true, times: 99 }),
    );
    await goTo('WalletNotification');
    jest.useFakeTimers();
    await act(async () => navigationRef.goBack());
    await pass(1000);
    sent.length = 0;
    const letGo = faults.hold(LIST);
    await pass(21_000);
    jest.useRealTimers();
    expect(new Set(sent.map(({ url }) => url.split('?')[0]))).toEqual(new Set([HISTORY]));
    await expectAllKnown();
    letGo();
  });

  it('keeps the balance and the level while it asks anew', async () => {
    const { faults } = await open();
    await goTo('WalletNotification');
    const letGo = faults.hold(LIST);
    await act(async () => navigationRef.goBack());
    await expectAllKnown();
    letGo();
  });
});

it('keeps the ways to load the wallet while it asks again for what the operator has switched on', async () => {
  const SETTINGS = 'pay/api/v1/core/app-settings';
  const { sent, faults } = await openScreen('WalletMainTab', home, {
    user: '1',
    prepare: (backend) => backend.faults.add({ path: SETTINGS, status: 500 }),
  });
  const looks = () => sent.filter(({ url }) => url === SETTINGS).length;
  jest.useFakeTimers();
  await press('Yükle');
  await pass(1000);
  const letGo = faults.hold(SETTINGS);
  await pass(11_000);
  expect(looks()).toBe(2);
  expect(screen.getByRole('button', { name: 'Kredi / Banka Kartı ile' })).toBeTruthy();
  letGo();
  await pass(100);
});

it('says that nothing has happened yet where the list comes as null', async () => {
  await openScreen('WalletMainTab', home, {
    user: '1',
    prepare: ({ faults }) =>
      faults.add({
        path: 'pay/api/v1/wallet/summary-record-by-filter',
        status: 200,
        body: { data: { pageNo: 1, totalPageCount: 0, results: null } },
      }),
  });
  expect(screen.getByText('Hesap hareketleri bulunamadı!')).toBeTruthy();
});

it.each([
  [10, 'WalletVerificationSteps', 'WalletVerificationSteps'],
  [20, 'WalletVerificationSteps', 'WalletBankList'],
  [30, 'WalletIntraOnboarding', 'WalletBankList'],
])('at level %i leads to what sending and transfers need', async (level, sending, transfer) => {
  await openScreen('WalletMainTab', home, {
    user: '2',
    prepare: ({ world }) => Object.assign(world.wallets.open('2'), { level }),
  });
  await press('Gönder/İste');
  await press('Para Gönder');
  expect(navigationRef.getCurrentRoute()?.name).toBe(sending);
  await act(async () => navigationRef.goBack());
  await settled();
  await press('Yükle');
  await press('Havale / Eft ile');
  expect(navigationRef.getCurrentRoute()?.name).toBe(transfer);
});
