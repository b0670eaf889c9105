import { act } from '@testing-library/react';

import type { ApiResponse } from '#/services/http/apiResponse';
import { queryClient } from '#/services/query/queryClient';
import { type Account, type Money, userAccount } from '#backend/wallet/ledger';
import { connectAsUser, type ConnectedBackend, signInAs } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { type PayTopupBody, useWalletPayTopupMutation } from './bankCards';
import { useQrScannerPayMutation } from './qrPayment';
import { useWalletActivitiesQueryWithPagination } from './walletActivities';
import { WalletDirectionEnum } from './walletEnums';
import { readWallet } from './walletList';
import { useCheckPersonalWalletQuery, useWalletIntraMoneyMutation } from './walletTransfer';

const DENIZ = '1';
const EKIN = '2';

/** Makes calls through a mutation hook, all at once, and gives their answers. */
async function call<T, V>(
  useMutation: () => { mutateAsync: (variables: V) => Promise<ApiResponse<T>> },
  ...bodies: V[]
): Promise<ApiResponse<T>[]> {
  const { result } = renderHookWithApp(useMutation);
  let answers: ApiResponse<T>[] = [];
  await act(async () => {
    answers = await Promise.all(bodies.map((body) => result.current.mutateAsync(body)));
  });
  return answers;
}

/** The wallet as the app reads it. */
async function walletNow() {
  const wallet = await readWallet(1000);
  if (!wallet) throw new Error('No wallet');
  return wallet;
}

async function readHistory() {
  queryClient.clear();
  const { number } = await walletNow();
  const filter = { direction: WalletDirectionEnum.ALL, pageSize: 15, walletNumber: number };
  const { pages } = await answerOf(() => useWalletActivitiesQueryWithPagination(filter));
  return pages.flatMap(({ results }) => results);
}

const topUp = (total: number, invoiceId = ''): PayTopupBody => ({
  is3DSecure: true,
  invoiceId: '',
  payByCc: {
    ccHolderName: 'Deniz Yılmaz',
    ccNo: '4111111111111111',
    expiryMonth: '12',
    expiryYear: '2090',
    cvv: '123',
    isStoredCard: false,
    currencyCode: 'TRY',
    total,
    invoiceId,
  },
});

async function startTopUp(total: number) {
  const [answer] = await call(useWalletPayTopupMutation, topUp(total));
  return answer?.data[0]?.invoiceId ?? '';
}

async function sendToEkin(amount: number) {
  const { number } = await walletNow();
  const receiver = await answerOf(() => useCheckPersonalWalletQuery('0555 444 55 66'));
  const body = {
    amount,
    senderWalletNumber: number,
    receiverWalletNumber: receiver?.walletNumber,
    currencyCode: 'TRY' as const,
  };
  const onSuccess = jest.fn();
  await call(() => useWalletIntraMoneyMutation({ onSuccess }), body);
  expect(onSuccess).toHaveBeenCalledTimes(1);
}

function sumOfWallets({ world }: ConnectedBackend, money: Money = 'Wallet') {
  const accounts: Account[] = [DENIZ, EKIN].map(userAccount);
  return accounts.reduce((sum, account) => sum + world.ledger.balance(money, account), 0);
}

it('moves money in, across and out, and loses nothing on the way', async () => {
  const backend = connectAsUser(DENIZ);
  const before = sumOfWallets(backend);
  const { totalBalance: balance = NaN } = await walletNow();

  const invoiceId = await startTopUp(250);
  backend.world.bankChecks.confirm(invoiceId);
  await call(useWalletPayTopupMutation, topUp(250, invoiceId));
  await sendToEkin(100.1);
  await call(() => useQrScannerPayMutation(), { qrCode: 'till:a1:40.2' });

  expect((await readHistory()).slice(0, 3)).toMatchObject([
    { transactionType: 'P2BPayment', amount: 40.2, isIncoming: false },
    { transactionType: 'P2PSendMoneytoWallet', amount: 100.1, fromDescription: 'Ekin Şahin' },
    { transactionType: 'TopupCreditCard', amount: 250, isIncoming: true },
  ]);
  expect((await walletNow()).totalBalance).toBe((balance * 100 + 25000 - 10010 - 4020) / 100);

  signInAs(backend, EKIN);
  expect((await readHistory())[0]).toMatchObject({
    amount: 100.1,
    isIncoming: true,
    fromDescription: 'Deniz Yılmaz',
  });
  expect(sumOfWallets(backend)).toBe(before + 25000 - 4020);
});

it('pays one bill and one load once, however often they are sent', async () => {
  const backend = connectAsUser(DENIZ);
  const { totalBalance: balance = NaN } = await walletNow();

  const payment = { qrCode: 'till:a2:30' };
  await call(() => useQrScannerPayMutation(), payment, payment);
  const invoiceId = await startTopUp(50);
  backend.world.bankChecks.confirm(invoiceId);
  await call(useWalletPayTopupMutation, topUp(50, invoiceId), topUp(50, invoiceId));

  expect((await walletNow()).totalBalance).toBe(balance - 30 + 50);
});

it('loads nothing before the bank’s page was confirmed', async () => {
  connectAsUser(DENIZ);
  const { totalBalance: balance = NaN } = await walletNow();
  const invoiceId = await startTopUp(250);
  await expect(call(useWalletPayTopupMutation, topUp(250, invoiceId))).rejects.toMatchObject({
    response: { data: { data: { message: 'Banka doğrulaması tamamlanmadı.' } } },
  });
  expect((await walletNow()).totalBalance).toBe(balance);
});
