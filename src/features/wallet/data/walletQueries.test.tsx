import { act, waitFor } from '@testing-library/react';

import { queryClient } from '#/services/query/queryClient';
import { userAccount } from '#backend/wallet/ledger';
import { connectAsUser } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { useVeskopayCardInfoQuery, useWalletVirtualCardSetStatusMutation } from './virtualCard';
import { useWalletActivitiesQueryWithPagination } from './walletActivities';
import { walletFailure } from './walletCall';
import { WalletDirectionEnum, WalletType } from './walletEnums';
import { walletKeyFactory } from './walletKeyFactory';
import { useWalletNotificationGetQuery } from './walletNotifications';
import { splitPhone } from './walletTransfer';

it.each([
  ['555 444 55 66', '90', '5554445566'],
  ['0555 444 55 66', '90', '5554445566'],
  ['+90 (555) 444 55 66', '90', '5554445566'],
  ['+1 555 444 55 66', '1', '5554445566'],
  ['+7 555 444 55 66', '7', '5554445566'],
  ['+44 5554445566', '44', '5554445566'],
  ['4445566', '90', '4445566'],
  [undefined, '90', ''],
])('finds in %p the country %s and the number %s', (phone, phoneCountryNumber, phoneNumber) =>
  expect(splitPhone(phone)).toEqual({ phoneCountryNumber, phoneNumber }),
);

const all = { pageSize: 3, direction: WalletDirectionEnum.ALL };

it('sends only the filters that are there, and keys the rest alike', async () => {
  const backend = connectAsUser();
  const dated = { ...all, startDate: '2026-01-01T00:00:00.000Z', minAmount: undefined };
  await answerOf(() => useWalletActivitiesQueryWithPagination(dated));

  expect(backend.sent[0]?.url).toBe(
    'pay/api/v1/wallet/summary-record-by-filter?pageSize=3&direction=0&startDate=2026-01-01T00%3A00%3A00.000Z&pageNo=1',
  );
  const key = walletKeyFactory.walletActivities(
    { startDate: dated.startDate, ...all, walletNumber: '1' },
    WalletType.Wallet,
  );
  expect(queryClient.getQueryData(key)).toBeDefined();
});

it('loads a history page by page, and keeps the list that did not change', async () => {
  const backend = connectAsUser('3');
  const { ledger, wallets } = backend.world;
  wallets.open('3');
  for (const key of ['a', 'b', 'c', 'd']) {
    const load = { money: 'Wallet', type: 'TopupCreditCard', title: key } as const;
    ledger.book(key, { ...load, from: 'bank-card', to: userAccount('3'), amount: 100 });
  }
  const { result, rerender } = renderHookWithApp(() => useWalletActivitiesQueryWithPagination(all));
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current.hasNextPage).toBe(false));

  const pages = result.current.data?.pages;
  expect(pages).toMatchObject([
    { pageNo: 1, totalPageCount: 2 },
    { pageNo: 2, totalPageCount: 2 },
  ]);
  rerender();
  await act(async () => void (await result.current.refetch()));
  expect(result.current.data?.pages).toBe(pages);
  expect(backend.sent).toHaveLength(4);
});

it('asks about a message or a card only when one is named', async () => {
  const backend = connectAsUser();
  renderHookWithApp(() => [useWalletNotificationGetQuery(''), useVeskopayCardInfoQuery('')]);
  await answerOf(() => useWalletNotificationGetQuery('3'));
  expect(backend.sent.map(({ url }) => url)).toEqual(['pay/api/v1/notification/get?id=3']);
  expect(queryClient.getQueryData(['WALLET', '3', 'WALLET_NOTIFICATION_GET'])).toBeDefined();
});

it.each([
  [true, 'set-as-passive'],
  [false, 'set-as-active'],
  [undefined, 'set-as-active'],
])('switches a card that is %p with %s, and reports a failure', async (isActive, name) => {
  const backend = connectAsUser();
  const onSuccess = jest.fn();
  const onError = jest.fn();
  const { result } = renderHookWithApp(() =>
    useWalletVirtualCardSetStatusMutation({ isActive, onSuccess, onError }),
  );
  act(() => result.current.mutate({ cardNo: 'unknown' }));
  await waitFor(() => expect(onError).toHaveBeenCalled());

  expect(backend.sent[0]?.url).toBe(`pay/api/v1/virtual-card/${name}`);
  expect(walletFailure(onError.mock.calls[0]?.[0]).data?.message).toBe('Sanal kart bulunamadı.');
  expect(onSuccess).not.toHaveBeenCalled();
});
