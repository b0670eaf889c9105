import { addressRoutes } from '#/features/address/routes';
import { authRoutes } from '#/features/auth/routes';
import { basketRoutes } from '#/features/basket/routes';
import { campaignsRoutes } from '#/features/campaigns/routes';
import { checkoutRoutes } from '#/features/checkout/routes';
import { discoveryRoutes } from '#/features/discovery/routes';
import { homeRoutes } from '#/features/home/routes';
import { ordersRoutes } from '#/features/orders/routes';
import { profileRoutes } from '#/features/profile/routes';
import { restaurantRoutes } from '#/features/restaurant/routes';
import { walletRoutes } from '#/features/wallet/routes';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { noHeader, type RouteEntries } from '#/ui/Screen/routes';

import type { RootStackParamList } from './routeParameters';

/**
 * The app's routes: the names by which screens, links, messages and events speak of its pages. Each feature
 * lists its own.
 */
export const routeTable: RouteEntries<RootStackParamList> = {
  ...homeRoutes,
  ...addressRoutes,
  ...discoveryRoutes,
  ...restaurantRoutes,
  ...basketRoutes,
  ...authRoutes,
  ...checkoutRoutes,
  ...ordersRoutes,
  ...campaignsRoutes,
  ...profileRoutes,
  ...walletRoutes,
  MainTab: {
    screen: lazyScreen(() => import('./tabs/BottomNavigator')),
    options: noHeader,
    isPrivate: false,
  },
  WalletMainTab: {
    screen: lazyScreen(() => import('./tabs/WalletBottomNavigator')),
    options: noHeader,
  },
};
