import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';

import { authKeyFactory } from '#/features/auth/data/authKeyFactory';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import { setIsOpenCampaignScreen } from '#/features/basket/data/selectedOffer';
import { walletCampaignCount } from '#/features/wallet/data/walletCampaignCount';
import { translate } from '#/i18n/translate';
import { recorded } from '#/platform/recorder';
import { currentMerchant } from '#/services/channel/merchant';
import { merchantKeyFactory } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { queryClient } from '#/services/query/queryClient';
import { setItemToStorage } from '#/services/storage/storage';
import { WALLET_ONBOARDING_SHOWN_KEY } from '#/services/storage/storageKeys';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { openNavigator, screensLoaded, stack } from '#test/openNavigator';

const WITH_WALLET = '1';
const WITHOUT_WALLET = '3';

/** Opens the tabs, for a guest where no user is named, and waits until the profile is there. */
async function openTabs(
  userId?: string,
  tabs: 'MainTab' | 'WalletMainTab' = 'MainTab',
  screen?: string,
) {
  const { world } = userId ? connectAsUser(userId) : connectAsGuest();
  queryClient.setQueryData(merchantKeyFactory.getMerchants(), { data: world.tenant.salesChannels });
  currentMerchant.write('Delivery');
  await openNavigator({
    isLoggedIn: userId !== undefined,
    routes: [{ name: 'Split' }, { name: tabs, params: screen ? { screen } : undefined }],
  });
  if (userId) {
    await waitFor(() => expect(queryClient.getQueryData(authKeyFactory.getProfile())).toBeTruthy());
  }
  await screensLoaded();
}

async function pressBackKey() {
  fireEvent.keyUp(document.body, { key: 'Escape' });
  await screensLoaded();
}

const tab = (label: string) => screen.getByRole('menuitem', { name: translate(label) });

async function pressTab(label: string) {
  fireEvent.click(tab(label));
  await screensLoaded();
}

it.each<[string, string | undefined, string, string, object]>([
  ['orders', undefined, 'Split MainTab Signup', 'Signup', { isDefaultHeader: false }],
  [
    'veskopay',
    undefined,
    'Split MainTab Signup',
    'Signup',
    { isWallet: true, isDefaultHeader: false },
  ],
  [
    'basket',
    undefined,
    'Split MainTab Signup',
    'Signup',
    { isBasket: true, isDefaultHeader: false },
  ],
  ['basket', WITH_WALLET, 'Split MainTab Basket', 'Basket', { title: 'Sepetim' }],
  ['orders', WITH_WALLET, 'Split MainTab', 'Orders', {}],
  ['campaigns', undefined, 'Split MainTab', 'Campaigns', { fromPage: 'Delivery' }],
  ['veskopay', WITH_WALLET, 'WalletOnboarding', 'WalletOnboarding', {}],
  ['home', undefined, 'Split', 'Split', {}],
])('the tab %s, pressed by user %s, leads to %s', async (label, userId, routes, name, params) => {
  await openTabs(userId);
  await pressTab(label);
  expect(stack()).toBe(routes);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params });
});

it.each(['wallet.bottomNavigation.home', 'walletPayWithQr', 'wallet.bottomNavigation.MyCards'])(
  'leads guests from the wallet’s campaigns by the tab %s to the sign-in, and back past the wallet',
  async (label) => {
    await openTabs(undefined, 'WalletMainTab', 'WalletCampaigns');
    await pressTab(label);
    expect(stack()).toBe('Split WalletMainTab Signup');
    await pressBackKey();
    expect(navigationRef.getCurrentRoute()?.name).toBe('WalletCampaigns');
    await pressBackKey();
    expect(stack()).toBe('Split');
  },
);

it('leads into the wallet and out of it', async () => {
  setItemToStorage(WALLET_ONBOARDING_SHOWN_KEY, true);
  await openTabs(WITH_WALLET);
  await pressTab('veskopay');
  expect(stack()).toBe('WalletMainTab');
  await pressTab('wallet.bottomNavigation.morvanta');
  expect(stack()).toBe('Split');
});

it('offers a wallet to who has none, and opens it once there is one', async () => {
  await openTabs(WITHOUT_WALLET);
  const show = jest.spyOn(CustomBottomSheet, 'show');
  await pressTab('veskopay');
  expect(await screen.findByText('Cüzdanı Aktive Et')).toBeTruthy();
  const [{ onClose } = {}] = show.mock.calls[0] ?? [];

  act(() => onClose?.());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');

  queryClient.setQueryData(authKeyFactory.getProfile(), { data: { isWallet: true } });
  act(() => onClose?.());
  await screensLoaded();
  expect(stack()).toBe('WalletOnboarding');
});

it('reports a press with the tab that had the focus until then', async () => {
  await openTabs();
  act(() => fullStoryEnabled.write(true));
  await pressTab('campaigns');
  await pressTab('orders');
  const presses = recorded('sessionRecording', 'event')
    .map(({ values }) => values)
    .filter(([name]) => name === 'bottom_bar_item_click');
  expect(presses).toEqual([
    [
      'bottom_bar_item_click',
      expect.objectContaining({ page: 'Anasayfa', clicked_item: 'Kampanyalar' }),
    ],
    [
      'bottom_bar_item_click',
      expect.objectContaining({ page: 'Kampanyalar', clicked_item: 'Siparişlerim' }),
    ],
  ]);
});

it('shows what waits behind the tabs', async () => {
  await openTabs();
  expect(tab('basket').textContent).toBe('Sepetim');
  const lit = screen
    .getAllByRole('menuitem')
    .filter((item) => item.matches('[aria-selected=true]'));
  expect(lit).toEqual([tab('home')]);
  const setBasket = (itemCount: number, totalAmount: number) =>
    act(async () => {
      queryClient.setQueryData(basketKeyFactory.getBasketSummary('10'), {
        data: { itemCount, totalAmount },
      });
    });
  await setBasket(2, 1245);
  await waitFor(() => expect(tab('basket').textContent).toBe('21245.00 TL'));

  await waitFor(() => within(tab('campaigns')).getByTestId('badge'));
  act(() => setIsOpenCampaignScreen(true, 'Delivery'));
  expect(within(tab('campaigns')).queryByTestId('badge')).toBeNull();
});

it('shows new wallet campaigns in the wallet', async () => {
  await openTabs(WITH_WALLET, 'WalletMainTab');
  act(() => walletCampaignCount.write({ count: 3 }));
  expect(within(tab('wallet.bottomNavigation.campaigns')).getByText('3')).toBeTruthy();
});
