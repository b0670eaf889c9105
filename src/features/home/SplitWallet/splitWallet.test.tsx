import { act, screen, waitFor } from '@testing-library/react';

import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { queryClient } from '#/services/query/queryClient';
import { Popup } from '#/ui/Popup/Popup';
import { goTo, stack } from '#test/openNavigator';
import { openScreen, turn } from '#test/openScreen';
import { pressAndSettle } from '#test/press';
import { settled } from '#test/render';

const QUESTION = 'Cüzdan Şartlarımız Yenilendi!';
const REGISTER = 'mv/payment/api/v1/wallet/register-personal-account';

const start = (user: string) => openScreen('Split', undefined, { user, channel: 'Split' });

it('shows the balances, and leads into the wallet', async () => {
  await start('1');
  await pressAndSettle(/^Veskopay Cüzdanım.*\d,\d\d TL.*\d,\d\d VP/);
  expect(stack()).toBe('WalletOnboarding');
});

it('offers a wallet to whoever has none, and the code all the same', async () => {
  await start('3');
  await pressAndSettle(/^Veskopay Cüzdanım.*Aktive et/);
  expect(await screen.findByText('Cüzdanı Aktive Et')).toBeTruthy();
  await pressAndSettle('QRKod');
  expect(stack()).toBe('Split WalletQrCode');
});

describe('the question about the renewed terms', () => {
  /** The back end hears of the old wallet only then: the start is over, and nothing else asks. */
  async function startWithOldWallet() {
    const backend = await start('3');
    await turn(backend, 'old-wallet', { userId: '3' });
    return backend;
  }
  const loadProfile = async () => {
    await act(() => queryClient.refetchQueries({ queryKey: authKeyFactory.getProfile() }));
    await settled();
  };
  const isAsked = () => screen.queryByText(QUESTION) !== null;

  it('waits for another popup, and for the start to be in front', async () => {
    await startWithOldWallet();
    act(() => Popup.show({ title: 'Sepetinde ürünler var' }));
    await loadProfile();
    expect(isAsked()).toBe(false);
    await goTo('Restaurants', { title: 'Popüler' });
    act(() => Popup.hide());
    await settled();
    expect(isAsked()).toBe(false);

    await goTo('Split');
    await screen.findByText(QUESTION);
    await pressAndSettle('Vazgeç');
    await waitFor(() => expect(isAsked()).toBe(false));
    expect(localStorage.getItem('mmkv.default\\isNotFirstDownload')).toBe('true');
  });

  it('opens the wallet, and says so although the answer got lost', async () => {
    const { faults, world } = await startWithOldWallet();
    faults.add({ path: REGISTER, loseAnswer: true });
    await loadProfile();
    await pressAndSettle('Onayla');
    expect(await screen.findByText(/^Tebrikler/)).toBeTruthy();
    expect(world.users.find('3')?.isWallet).toBe(true);
    expect(screen.getByText('Fırsatlardan yararlan')).toBeTruthy();
  });
});
