import { act, fireEvent, screen } from '@testing-library/react';

import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Loading } from '#/ui/Loading/Loading';
import { connectBackend } from '#test/connect';
import { openNavigator, screensLoaded, stack } from '#test/openNavigator';
import { press } from '#test/press';

beforeEach(() => {
  connectBackend();
  fullStoryEnabled.write(true);
});

async function pressBackKey() {
  fireEvent.keyUp(document.body, { key: 'Escape' });
  await screensLoaded();
}

const reportedPages = () =>
  recorded('sessionRecording', 'event')
    .filter(({ values }) => values[0] === 'go_back_button_click')
    .map(({ values }) => values[1]);

it.each([
  ['Split MainTab', 'Split', 'Home'],
  ['MainTab', 'Split', 'Home'],
  ['Split Profile Basket', 'Split Profile', 'Basket'],
  ['Basket', 'Split', 'Basket'],
  ['WalletMainTab', 'Split', 'WalletHome'],
  ['Split Signup', 'Split', 'Signup'],
  ['WalletOnboarding', 'Split', 'WalletOnboarding'],
])('leads from %s to %s', async (before, after, page) => {
  await openNavigator({ routes: before.split(' ').map((name) => ({ name })) });
  act(() => {
    currentMerchant.write('Pickup');
    Loading.show();
  });
  await pressBackKey();

  expect(stack()).toBe(after);
  expect(screen.queryByTestId('loading')).toBeNull();
  expect(reportedPages()).toEqual([{ page, usage_type: 'Pikaro', login_status: 'Logout' }]);
});

it('leaves the app from the start route', async () => {
  await openNavigator();
  await pressBackKey();
  expect(stack()).toBe('Split');
  expect(recorded('phone', 'leaveApp')).toHaveLength(1);
});

it('returns from another tab to the first one', async () => {
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'MainTab' }] });
  act(() => navigationRef.navigate('MainTab', { screen: 'Orders' }));
  await screensLoaded();
  await pressBackKey();
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  await pressBackKey();
  expect(stack()).toBe('Split');
});

it('closes an open sheet and does nothing else', async () => {
  await openNavigator({ routes: [{ name: 'Split' }, { name: 'Basket' }] });
  jest.spyOn(CustomBottomSheet, 'getState').mockReturnValueOnce(true);
  const hide = jest.spyOn(CustomBottomSheet, 'hide');
  await pressBackKey();
  expect(hide).toHaveBeenCalledTimes(1);
  expect(stack()).toBe('Split Basket');
  expect(reportedPages()).toEqual([]);

  await pressBackKey();
  expect(stack()).toBe('Split');
});

it("runs a screen's own way back from its icon and from the key", async () => {
  const onBackPress = jest.fn();
  await openNavigator({
    routes: [{ name: 'Split' }, { name: 'Signup', params: { title: 'Kod', onBackPress } }],
  });
  expect(screen.getByText('Kod')).toBeTruthy();
  await press('Geri');
  await pressBackKey();
  expect(onBackPress).toHaveBeenCalledTimes(2);
  expect(stack()).toBe('Split Signup');
});
