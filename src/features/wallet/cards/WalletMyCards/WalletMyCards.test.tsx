import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { goTo } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const LIST = 'pay/api/v1/wallet/get-wallet-list';

const open = (
  isVeskopayCards: boolean,
  prepare?: NonNullable<Parameters<typeof openScreen>[2]>['prepare'],
) =>
  openScreen(
    'WalletMainTab',
    { screen: 'WalletMyCards', params: { isVeskopayCards } },
    { user: '1', prepare },
  );

it('shows bank cards without their numbers', async () => {
  await open(false);
  expect(screen.getByText('4111 **** **** **11')).toBeTruthy();
  await press(/4111/);
  await waitFor(() => expect(currentRouteName()).toBe('WalletCardDetails'));
});

it('lets nobody press a card before it is known whether virtual ones take its place', async () => {
  const { faults } = await openScreen('Settings', {}, { user: '1' });
  const letGo = faults.hold('pay/api/v1/core/app-settings');
  await goTo('WalletMainTab', { screen: 'WalletMyCards' });
  await screen.findByText('4111 **** **** **11');
  expect(screen.getByTestId('loading')).toBeTruthy();
  letGo();
  await screen.findByText('Veskopay Kartı Bulunamadı!');
  await waitFor(() => expect(screen.queryByTestId('loading')).toBeNull());
});

it.each([
  ['somebody known', 30, 200, 'WalletAddVeskopayCard'],
  ['somebody unknown', 10, 200, 'WalletKycForm'],
  ['somebody of whom nobody knows', 10, 500, 'WalletAddVeskopayCard'],
])('leads %s to a virtual card', async (_, level, status, page) => {
  await open(true, ({ faults, world }) => {
    Object.assign(world.wallets.open('1'), { level });
    if (status !== 200) faults.add({ path: LIST, status, times: 9 });
  });
  expect(screen.getByText('Veskopay Kartı Bulunamadı!')).toBeTruthy();
  await press('Sanal Kart Oluştur');
  if (page === 'WalletKycForm') await userEvent.click(await screen.findByText('Tamam'));
  await waitFor(() => expect(currentRouteName()).toBe(page));
});

it('sends nobody back to the identity form who has just filled it in', async () => {
  const { faults, world } = await open(true, (backend) => {
    Object.assign(backend.world.wallets.open('1'), { level: 10 });
  });
  const create = screen.getByRole('button', { name: 'Sanal Kart Oluştur' });
  await goTo('Settings', undefined);
  Object.assign(world.wallets.open('1'), { level: 20 });
  const letGo = faults.hold(LIST);
  await act(async () => navigationRef.goBack());
  // At once, before the answer that tells the new level.
  fireEvent.click(create);
  letGo();
  await waitFor(() => expect(currentRouteName()).toBe('WalletAddVeskopayCard'));
});

it('lets nobody make a second virtual card, and shows the one also when it can’t be read again', async () => {
  const CARDS = 'pay/api/v1/virtual-card/get-all';
  const { faults, sent } = await open(true, (backend) => {
    // Records may lack who the card belongs to.
    const card = {
      jsonConfig: { cardNo: '9' },
      mediaIdentifier: '5555 **44',
      mediaDetails: '12/30',
    };
    const body = { data: { results: [card] } };
    backend.faults.add({ path: CARDS, status: 200, body });
  });
  expect(screen.getByText('5555 **44')).toBeTruthy();
  faults.add({ path: CARDS, status: 500 });
  const looks = () => sent.filter(({ url }) => url.startsWith(CARDS)).length;
  const before = looks();
  await goTo('Settings', undefined);
  act(() => navigationRef.goBack());
  await waitFor(() => expect(looks()).toBeGreaterThan(before));
  await settled();
  expect(screen.getByText('5555 **44')).toBeTruthy();
  expect(screen.queryByText('Sanal Kart Oluştur')).toBeNull();
});
