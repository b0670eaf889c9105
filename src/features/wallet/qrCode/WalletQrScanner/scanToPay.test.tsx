import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { navigateByDeeplink } from '#/app/navigation/navigateByDeeplink';
import { feed } from '#/platform/feed';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { setItemToStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { userAccount } from '#backend/wallet/ledger';
import { askBackend } from '#test/askBackend';
import { walletMoves } from '#test/books';
import { type ConnectedBackend, signInAs } from '#test/connect';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const PAY = 'pay/api/v1/payment/pay-by-tr-qr';
const HISTORY = 'pay/api/v1/wallet/summary-record-by-filter';
const hold = (code: string) =>
  act(async () => void window.dispatchEvent(new CustomEvent('codeInView', { detail: code })));
/** As people open it: a link's scanner would wait for a press before it pays. */
const chooseScanner = async () => {
  fireEvent.click((await screen.findAllByText('QR Okut')).at(-1)!);
  await settled();
};
const open = async (prepare?: NonNullable<Parameters<typeof openScreen>[2]>['prepare']) => {
  const backend = await openScreen('WalletQrCode', {}, { user: '1', prepare });
  await chooseScanner();
  return backend;
};
const openAgain = async () => {
  await goTo('WalletQrCode', {});
  await settled();
  await chooseScanner();
};
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const payments = (backend: Awaited<ReturnType<typeof open>>) =>
  backend.sent.filter(({ url }) => url === PAY);
const result = () => waitFor(() => expect(stack()).toMatch(/WalletQrCode WalletResult$/));

it('pays a code once, however often the camera reports it', async () => {
  const backend = await open();
  await act(async () => {
    for (let report = 0; report < 3; report += 1) {
      window.dispatchEvent(new CustomEvent('codeInView', { detail: 'till:one:40' }));
    }
  });
  await result();
  expect(screen.getByText('İşlem Gerçekleşti!')).toBeTruthy();
  expect(payments(backend).map(({ body }) => body)).toEqual([
    expect.objectContaining({ qrCode: 'till:one:40' }),
  ]);

  await act(async () => navigationRef.goBack());
  await settled();
  await hold('till:one:40');
  await settled();
  expect(payments(backend)).toHaveLength(1);
  await hold('till:two:40');
  await result();
  expect(payments(backend)).toHaveLength(2);

  await press(/^Veskopay Cüzdan/);
  await openAgain();
  await hold('till:two:40');
  await settled();
  expect(payments(backend)).toHaveLength(2);
});

it('pays nothing for people who have left before it was sent, and a refused code only when they ask', async () => {
  const backend = await open();
  const letGo = backend.faults.hold(HISTORY);
  await hold('till:left:40');
  await goTo('Settings');
  letGo();
  await settled();
  expect(payments(backend)).toEqual([]);

  await act(async () => navigationRef.goBack());
  await hold('refuse:999');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('WalletResult'));
  await act(async () => navigationRef.goBack());
  await hold('refuse:999');
  await settled();
  expect(payments(backend)).toHaveLength(1);
});

it.each([
  ['refuse:310', 'Yetersiz Cüzdan Harcama Limiti!', 'Hesabını Yükselt', 'WalletVerificationSteps'],
  ['refuse:311', 'Yetersiz Bakiye!', "Veskopay Cüzdan'a Git", 'WalletHome'],
  ['refuse:999', 'İşlem Gerçekleşmedi!', 'Tekrar Dene', 'WalletPayWithQr'],
])('leads on from %s', async (code, title, button, route) => {
  await open();
  await hold(code);
  await result();
  expect(screen.getAllByText(title).length).toBeGreaterThan(0);
  expect(screen.getByText('Ödeme onaylanmadı.')).toBeTruthy();
  await press(button);
  await settled();
  expect(navigationRef.getCurrentRoute()?.name).toBe(route);
});

describe('in the wallet’s tab, a code that was not paid waits for a press, and can be paid, after it', () => {
  const goBack = () => act(async () => navigationRef.goBack());

  it.each<[string, (backend: ConnectedBackend, code: string) => Promise<unknown>, string]>([
    [
      'was refused until people raise their account',
      async ({ faults }, code) => {
        faults.add({ path: PAY, status: 400, body: { data: { code: '310' } } });
        await hold(code);
        await press('Hesabını Yükselt');
        await goBack();
      },
      'WalletMainTab WalletResult',
    ],
    [
      'was found unpaid',
      async ({ faults }, code) => {
        faults.add({ path: PAY, hangUp: true });
        jest.useFakeTimers();
        await hold(code);
        await pass(5000);
        // Whoever comes back meanwhile finds the camera, and hears why it doesn't pay.
        await goBack();
        await pass(100);
        await hold(code);
        await press('QR ile Öde');
        await pass(100);
        expect(screen.getByText(/^Önceki işlemin henüz/)).toBeTruthy();
        await pass(40_000);
        jest.useRealTimers();
      },
      'WalletMainTab WalletResult',
    ],
  ])('%s', async (what, fail, pages) => {
    const code = `till:${what.replace(/\W/g, '-')}:40`;
    const backend = await openScreen('WalletMainTab', { screen: 'WalletPayWithQr' }, { user: '1' });
    const moved = walletMoves(backend);
    await chooseScanner();
    await fail(backend, code);
    expect(stack()).toBe(pages);
    await goBack();
    await settled();
    await hold(code);
    await settled();
    expect(moved()).toEqual([]);
    await press('QR ile Öde');
    expect(await screen.findByText('İşlem Gerçekleşti!')).toBeTruthy();
    expect(moved()).toEqual([-40]);
  });

  it('was turned away because of another payment', async () => {
    const backend = await openScreen('WalletMainTab', { screen: 'WalletPayWithQr' }, { user: '1' });
    const moved = walletMoves(backend);
    await chooseScanner();
    await openAgain();
    const letGo = backend.faults.hold(PAY);
    await hold('till:slow:30');
    await waitFor(() => expect(payments(backend)).toHaveLength(1));
    await goBack();
    await screen.findByTestId('camera');
    await hold('till:turned-away:40');
    expect(await screen.findByText(/^Önceki işlemin henüz/)).toBeTruthy();
    letGo();
    expect(await screen.findByText('İşlem Gerçekleşti!')).toBeTruthy();
    await goBack();
    await settled();
    await hold('till:turned-away:40');
    await press('QR ile Öde');
    await waitFor(() => expect(moved()).toEqual([-30, -40]));
  });
});

it('takes no order that was placed late for a payment at the till', async () => {
  const backend = await open();
  const moved = walletMoves(backend);
  await turn(backend, 'basket', { userId: '1', channel: 'Delivery' });
  backend.faults.add({ path: PAY, hangUp: true });
  jest.useFakeTimers();
  await hold('till:next-to-an-order:40');
  const order = { addressId: '101', salesChannelId: '10', paymentTypeIdList: ['2'] };
  const url = 'mv/merchant/api/v1/orders/add-order';
  expect(await askBackend(backend, '1', 'POST', url, { order })).toMatchObject({ status: 200 });
  await pass(40_000);
  jest.useRealTimers();
  expect(moved()).toHaveLength(1);
  expect(screen.queryByText('İşlem Gerçekleşti!')).toBeNull();
  expect(screen.getByText('Tekrar Dene')).toBeTruthy();
});

it('finds a payment whose answer got lost also where the orders take their time', async () => {
  const backend = await open();
  backend.faults.add({ path: PAY, loseAnswer: true });
  backend.faults.add({ path: 'mv/merchant/api/v1/orders', delay: 2500, times: 100 });
  jest.useFakeTimers();
  await hold('till:slow-orders:40');
  await pass(3000);
  jest.useRealTimers();
  expect(screen.getByText('İşlem Gerçekleşti!')).toBeTruthy();
});

it('claims nothing of a code until it is certain that it was not paid', async () => {
  const backend = await open();
  backend.faults.add({ path: PAY, hangUp: true });
  jest.useFakeTimers();
  await hold('till:lost-request:40');
  await pass(3000);
  expect(screen.getByText('İşlemin Sonucu Henüz Bilinmiyor')).toBeTruthy();
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
  await pass(32_000);
  jest.useRealTimers();
  expect(screen.getByText('Tekrar Dene')).toBeTruthy();
  expect(stack()).toBe('WalletResult');
});

it('finds out later what has become of a code, instead of paying it again', async () => {
  const backend = await open();
  jest.useFakeTimers();
  await turn(backend, 'fault', { path: PAY, loseAnswer: true });
  backend.faults.add({ path: HISTORY, hangUp: true, times: 100 });
  await hold('till:in-doubt:40');
  await pass(40_000);
  expect(screen.getByText('İşlemin Sonucu Henüz Bilinmiyor')).toBeTruthy();
  jest.useRealTimers();
  backend.faults.clear();
  await openAgain();
  await hold('till:in-doubt:40');
  await waitFor(() => expect(screen.getByText('İşlem Gerçekleşti!')).toBeTruthy());
  expect(payments(backend)).toHaveLength(1);
});

it('pays the code that somebody else has tried on this phone, whatever else its payer has paid', async () => {
  const backend = await open();
  jest.useFakeTimers();
  const letGo = backend.faults.hold(PAY, { hangUp: true });
  await hold('till:shared:40');
  await pass(0);
  backend.faults.add({ path: HISTORY, hangUp: true, times: 100 });
  letGo();
  await pass(40_000);
  jest.useRealTimers();
  backend.faults.clear();

  await turn(backend, 'transaction', { userId: '2', amount: -12.5 });
  act(() => beginSession({ keepsPages: true }));
  signInAs(backend, '2');
  setItemToStorage(StorageKeyEnum.UserId, '2');
  await act(() => queryClient.resetQueries());
  await openAgain();
  await hold('till:shared:40');
  await waitFor(() => expect(screen.getByText('İşlem Gerçekleşti!')).toBeTruthy());
  expect(payments(backend)).toHaveLength(2);
});

it('pays a code after all that was first scanned without a connection, also on a phone with a slow clock', async () => {
  const MINUTE = 60_000;
  const backend = await open(({ world }) => {
    world.ledger.book('a minute ago', {
      money: 'Wallet',
      from: userAccount('1'),
      to: 'till',
      amount: 4000,
      type: 'P2BPayment',
      title: 'Tombul Burger',
      at: Date.now() + 4 * MINUTE,
    });
  });
  const { handle } = backend;
  backend.handle = async (request) => {
    const answer = await handle(request);
    const date = new Date(Date.now() + 5 * MINUTE).toUTCString();
    return answer && { ...answer, headers: { ...answer.headers, date } };
  };
  await act(() => queryClient.refetchQueries());
  jest.useFakeTimers();
  backend.faults.add({ path: 'pay/', hangUp: true, times: 100 });
  await hold('till:in-the-basement:40');
  await pass(40_000);
  jest.useRealTimers();
  backend.faults.clear();
  await openAgain();
  await hold('till:in-the-basement:40');
  await waitFor(() => expect(screen.getByText('İşlem Gerçekleşti!')).toBeTruthy());
  expect(payments(backend)).toHaveLength(2);
});

it('pays nothing that a link’s scanner has in view until people press', async () => {
  const backend = await openScreen('WalletMainTab', { screen: 'WalletPayWithQr' }, { user: '1' });
  const location = { latitude: 39.9, longitude: 32.8 };
  for (const link of ['wallet-main-tab/wallet-pay-with-qr', 'wallet-with-qr/Delivery/true']) {
    for (let time = 0; time < 2; time += 1) {
      const deeplinkUrl = `morvanta://${link}`;
      await act(() => navigateByDeeplink({ deeplinkUrl, location, isLoggedIn: true }));
      await settled();
      await hold('till:sticker:999.90');
      await settled();
      expect(payments(backend)).toEqual([]);
      if (time === 1) continue;
      // The next link finds the page as people have left it.
      for (const side of ['QR Üret', 'QR Okut']) {
        fireEvent.click(screen.getAllByText(side).at(-1)!);
        await settled();
      }
    }
  }
  await press('QR ile Öde');
  await result();
  expect(payments(backend)).toHaveLength(1);
});

const atFirstLevel = ({ world }: ConnectedBackend) =>
  void Object.assign(world.wallets.open('1'), { level: 10 });

it('asks people at the first level to verify themselves, and leads the others to the code', async () => {
  const backend = await open(atFirstLevel);
  await hold('till:behind-the-question:40');
  await press('Vazgeç');
  expect(payments(backend)).toEqual([]);
  expect(await screen.findByTestId('qr-image')).toBeTruthy();
});

it('leaves a payment and its result uncovered, whoever has paid', async () => {
  const backend = await open();
  atFirstLevel(backend);
  await hold('till:first-level:40');
  await result();
  await settled();
  expect(screen.queryByText('Hesabını Doğrula!')).toBeNull();
});

it('keeps the camera from people who may not use it', async () => {
  feed('cameraPermission', 'denied');
  await open();
  feed('cameraPermission', undefined);
  expect(screen.getByText('Kamera Erişimin Kapalı')).toBeTruthy();
  expect(screen.queryByTestId('camera')).toBeNull();
});
