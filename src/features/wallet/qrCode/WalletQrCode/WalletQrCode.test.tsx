import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { recorded } from '#/platform/recorder';
import { navigationRef } from '#/services/navigation/navigationRef';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { goTo } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { comeBackAfter } from '#test/phone';
import { press } from '#test/press';
import { settled } from '#test/render';

const codes = () =>
  screen.queryAllByTestId('qr-image').map((code) => code.getAttribute('aria-label'));
const restart = () => screen.getAllByRole('button', { name: 'Tekrar QR Üret' }).at(-1)!;
const isDisabled = (button: HTMLElement) => button.getAttribute('aria-disabled') === 'true';
const failure = { path: 'mv/merchant/api/v1/qr/generate-qr', status: 500, times: 1 };

afterEach(() => jest.restoreAllMocks());

it('shows a code for as long as it counts, and never a dead one as fresh', async () => {
  const backend = await openScreen('WalletQrCode', undefined, { user: '1' });
  const { lifetime } = backend.world.qrCodes;
  await waitFor(() => expect(codes()).toHaveLength(1));
  const [first] = codes();
  expect(first).toMatch(/^morvanta-qr:\d{6}$/);
  expect(isDisabled(restart())).toBe(true);
  const { endTime } = JSON.parse(String(getItemFromStorage(StorageKeyEnum.QrCampaignTimer)));
  expect(Math.ceil((endTime - Date.now()) / lifetime)).toBe(1);

  await press(/^#/);
  expect(recorded('phone', 'copyToClipboard').at(-1)?.values).toEqual([`#${first?.split(':')[1]}`]);

  const now = Date.now;
  act(() =>
    comeBackAfter(() => jest.spyOn(Date, 'now').mockImplementation(() => now() + lifetime)),
  );
  await waitFor(() => expect(isDisabled(restart())).toBe(false));
  await turn(backend, 'fault', failure);
  await userEvent.click(restart());
  await waitFor(() => expect(isDisabled(restart())).toBe(false));
  expect(codes()).toEqual([first]);
  await userEvent.click(restart());
  await waitFor(() => expect(codes()).not.toEqual([first]));
  expect(isDisabled(restart())).toBe(true);
});

it('offers another try when no code came', async () => {
  await openScreen('WalletQrCode', undefined, {
    user: '1',
    prepare: (backend) => void turn(backend, 'fault', failure),
  });
  expect(codes()).toEqual([]);
  await userEvent.click(restart());
  await waitFor(() => expect(codes()).toHaveLength(1));
});

it('offers a new code to whoever comes back after the till has taken the old one', async () => {
  await openScreen('WalletQrCode', undefined, { user: '1' });
  expect(isDisabled(restart())).toBe(true);
  await goTo('WalletQrOrderComplete', { amount: '10' });
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(isDisabled(restart())).toBe(false));
});

it('shows no code as good that the till has taken, also where no other is to be had', async () => {
  const backend = await openScreen('Settings', undefined, { user: '1' });
  await goTo('WalletQrCode', {});
  await settled();
  await goTo('WalletQrOrderComplete', { amount: '10' });
  await act(async () => navigationRef.goBack());
  await act(async () => navigationRef.goBack());
  await turn(backend, 'fault', failure);
  await goTo('WalletQrCode', {});
  await settled();
  expect(isDisabled(restart())).toBe(false);
});

it('is a tab of the wallet, too', async () => {
  await openScreen('WalletMainTab', { screen: 'WalletPayWithQr' }, { user: '2' });
  await waitFor(() => expect(codes()).toHaveLength(1));
});

it('opens a smart box by the order alone', async () => {
  const backend = await openScreen(
    'WalletQrCode',
    { isSmartBox: true, orderId: '810001' },
    { user: '1' },
  );
  expect(codes()).toEqual(['810001']);
  expect(backend.sent.filter(({ url }) => url.includes('generate-qr'))).toEqual([]);
});

it.each([
  [true, false],
  ['false', false],
  ['true', true],
])('opened with the scanner as %p, scans: %p', async (isQrCodeScanner, isScanner) => {
  await openScreen('WalletQrCode', { isQrCodeScanner }, { user: '1' });
  expect(screen.queryByTestId('camera') !== null).toBe(isScanner);
});

it('offers the scanner as soon as the settings are known, although they could not be had at first', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  await openScreen('WalletQrCode', undefined, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path: 'pay/api/v1/core/app-settings', status: 500 }),
  });
  expect(screen.queryByText('QR Okut')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('QR Okut')).toBeTruthy();
});
