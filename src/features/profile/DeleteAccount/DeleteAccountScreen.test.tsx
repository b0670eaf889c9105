import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { openScreen } from '#test/openScreen';

it('keeps people from leaving money behind, also while their profile is not to be had', async () => {
  await openScreen(
    'DeleteAccount',
    {},
    {
      user: '1',
      prepare: ({ faults }) => faults.add({ path: 'mv/user/api/v1/users', status: 500 }),
    },
  );
  await userEvent.click(screen.getByRole('button', { name: 'Devam Et' }));
  expect(await screen.findByText(/önce cüzdan bakiyeni sıfırlaman gerekiyor/)).toBeTruthy();
});

it('names the instruction that would fill the wallet again, and leads to it', async () => {
  const { world } = await openScreen('DeleteAccount', {}, { user: '1' });
  const wallet = world.wallets.open('1');
  wallet.instruction = {
    id: 'i1',
    cardToken: wallet.cards[0]?.cardToken ?? '',
    customerName: 'Deniz',
    minimumBalance: 50,
    topupAmount: 200,
  };
  await userEvent.click(screen.getByRole('button', { name: 'Devam Et' }));
  expect(await screen.findByText(/^Otomatik yükleme talimatın açık/)).toBeTruthy();
  await userEvent.click(screen.getByRole('button', { name: 'Otomatik Talimat' }));
  expect(await screen.findByText('50,00 TL altında 200,00 TL yükle')).toBeTruthy();
});
