import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { navigationRef } from '#/services/navigation/navigationRef';

import { openScreen } from '../../../../../test/openScreen';

it('leads from a campaign’s card over its page to what it is about', async () => {
  await openScreen('WalletMainTab', { screen: 'WalletCampaigns' }, { user: '1' });
  const title = "Cüzdan'a Yükle %5 Kazan!";
  await userEvent.click(screen.getByRole('button', { name: title }));
  expect(await screen.findByText(/^150 TL ve üzeri her yüklemende/)).toBeTruthy();
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ title, data: { id: '2' } });
  await userEvent.click(screen.getByRole('button', { name: 'Kampanyaya Katıl' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('WalletTopUp');
});
