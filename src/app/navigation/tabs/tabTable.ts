import type { ComponentType, ReactNode } from 'react';

import { basketRoutes } from '#/features/basket/routes';
import { homeTab } from '#/features/home/routes';
import { campaignsRoutes } from '#/features/campaigns/routes';
import { ordersRoutes } from '#/features/orders/routes';
import { walletTabScreens } from '#/features/wallet/routes';
import type { TextKey } from '#/i18n/translate';
import { currentMerchant } from '#/services/channel/merchant';
import type { IconName } from '#/ui/Icon/icons';

import type { MainTabParamList, WalletTabParamList } from '../routeParameters';
import { WalletMorvantaScreen } from './WalletMorvantaScreen';
import { WalletSplashScreen } from './WalletSplashScreen';

export interface TabEntry {
  screen: ComponentType;
  /** The key of its text in the bar. */
  label: string;
  /** In front, and behind another tab. */
  icons: [IconName, IconName];
  /** The header's title. */
  title?: TextKey;
  hasHeader?: boolean;
  /** In place of the usual one. */
  header?: () => ReactNode;
  /** What else the tab starts with. */
  params?: () => object;
}

/** The main tabs, once a channel is chosen. */
export const mainTabs: Record<keyof MainTabParamList, TabEntry> = {
  Home: { ...homeTab, label: 'home', icons: ['home_filled', 'home_angle'] },
  Campaigns: {
    screen: campaignsRoutes.CampaignsAndCoupons.screen,
    label: 'campaigns',
    icons: ['ion_gift_filled', 'ion_gift_outline'],
    params: () => ({ fromPage: currentMerchant.read() }),
  },
  BasketTab: {
    screen: basketRoutes.Basket.screen,
    hasHeader: false,
    label: 'basket',
    icons: ['cart_5_filled', 'cart_5'],
  },
  Orders: {
    screen: ordersRoutes.ProfileOrders.screen,
    label: 'orders',
    icons: ['bill_list_filled', 'bill_list'],
    title: 'orders.title',
  },
  WalletSplash: {
    screen: WalletSplashScreen,
    hasHeader: false,
    label: 'veskopay',
    icons: ['veskopay', 'veskopay_outline'],
  },
};

/** The wallet's own tabs. The last one leaves the wallet. */
export const walletTabs: Record<keyof WalletTabParamList, TabEntry> = {
  WalletHome: {
    screen: walletTabScreens.WalletHome,
    label: 'wallet.bottomNavigation.home',
    icons: ['home_filled', 'home_angle'],
    title: 'wallet.home.title',
    params: () => ({ isDefaultHeader: false }),
  },
  WalletCampaigns: {
    screen: walletTabScreens.WalletCampaigns,
    label: 'wallet.bottomNavigation.campaigns',
    icons: ['ion_gift_filled', 'ion_gift_outline'],
    title: 'wallet.campaigns.title',
  },
  WalletPayWithQr: {
    screen: walletTabScreens.WalletPayWithQr,
    label: 'walletPayWithQr',
    icons: ['qr_pay', 'qr_pay'],
    title: 'wallet.qrcode.title',
    params: () => ({ isQrCodeScanner: true }),
  },
  WalletMyCards: {
    screen: walletTabScreens.WalletMyCards,
    label: 'wallet.bottomNavigation.MyCards',
    icons: ['wallet_card_filled', 'wallet_card'],
    title: 'wallet.myCards.title',
  },
  WalletMorvanta: {
    screen: WalletMorvantaScreen,
    label: 'wallet.bottomNavigation.morvanta',
    icons: ['morvanta', 'morvanta'],
    title: 'profile.title',
  },
};
