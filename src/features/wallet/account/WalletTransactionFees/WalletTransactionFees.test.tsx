import { fireEvent, screen } from '@testing-library/react';

import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const LIMITS = 'pay/api/v1/wallet/get-wallet-limit-info';
const showLimits = async () => {
  fireEvent.click(screen.getByText('Hesap Limitleri'));
  await settled();
};

it('shows what is free, then what is left of each limit, and explains it', async () => {
  await openScreen('WalletTransactionFees', undefined, { user: '1' });
  expect(screen.getAllByText('Ücretsiz')).toHaveLength(4);
  await showLimits();
  expect(screen.getAllByText('20000,00 TL/Ay')).toHaveLength(4);
  await press(/^Para Çıkışı/);
  expect(await screen.findByText(/gönderebileceğin maksimum tutar/)).toBeTruthy();
});

it('has a dash for what it does not know', async () => {
  await openScreen('WalletTransactionFees', undefined, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path: LIMITS, status: 200, body: { data: {} } }),
  });
  await showLimits();
  expect(screen.getAllByText('- TL/Ay')).toHaveLength(4);
});
