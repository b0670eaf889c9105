import type { TabParameters } from '#/app/navigation/routeParameters';
import { fromBottom, type RouteEntries } from '#/ui/Screen/routes';

export interface BasketRoutes {
  Basket: Partial<TabParameters> & { merchant?: string };
}

export const basketRoutes: RouteEntries<BasketRoutes> = {
  Basket: {
    title: 'basket.title',
    params: { backIconSource: 'clear' },
    options: fromBottom,
    isPrivate: false,
  },
};
