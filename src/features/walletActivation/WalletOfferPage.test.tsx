import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '../../../test/openScreen';

it('offers a wallet to whoever comes to load one without having it, and then goes on', async () => {
  await openScreen('WalletTopUp', {}, { user: '3' });
  await userEvent.click(screen.getByRole('button', { name: 'Cüzdanı Aktive Et' }));
  expect(await screen.findByRole('radio', { name: '250 TL' })).toBeTruthy();
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});
