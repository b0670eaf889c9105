/*
 * Builds an extra menu tab for a campaign or coupon: one function picks the covered products out
 * of the menu's tabs, the other wraps a product list in a translated tab.
 */
import { CampaignsAndCouponPageName } from '#/features/campaigns/data/campaign';
import type { CampaignPage } from '#/features/campaigns/routes';
import type { CatalogProduct, CatalogTab } from '#/features/restaurant/data/storeCatalog';
import { translate } from '#/i18n/translate';

/** The products of a menu that a campaign or coupon covers, each once. */
export function filterProductsByIdsForCampaignTab(
  tabs: CatalogTab[],
  ids: string[] = [],
): CatalogProduct[] {
  const products = tabs.flatMap(({ data }) => data.flatMap((section) => section.data));
  // The first copy met wins, and the Map keeps the menu's order, not that of `ids`.
  const found = new Map<string, CatalogProduct>();
  for (const product of products) {
    if (ids.includes(product.id) && !found.has(product.id)) found.set(product.id, product);
  }
  return [...found.values()];
}

/** A tab that stands before the restaurant's own. */
export function campaignTabUtils(data: CatalogProduct[], fromPage?: CampaignPage): CatalogTab {
  const label = translate(
    fromPage === CampaignsAndCouponPageName.coupon
      ? 'campaigns.CouponTabTitle'
      : 'campaigns.tabTitle',
  );
  const place = { id: '0', label, direction: 'horizontal' } as const;
  // Tabs hold sections, so the list goes into a single one with the tab's own id and label.
  return { ...place, data: [{ ...place, data }] };
}
