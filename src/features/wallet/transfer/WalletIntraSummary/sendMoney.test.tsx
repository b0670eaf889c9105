import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { feed } from '#/platform/feed';
import { navigationRef, openAbove } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { userAccount } from '#backend/wallet/ledger';
import { loadFromCard } from '#backend/wallet/topUpCalls';
import type { ConnectedBackend } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const TRANSFER = 'pay/api/v1/wallet/personal-to-personal-transfer';
const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
const values = { amount: 100, phoneNumber: '5554445566' };

const ekinsMoney = ({ world }: ConnectedBackend) =>
  world.ledger.balance('Wallet', userAccount('2'));
const openConfirmation = async () => {
  const backend = await openScreen('WalletIntraSummary', { values }, { user: '1' });
  const before = ekinsMoney(backend);
  return { backend, received: () => (ekinsMoney(backend) - before) / 100 };
};
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const approve = () => screen.getByRole('button', { name: 'Onayla ve Gönder' });

afterEach(() => jest.restoreAllMocks());

it('sends money to a contact', async () => {
  const backend = await openScreen('Settings', undefined, { user: '1' });
  await goTo('WalletIntraContact');
  await settled();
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
  // Nobody comes back to the filled form.
  expect(stack()).toBe('Settings WalletIntraResult');
});

it('sends once, whatever is pressed meanwhile and afterwards', async () => {
  const { received } = await openConfirmation();
  const button = approve();
  await act(async () => {
    button.click();
    button.click();
  });
  await waitFor(() => expect(stack()).toBe('WalletIntraResult'));
  await settled();
  expect(received()).toBe(100);
});

it('takes an answer that says nothing for no success', async () => {
  const { backend, received } = await openConfirmation();
  backend.faults.add({ path: TRANSFER, status: 200, body: {} });
  jest.useFakeTimers();
  await act(async () => approve().click());
  await pass(40_000);
  jest.useRealTimers();
  expect(screen.getByText('Tekrar Dene')).toBeTruthy();
  expect(received()).toBe(0);
});

it('believes the history where the service has sent the money, and names a reason why not', async () => {
  const { backend, received } = await openConfirmation();
  const { handle } = backend;
  const body = JSON.stringify({ data: { message: 'Limitin yetersiz.' } });
  backend.handle = async (request) => {
    const answer = await handle(request);
    return answer && request.path === TRANSFER ? { ...answer, status: 500, body } : answer;
  };
  await act(async () => approve().click());
  expect(await screen.findByText('Başarıyla Gönderildi')).toBeTruthy();
  expect(received()).toBe(100);
});

it.each([
  ['has left after four seconds', { doneLater: 4000 }, 'Başarıyla Gönderildi', 100],
  ['has not left', { hangUp: true }, 'Tekrar Dene', 0],
])('offers no second try until it is certain that the money %s', async (_, fault, shown, sum) => {
  const { backend, received } = await openConfirmation();
  backend.faults.add({ path: TRANSFER, ...fault });
  jest.useFakeTimers();
  await act(async () => approve().click());
  // The same amount comes in meanwhile, so that the balance tells nothing.
  loadFromCard(backend.world, backend.world.wallets.open('1'), 10_000, 'automatic');
  await pass(3000);
  expect(screen.getByText('İşlemin Sonucu Henüz Bilinmiyor')).toBeTruthy();
  expect(stack()).toBe('WalletResult');
  await pass(32_000);
  jest.useRealTimers();
  expect(screen.getByText(shown)).toBeTruthy();
  expect(stack()).toBe('WalletIntraResult');
  expect(received()).toBe(sum);
});

it('finds money that has left in the last moment of a year', async () => {
  const { backend, received } = await openConfirmation();
  const letGo = backend.faults.hold(TRANSFER, { loseAnswer: true });
  jest.useFakeTimers({ now: new Date('2027-12-31T23:59:59+03:00') });
  await act(async () => approve().click());
  await pass(0);
  backend.faults.add({ path: HISTORY, hangUp: true });
  letGo();
  await pass(40_000);
  jest.useRealTimers();
  expect(received()).toBe(100);
  expect(screen.getByText('Başarıyla Gönderildi')).toBeTruthy();
});

it('takes no equal transfer of before for one that was lost, when the phone is slow and the history was silent', async () => {
  const { backend } = await openConfirmation();
  backend.world.ledger.book('a minute ago', {
    money: 'Wallet',
    from: userAccount('1'),
    to: userAccount('2'),
    amount: 10_000,
    type: 'P2PSendMoneytoWallet',
    title: 'Ekin Şahin',
    at: Date.now() + 4 * 60_000,
  });
  backend.faults.add({ path: HISTORY, hangUp: true });
  backend.faults.add({ path: TRANSFER, hangUp: true });
  jest.useFakeTimers();
  await act(async () => approve().click());
  await pass(40_000);
  jest.useRealTimers();
  expect(screen.getByText('İşlemin Sonucu Henüz Bilinmiyor')).toBeTruthy();
  expect(stack()).toBe('WalletResult');

  // Nobody has read what became of it: the same isn't sent again without a question, also where a link asks for it.
  await goTo('WalletMoneyDemand', { phoneNumber: '+905554445566', amount: '100' });
  await press('Onayla');
  const again = await screen.findByRole('button', { name: 'Yeniden Gönder' });
  await act(async () => {
    again.click();
    again.click();
  });
  expect(await screen.findByText('Para Başarıyla Gönderildi!')).toBeTruthy();
  expect(backend.sent.filter(({ url }) => url === TRANSFER)).toHaveLength(2);
});

it.each([
  ['is slow', {}, 100],
  ['gets lost', { loseAnswer: true }, 50],
])(
  'names the first of two transfers, whose answer %s, to whoever confirms the second',
  async (_, fault, amount) => {
    const { backend, received } = await openConfirmation();
    const letGo = backend.faults.hold(TRANSFER, fault);
    await act(async () => approve().click());
    await waitFor(() => expect(backend.sent.some(({ url }) => url === TRANSFER)).toBe(true));
    await act(async () => {
      openAbove('WalletIntraSummary', { values: { ...values, amount } });
    });
    await waitFor(() => expect(approve().getAttribute('aria-disabled')).not.toBe('true'));
    // Two taps within a second would be one press.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5000);
    await act(async () => approve().click());
    expect(await screen.findByText(/^Önceki işlemin henüz/)).toBeTruthy();
    letGo();
    expect(await screen.findByText('Başarıyla Gönderildi')).toBeTruthy();
    expect(screen.getByText('100,00 TL')).toBeTruthy();
    expect(received()).toBe(100);
    // The way back doesn't lead to the second one, either.
    expect(stack()).toBe('WalletIntraResult');
  },
);

it.each([
  ['is refused', { status: 400, body: { error: { code: '311' } } }],
  ['gets lost', { hangUp: true }],
])(
  'asks before a third transfer of as much where the first may have arrived and the second %s',
  async (_, fault) => {
    const { backend, received } = await openConfirmation();
    const { faults } = backend;
    const pressInSilence = async (button: HTMLElement) => {
      faults.add({ path: HISTORY, hangUp: true, times: Infinity });
      jest.useFakeTimers();
      await act(async () => button.click());
      await pass(40_000);
      jest.useRealTimers();
      faults.clear();
    };
    const sendAgain = async () => {
      await goTo('WalletIntraSummary', { values });
      await settled();
      await act(async () => approve().click());
      return screen.findByRole('button', { name: 'Yeniden Gönder' });
    };
    faults.add({ path: TRANSFER, loseAnswer: true });
    await pressInSilence(approve());
    const again = await sendAgain();
    faults.add({ path: TRANSFER, ...fault });
    await pressInSilence(again);

    // By then the service can't be at either of them any more.
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 60_000);
    expect(await sendAgain()).toBeTruthy();
    expect(received()).toBe(100);
  },
);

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

it('holds a transfer up no longer than two seconds for the history, and sends none for who has left', async () => {
  const { backend, received } = await openConfirmation();
  const letGo = [backend.faults.hold(HISTORY), backend.faults.hold(HISTORY)];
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
