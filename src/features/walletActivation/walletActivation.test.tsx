import { screen, waitFor } from '@testing-library/react';

import { stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { press } from '#test/press';
import { settled } from '#test/render';

const REGISTER = 'mv/payment/api/v1/wallet/register-personal-account';
const WITHOUT_WALLET = '3';

const openTabs = async () => {
  const backend = await openScreen('MainTab', { screen: 'Campaigns' }, { user: WITHOUT_WALLET });
  await press('Veskopay', 'menuitem');
  return backend;
};

test.each([
  ['is answered', {}],
  ['has lost its answer', { loseAnswer: true }],
])('the wallet is there once the call %s', async (_, fault) => {
  const backend = await openTabs();
  const letGo = backend.faults.hold(REGISTER, fault);
  await press('Cüzdanı Aktive Et');
  // The tab would open by itself if the wallet were there before the sheet has closed.
  await waitFor(() => expect(screen.queryByTestId('bottom-sheet')).toBeNull());
  letGo();
  await screen.findByText(/^Tebrikler/);
  await settled();

  await press('Veskopay', 'menuitem');
  await waitFor(() => expect(stack()).toBe('WalletOnboarding'));
});

test('a deleted wallet comes back by the support alone', async () => {
  const { world } = await openTabs();
  world.wallets.open(WITHOUT_WALLET);
  world.wallets.close(WITHOUT_WALLET);
  await press('Cüzdanı Aktive Et');
  await screen.findByText('Hesabını Doğrula');
  await press('Tamam');
  await waitFor(() => expect(screen.queryByText('Hesabını Doğrula')).toBeNull());
});

test('a contract can be read, and agreed to, from the sentence that names it', async () => {
  const { world } = await openTabs();
  await press('Cüzdan Sözleşmesi', 'link');
  await waitFor(() =>
    expect(document.querySelector('iframe')?.srcdoc).toContain('Cüzdan Program Metni'),
  );
  await press('Cüzdanı Aktive Et');
  await waitFor(() => expect(world.users.find(WITHOUT_WALLET)?.isWallet).toBe(true));
});
