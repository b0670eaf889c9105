import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { userAccount } from '#backend/wallet/ledger';
import type { ConnectedBackend } from '#test/connect';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press, pressAndSettle } from '#test/press';
import { settled } from '#test/render';

import { tabsMenu } from '../../data/tabsMenu';
import { walletActivitiesFilter, walletActivitiesRequest } from '../../data/walletActivities';

/** Umut has loaded 1 to 20 lira. */
function load({ world }: ConnectedBackend) {
  world.wallets.open('3');
  for (let lira = 1; lira <= 20; lira += 1) {
    const payment = { money: 'Wallet', type: 'TopupCreditCard', title: `Kart ${lira}` } as const;
    const way = { from: 'bank-card', to: userAccount('3') } as const;
    world.ledger.book(payment.title, { ...payment, ...way, amount: lira * 100 });
  }
}

it('shows the history by direction, and after a failure again', async () => {
  const backend = await openScreen('WalletActivities', undefined, { user: '3', prepare: load });
  expect(screen.getByText('Kart 20')).toBeTruthy();

  await pressAndSettle('Giden', 'tab');
  expect(screen.getByText('Uygun işlem bulunamadı!')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Tekrar Filtrele' })).toBeNull();

  await turn(backend, 'fault', { path: 'pay/api/v1/wallet/summary-record-by-filter', status: 500 });
  await pressAndSettle('Gelen', 'tab');
  await pressAndSettle('Tekrar Dene');
  expect(screen.getByText('Kart 20')).toBeTruthy();
});

it('keeps its rows where it asks again after a failure', async () => {
  const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
  const { faults } = await openScreen('WalletActivities', undefined, { user: '1' });
  await goTo('Settings', undefined);
  faults.add({ path: HISTORY, status: 500 });
  await act(async () => navigationRef.goBack());
  await settled();

  const letGo = faults.hold(HISTORY);
  await press('Tekrar Dene');
  await waitFor(() => expect(queryClient.isFetching()).toBe(1));
  expect(screen.getByText('125,00 TL')).toBeTruthy();
  letGo();
  await settled();
  expect(screen.queryByRole('button', { name: 'Tekrar Dene' })).toBeNull();
});

it('narrows the history by amount until the filter is dropped', async () => {
  await openScreen('WalletActivities', undefined, { user: '3', prepare: load });
  await pressAndSettle('Filtre');
  const isApplicable = () =>
    screen.getByRole('button', { name: 'Filtrele' }).getAttribute('aria-disabled') !== 'true';
  expect(isApplicable()).toBe(false);

  const least = screen.getByLabelText<HTMLInputElement>('Minimum');
  const most = screen.getByLabelText<HTMLInputElement>('Maksimum');
  await userEvent.type(most, '12,5');
  expect(screen.getByText('Lütfen sadece rakam giriniz.')).toBeTruthy();
  await userEvent.clear(most);
  await userEvent.type(most, '03');
  await userEvent.type(least, '5');
  expect(screen.getByText('Minimum değer maksimum değerden büyük olamaz.')).toBeTruthy();
  expect(isApplicable()).toBe(false);
  await userEvent.clear(least);
  await userEvent.type(least, '0');
  expect(least.value).toBe('');
  await userEvent.clear(most);
  expect(isApplicable()).toBe(true);
  await userEvent.type(most, '3');

  await pressAndSettle('Filtrele');
  expect(screen.getAllByText(/^Kart/).map((row) => row.textContent)).toEqual([
    'Kart 3',
    'Kart 2',
    'Kart 1',
  ]);
  await pressAndSettle('Filtre');
  await pressAndSettle('Sil');
  expect(screen.getByText('Kart 20')).toBeTruthy();
});

describe('from a payment whose outcome nobody knows', () => {
  const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  it('shows all that has moved, or says that nobody can tell', async () => {
    const { faults } = await openScreen('WalletActivities', undefined, { user: '1' });
    await pressAndSettle('Gelen', 'tab');
    act(() => walletActivitiesFilter.write({ minAmount: 200 }));
    await goTo('WalletIntraSummary', { values: { amount: 100, phoneNumber: '5554445566' } });
    await settled();
    faults.add({ path: 'pay/api/v1/wallet/personal-to-personal-transfer', loseAnswer: true });
    faults.add({ path: HISTORY, hangUp: true, times: 99 });

    jest.useFakeTimers();
    await press('Onayla ve Gönder');
    await pass(6000);
    await press('Hesap Hareketlerine Git');
    await pass(500);
    expect(screen.getAllByText('Beklenmeyen bir hata oluştu')).toBeTruthy();
    expect(screen.queryByText(/^\d.* TL$/)).toBeNull();

    faults.clear();
    await press('Tekrar Dene');
    await pass(500);
    expect(screen.getAllByText('100,00 TL')).toBeTruthy();
  });
});

it('begins with the year in which a period ends, and keeps the old one over New Year', () => {
  const period = (now: string, filter: object = {}) => {
    jest.useFakeTimers({ now: new Date(`${now}+03:00`) });
    const { startDate, endDate } = walletActivitiesRequest(tabsMenu[0], filter);
    return [startDate, endDate];
  };
  // On a phone that is far from Istanbul.
  jest.spyOn(Date.prototype, 'getFullYear').mockReturnValue(2020);
  const [from2026, from2027, from2028] = [2025, 2026, 2027].map(
    (year) => `${year}-12-31T21:00:00.000Z`,
  );
  const day = '2026-03-04T21:00:00.000Z';
  const today = '2027-01-10T00:00';
  expect(period(today)).toEqual([from2027, from2028]);
  expect(period(today, { endDate: day })).toEqual([from2026, day]);
  expect(period(today, { startDate: day })).toEqual([day, from2028]);
  expect(period('2027-01-01T00:05')).toEqual([from2026, from2028]);
});
