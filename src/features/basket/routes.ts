import type { TabParameters } from '#/app/navigation/routeParameters';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import { fromBottom, noHeader, type RouteEntries } from '#/ui/Screen/routes';

export interface BasketRoutes {
  Basket: Partial<TabParameters> & { merchant?: string; storeId?: string };
}

export const basketRoutes: RouteEntries<BasketRoutes> = {
  Basket: {
    screen: lazyScreen(() => import('./Basket/BasketScreen')),
    title: 'basket.title',
    options: { ...noHeader, ...fromBottom },
    isPrivate: false,
  },
};
