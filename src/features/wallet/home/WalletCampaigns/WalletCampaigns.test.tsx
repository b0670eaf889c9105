import { screen, waitFor } from '@testing-library/react';

import { navigationRef } from '#/services/navigation/navigationRef';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';

it.each([/^Ana Sayfa/, /^QR ile Öde/])('asks guests to sign in behind the tab %s', async (tab) => {
  await openScreen('WalletMainTab', { screen: 'WalletCampaigns' });
  await press(tab, 'menuitem');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Signup'));
});

it.each([
  ['users', '1', 'WalletTopUp'],
  ['guests', undefined, 'Signup'],
])('leads %s from a campaign’s card over its page to what it is about', async (_, user, route) => {
  await openScreen('WalletMainTab', { screen: 'WalletCampaigns' }, { user });
  const title = "Cüzdan'a Yükle %5 Kazan!";
  await press(title);
  expect(await screen.findByText(/^150 TL ve üzeri her yüklemende/)).toBeTruthy();
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ title, data: { id: '2' } });
  await press('Kampanyaya Katıl');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(route));
});
