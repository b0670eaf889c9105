import type { NavigatorScreenParams } from '@react-navigation/native';

import type { AddressRoutes } from '#/features/address/routes';
import type { AuthRoutes } from '#/features/auth/routes';
import type { BasketRoutes } from '#/features/basket/routes';
import type { CampaignList, CampaignsRoutes } from '#/features/campaigns/routes';
import type { CheckoutRoutes } from '#/features/checkout/routes';
import type { DiscoveryRoutes } from '#/features/discovery/routes';
import type { HomeRoutes } from '#/features/home/routes';
import type { OrdersRoutes } from '#/features/orders/routes';
import type { ProfileRoutes } from '#/features/profile/routes';
import type { RestaurantRoutes } from '#/features/restaurant/routes';
import type { QrCode, WalletRoutes } from '#/features/wallet/routes';
import type { HeaderParams } from '#/ui/Header/headerParams';
import type { IconName } from '#/ui/Icon/icons';
import type { HeaderAlone } from '#/ui/Screen/routes';

/** What a screen takes. A route without required ones may be opened without any. */
type OwnParameters = AddressRoutes &
  AuthRoutes &
  BasketRoutes &
  CampaignsRoutes &
  CheckoutRoutes &
  DiscoveryRoutes &
  HomeRoutes &
  OrdersRoutes &
  ProfileRoutes &
  RestaurantRoutes &
  WalletRoutes;

/** What the tab bar draws a tab with. */
export interface TabParameters {
  /** A text key. */
  label: string;
  focusedIcon: IconName;
  unFocusedIcon: IconName;
  badgeCount?: number;
}

/** Tabs start with what the tab bar needs, so callers give the rest. */
type Tab<Own = HeaderAlone> = (Own & HeaderParams & Partial<TabParameters>) | undefined;

export type MainTabParamList = {
  Home: Tab<{ merchant?: string }>;
  Campaigns: Tab<CampaignList>;
  BasketTab: Tab;
  Orders: Tab<{ merchant?: string; salesChannelId?: string }>;
  WalletSplash: Tab;
};

export type WalletTabParamList = {
  WalletHome: Tab;
  WalletCampaigns: Tab;
  WalletPayWithQr: Tab<QrCode>;
  WalletMyCards: Tab<{ isVeskopayCards?: boolean }>;
  WalletMorvanta: Tab;
};

type Parameters<Own> =
  Partial<Own> extends Own ? (Own & HeaderParams) | undefined : Own & HeaderParams;

/** Every route of the root stack with what it takes. */
export type RootStackParamList = {
  MainTab: NavigatorScreenParams<MainTabParamList> | undefined;
  WalletMainTab: NavigatorScreenParams<WalletTabParamList> | undefined;
} & {
  [Route in keyof OwnParameters]: Parameters<OwnParameters[Route]>;
};

export type RouteName = keyof RootStackParamList;

declare global {
  // The library types navigation by this interface wherever no other list is named.
  // eslint-disable-next-line @typescript-eslint/no-namespace
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends RootStackParamList {}
  }
}
