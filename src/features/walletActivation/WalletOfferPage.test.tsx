import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

it.each(['WalletTopUp', 'WalletRequestMoney'] as const)(
  'offers a wallet to whoever comes to %s without one, and then goes on',
  async (page) => {
    await openScreen(page, {}, { user: '3' });
    await userEvent.click(screen.getByRole('button', { name: 'Cüzdanı Aktive Et' }));
    expect(await screen.findByLabelText('Tutar Gir')).toBeTruthy();
    expect(screen.queryByText('Tekrar Dene')).toBeNull();
  },
);
