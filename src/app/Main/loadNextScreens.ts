import { homeTab } from '#/features/home/routes';
import { loadParts } from '#/ui/Screen/lazyPart';
import { loadAhead } from '#/ui/Screen/lazyScreen';

import { routeTable } from '../navigation/routeTable';

/** Until then the start page itself needs the connection, in milliseconds. */
const START_IS_OVER = 1000;

/** Loads the pages on the way to an order while the start page is looked at: nobody should wait for code there. */
export function loadNextScreens(): void {
  const { MainTab, RestaurantDetail, RestaurantProduct, Basket, Checkout } = routeTable;
  const next = [MainTab, homeTab, RestaurantDetail, RestaurantProduct, Basket, Checkout];
  const load = () => {
    loadAhead(next.map(({ screen }) => screen));
    void loadParts();
  };
  setTimeout(() => globalThis.requestIdleCallback?.(load), START_IS_OVER);
}
