import type { CartBlock } from '#/features/basket/data/cart';
import { replaceTurkishToEnglish } from '#/features/discovery/rules/searchText';
import type { CatalogProduct, CatalogTab } from '#/features/restaurant/data/storeCatalog';

const LEAST_LETTERS = 2;

/**
 * The menu as it is shown: what the search leaves of it, with how many of each product the basket holds. The given
 * menu stays as it is, and so does every product that the basket lacks.
 */
export function getFilteredList(
  searchText: string,
  tabs: CatalogTab[] = [],
  cart?: CartBlock | null,
  storeId?: string,
): CatalogTab[] {
  const wanted = searchText.length >= LEAST_LETTERS ? replaceTurkishToEnglish(searchText) : '';
  const quantities = quantitiesAt(storeId, cart);
  if (!wanted && quantities.size === 0) return tabs;

  const shown = (product: CatalogProduct): CatalogProduct => {
    const quantity = quantities.get(product.id);
    return quantity ? { ...product, quantity } : product;
  };
  const matches = ({ search }: CatalogProduct) => !wanted || search?.includes(wanted);
  const found = tabs.map((tab) => ({
    ...tab,
    data: tab.data.map((section) => ({
      ...section,
      data: section.data.filter(matches).map(shown),
    })),
  }));
  return wanted ? withoutEmpty(found) : found;
}

const withoutEmpty = (tabs: CatalogTab[]) =>
  tabs
    .map((tab) => ({ ...tab, data: tab.data.filter(({ data }) => data.length > 0) }))
    .filter(({ data }) => data.length > 0);

/** A basket holds products of one restaurant only, and other restaurants of a brand sell the same ones. */
function quantitiesAt(storeId?: string, cart?: CartBlock | null): Map<string, number> {
  const quantities = new Map<string, number>();
  const items = cart?.items ?? [];
  if (items[0]?.storeId !== storeId) return quantities;
  for (const { productId, quantity } of items) {
    quantities.set(productId, (quantities.get(productId) ?? 0) + quantity);
  }
  return quantities;
}
