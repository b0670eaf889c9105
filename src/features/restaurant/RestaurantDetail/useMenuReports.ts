/*
 * Sends analytics events for a restaurant's menu: one when restaurant and menu are first both
 * there, and more when the search text changes. It returns nothing and only reacts to the values
 * its caller passes on each render.
 */
import { insiderLastVisitedBrand, insiderVisitListingPage } from '#/analytics/insider';
import { useOnChange, useWhen } from '#/ui/Screen/useOnChange';

import type { CatalogTab } from '../data/storeCatalog';
import { itemListingPageSearchEvent, viewItemListEvent } from '../restaurantEvents';
import { useOnce } from './useOnce';

/**
 * Counted in characters: "pi" is not reported, "piz" is.
 */
const REPORTED_FROM = 3;

type Viewed = Omit<Parameters<typeof viewItemListEvent>[0], 'menu'>;

interface Options extends Viewed {
  menu: CatalogTab[] | undefined;
  /** With the tab of a campaign's products. */
  fullMenu: CatalogTab[] | undefined;
  search: string;
}

/** Reports a menu once it is there, and each search in it. */
export function useMenuReports({ menu, fullMenu, search, ...viewed }: Options): void {
  const { merchant, restaurant } = viewed;
  // Stays true once reached, so a menu that is loaded again doesn't count as another view.
  const isListed = useOnce(restaurant !== undefined && menu !== undefined);
  useWhen(isListed, () => viewItemListEvent({ ...viewed, menu: menu ?? [] }));

  useOnChange(search, () => {
    if (search.length < REPORTED_FROM || !fullMenu) return;
    itemListingPageSearchEvent(merchant, restaurant, search);
    insiderLastVisitedBrand(fullMenu);
    insiderVisitListingPage('Product Listing Page');
  });
}
