import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { AxiosError } from 'axios';

import { feed } from '#/platform/feed';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { userAccount } from '#backend/wallet/ledger';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { settled } from '#test/render';

const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';
const WALLETS = 'pay/api/v1/wallet/get-wallet-list';
const values = { amount: 100, phoneNumber: '5554445566' };

const ekinsMoney = ({ world }: ConnectedBackend) =>
  world.ledger.balance('Wallet', userAccount('2'));
const press = (name: string) => userEvent.click(screen.getByRole('button', { name }));
const openConfirmation = async () => {
  const backend = await openScreen('WalletIntraSummary', { values }, { user: '1' });
  const before = ekinsMoney(backend);
  return { backend, received: () => (ekinsMoney(backend) - before) / 100 };
};
const approve = () => screen.getByRole('button', { name: 'Onayla ve Gönder' });

it('sends money to a contact', async () => {
  const backend = await openScreen('WalletIntraContact', undefined, { user: '1' });
  const before = ekinsMoney(backend);
  await press('Kişi Ara');
  await userEvent.type(screen.getByRole('textbox', { name: 'Kişi Ara' }), '444');
  expect(screen.queryByText('Mila Weber')).toBeNull();
  await userEvent.click(screen.getByText('Ekin Şahin'));
  await settled();
  await userEvent.type(screen.getByLabelText(/Tutar Gir/), '25');
  await press('Gönder');
  await settled();
  expect(await screen.findByText('Ekin Şahin (05554445566)')).toBeTruthy();
  await press('Onayla ve Gönder');
  await waitFor(() => expect(screen.getByText('Başarıyla Gönderildi')).toBeTruthy());
  expect(ekinsMoney(backend) - before).toBe(2500);
});

it('sends once, whatever is pressed meanwhile and afterwards', async () => {
  const { received } = await openConfirmation();
  const button = approve();
  await act(async () => {
    button.click();
    button.click();
  });
  await waitFor(() => expect(stack()).toBe('WalletIntraSummary WalletIntraResult'));
  await act(async () => navigationRef.goBack());
  await settled();
  expect(approve().getAttribute('aria-disabled')).toBe('true');
  await act(async () => approve().click());
  await settled();
  expect(received()).toBe(100);
});

it.each([
  ['has arrived', [{ path: TRANSFER, loseAnswer: true }], 'Başarıyla Gönderildi', 100],
  ['has not left', [{ path: TRANSFER, hangUp: true }], 'Tekrar Dene', 0],
])('without an answer finds out that the money %s', async (_, faults, shown, amount) => {
  const { backend, received } = await openConfirmation();
  for (const fault of faults) await turn(backend, 'fault', fault);
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText(shown)).toBeTruthy());
  expect(received()).toBe(amount);
});

it('offers no second try for money that leaves just after the connection has broken', async () => {
  const { backend, received } = await openConfirmation();
  const { handle } = backend;
  backend.handle = (request) => {
    if (request.path !== TRANSFER) return handle(request);
    setTimeout(() => void handle(request), 1000);
    return Promise.reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK));
  };
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Başarıyla Gönderildi')).toBeTruthy());
  expect(received()).toBe(100);
});

it('tells nobody else who holds the phone after a sign-out', async () => {
  const { backend, received } = await openConfirmation();
  const letGo = backend.faults.hold(TRANSFER);
  await act(async () => approve().click());
  await waitFor(() => expect(backend.sent.some(({ url }) => url === TRANSFER)).toBe(true));
  beginSession();
  await act(async () => queryClient.getMutationCache().clear());
  letGo();
  await waitFor(() => expect(received()).toBe(100));
  await settled();
  expect(stack()).toBe('WalletIntraSummary');
});

it('holds a transfer up no longer than two seconds for the balance, and sends none for who has left', async () => {
  const { backend, received } = await openConfirmation();
  const letGo = [backend.faults.hold(WALLETS), backend.faults.hold(WALLETS)];
  await act(async () => approve().click());
  await goTo('Settings');
  letGo[0]?.();
  await settled();
  await act(async () => navigationRef.goBack());
  expect(received()).toBe(0);

  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Başarıyla Gönderildi')).toBeTruthy(), {
    timeout: 4000,
  });
  expect(received()).toBe(100);
  letGo[1]?.();
});

it('says that it could not look the receiver up, not that there is none', async () => {
  await openScreen(
    'WalletIntraSummary',
    { values },
    {
      user: '1',
      prepare: ({ faults }) =>
        faults.add({ path: 'pay/api/v1/account/check-personal-wallet', status: 500 }),
    },
  );
  expect(screen.queryByText('Tamam')).toBeNull();
  await press('Tekrar Dene');
  expect(await screen.findByRole('button', { name: 'Onayla ve Gönder' })).toBeTruthy();
});

it('offers no second try while nobody knows what became of the money', async () => {
  const { backend } = await openConfirmation();
  await turn(backend, 'fault', { path: TRANSFER, loseAnswer: true });
  await turn(backend, 'fault', { path: WALLETS, hangUp: true });
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Cüzdana Git')).toBeTruthy());
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});

it('offers no second try after a time-out: the money may leave later', async () => {
  const { backend } = await openConfirmation();
  const { handle } = backend;
  const timeOut = new AxiosError('timeout exceeded', AxiosError.ECONNABORTED);
  backend.handle = (request) =>
    request.path === TRANSFER ? Promise.reject(timeOut) : handle(request);
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Cüzdana Git')).toBeTruthy());
  expect(screen.getByText('Beklenmeyen bir hata oluştu.')).toBeTruthy();
});

it.each([
  ['a stranger', 'Alican Kaya'],
  ['somebody without a number', 'Nil Aydın'],
])('sends nothing to %s', async (_, name) => {
  await openScreen('WalletIntraContact', undefined, { user: '1' });
  await userEvent.click(screen.getByText(name));
  await settled();
  expect(screen.queryByRole('button', { name: 'Gönder' })).toBeNull();
  await press('Tamam');
  await settled();
  expect(stack()).toBe('WalletIntraContact');
});

it('lets people without access to their contacts type a number', async () => {
  feed('contactPermission', 'denied');
  await openScreen('WalletIntraContact', undefined, { user: '1' });
  feed('contactPermission', undefined);
  expect(screen.getByText('Rehber Erişim İzni Verilmedi')).toBeTruthy();
  await press('Kapat');
  await press('Telefon Numarası Gir');
  await settled();
  await userEvent.type(screen.getByRole('textbox', { name: /Telefon Numarası/ }), '555444556');
  expect(screen.getByText('Geçersiz telefon numarası.')).toBeTruthy();
});
