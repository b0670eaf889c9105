import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { feed } from '#/platform/feed';
import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { userAccount } from '#backend/wallet/ledger';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';
const ekinsMoney = ({ world }: ConnectedBackend) =>
  world.ledger.balance('Wallet', userAccount('2'));
const transfers = ({ sent }: ConnectedBackend) => sent.filter(({ url }) => url === TRANSFER);
const approve = () => screen.getByRole('button', { name: 'Onayla' });
const open = (amount: string, prepare?: (backend: ConnectedBackend) => void) =>
  openScreen('WalletMoneyDemand', { phoneNumber: '+905554445566', amount }, { user: '1', prepare });

it('asks for money by a link', async () => {
  await openScreen('WalletRequestMoney', undefined, { user: '1' });
  await userEvent.type(screen.getByRole('textbox', { name: /Tutar Gir/ }), '150');
  await press('Devam Et');
  await settled();
  await press('Onayla');
  await settled();
  expect(recorded('phone', 'shareText').at(-1)?.values).toEqual([
    expect.stringMatching(/wallet-money-demand\/\+90\d{10}\/150$/),
  ]);
  expect(stack()).toMatch(/^WalletMainTab|^WalletHome/);
});

it('pays what a link asks for, once, up to all that people have', async () => {
  const backend = await open('1250');
  const before = ekinsMoney(backend);
  const button = approve();
  await act(async () => {
    button.click();
    button.click();
  });
  await waitFor(() => expect(stack()).toBe('WalletResult'));
  expect(screen.getByText('Para Başarıyla Gönderildi!')).toBeTruthy();
  expect(ekinsMoney(backend) - before).toBe(125_000);
  expect(transfers(backend).map(({ body }) => body)).toEqual([
    expect.objectContaining({ amount: '1250' }),
  ]);
});

it.each(['-50', '100abc', '0', '1e3', '0.001', '10.005', '1250.01', ''])(
  'moves nothing for the amount "%s"',
  async (amount) => {
    const backend = await open(amount);
    expect(approve().getAttribute('aria-disabled')).toBe('true');
    await act(async () => approve().click());
    await settled();
    expect(transfers(backend)).toEqual([]);
  },
);

it('leaves it to the service whether a balance is enough that could not be read', async () => {
  await open('50', ({ faults }) =>
    faults.add({ path: 'pay/api/v1/wallet/get-wallet-list', status: 500 }),
  );
  expect(screen.getByText('-')).toBeTruthy();
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Para Başarıyla Gönderildi!')).toBeTruthy());
});

it('sends nothing for people who are not verified', async () => {
  // More than they have: another balance would not help.
  const backend = await open('5000', ({ world }) =>
    Object.assign(world.wallets.open('1'), { level: 20 }),
  );
  await act(async () => approve().click());
  await waitFor(() => expect(screen.getByText('Hesabını ve Bakiyeni Kontrol Et!')).toBeTruthy());
  expect(transfers(backend)).toEqual([]);
});

it('keeps a second request that comes while the first is paid', async () => {
  const backend = await open('50');
  const letGo = backend.faults.hold(TRANSFER);
  await act(async () => approve().click());
  await waitFor(() => expect(transfers(backend)).toHaveLength(1));
  await goTo('WalletMoneyDemand', { phoneNumber: '+905554445566', amount: '70' });
  letGo();
  await waitFor(() => expect(stack()).toBe('WalletMoneyDemand WalletResult'));
  expect(screen.getByText('50,00 TL')).toBeTruthy();
  await act(async () => navigationRef.goBack());
  await settled();
  await act(async () => approve().click());
  expect(await screen.findByText('Para Başarıyla Gönderildi!')).toBeTruthy();
  expect(screen.getByText('70,00 TL')).toBeTruthy();
});

it('asks guests to sign in, and leads them back to the request', async () => {
  await openScreen('WalletMoneyDemand', { phoneNumber: '+905554445566', amount: '50' });
  expect(stack()).toBe('Signup');
  feed('googleAccount', 'google-deniz');
  await press('Google ile Giriş Yap');
  await waitFor(() => expect(stack()).toBe('Split WalletMoneyDemand'));
  await waitFor(() => expect(approve().getAttribute('aria-disabled')).not.toBe('true'));
});

it('leaves a link of somebody without a wallet, once', async () => {
  await openScreen('WalletRequestMoney', undefined, { user: '1' });
  await act(async () => {
    navigationRef.navigate('WalletTransactionApproval', { amount: 1 });
    navigationRef.navigate('WalletMoneyDemand', { phoneNumber: '+905550000099', amount: '50' });
  });
  await waitFor(() => expect(screen.getByText('Cüzdan Bulunamadı!')).toBeTruthy());
  await settled();
  expect(stack()).toBe('WalletRequestMoney WalletTransactionApproval');
});
