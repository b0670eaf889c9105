import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

const asked = { phoneNumber: '+905554445566', amount: '50' };

it.each([
  ['WalletTopUp', {}, 'Tutar Gir'],
  ['WalletRequestMoney', {}, 'Tutar Gir'],
  ['WalletMoneyDemand', asked, 'Onayla'],
] as const)(
  'offers a wallet to whoever comes to %s without one, and then goes on',
  async (page, parameters, field) => {
    await openScreen(page, parameters, { user: '3' });
    await userEvent.click(screen.getByRole('button', { name: 'Cüzdanı Aktive Et' }));
    expect(await screen.findByLabelText(field)).toBeTruthy();
    expect(screen.queryByText('Tekrar Dene')).toBeNull();
  },
);
