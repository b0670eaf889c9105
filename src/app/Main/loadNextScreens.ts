import { homeTab } from '#/features/home/routes';
import { loadAhead } from '#/ui/Screen/lazyScreen';

import { routeTable } from '../navigation/routeTable';

/** Loads the pages on the way to an order while the start page is looked at: nobody should wait for code there. */
export function loadNextScreens(): void {
  const { MainTab, RestaurantDetail, RestaurantProduct, Basket, Checkout } = routeTable;
  const next = [MainTab, homeTab, RestaurantDetail, RestaurantProduct, Basket, Checkout];
  globalThis.requestIdleCallback?.(() => loadAhead(next.map(({ screen }) => screen)), {
    timeout: 1000,
  });
}
