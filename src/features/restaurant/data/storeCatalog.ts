import { restaurantKeyFactory } from '#/features/discovery/data/restaurantKeyFactory';
import { catalogMapper } from '#/features/restaurant/rules/catalogMapper';
import { optional, withQuery } from '#/services/endpoints/apiPath';
import { ProductEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { RestaurantRequest } from './storeDetail';

/** A restaurant's menu as the back end sends it. */
export interface StoreCatalog {
  categoriesBasedOnSalesChannel?: ChannelCategories[];
}

export interface ChannelCategories {
  salesChannelId?: string;
  categories?: CatalogCategory[];
}

export interface CatalogCategory extends CatalogSubCategory {
  categories?: CatalogSubCategory[];
}

export interface CatalogSubCategory {
  id?: string;
  name?: string;
  products?: CatalogCategoryProduct[];
}

export interface CatalogCategoryProduct {
  productId?: string;
  name?: string;
  description?: string;
  imageUri?: string;
  price?: number;
  /** What is to be paid instead of the price. 0 is a price too. */
  discountedPrice?: number;
  currency?: string;
  /** A search text that the back end has prepared. */
  search?: string;
}

/** The menu as the restaurant screen draws it: a tab for each category, with its titled sections. */
export interface CatalogTab {
  id: string;
  label: string;
  direction: MenuDirection;
  data: CatalogSection[];
}

export interface CatalogSection {
  id: string;
  label: string;
  direction: MenuDirection;
  data: CatalogProduct[];
}

/** One card in a row, or two. */
export type MenuDirection = 'horizontal' | 'vertical';

export interface CatalogProduct {
  id: string;
  productName: string;
  productDetail?: string;
  imageUrl?: string;
  /** What is to be paid. */
  price: number;
  /** The price before the discount, struck through. */
  notSalesPrice?: number;
  currency?: string;
  /** What the search in the menu looks at: lower-case letters without Turkish marks. */
  search: string;
  /** How many of it the basket holds. */
  quantity?: number;
  salesBadge?: string;
  badge?: string;
}

export type MenuTab = CatalogTab;
export type MenuSection = CatalogSection;
export type MenuProduct = CatalogProduct;

/** The menu as it came, and as the restaurant screen draws it: absent until the first answer or failure. */
export function useRestaurantDetailCatalogQuery({
  brandId,
  storeId,
  salesChannelId,
  latitude,
  longitude,
}: RestaurantRequest) {
  const query = useFetchByQuery<StoreCatalog>({
    queryKey: restaurantKeyFactory.getRestaurantCatalog(storeId, salesChannelId, brandId),
    path: withQuery(`${ProductEndpointEnum.storeCatalog}/`, {
      salesChannelId,
      brandId: optional(brandId),
      storeId: optional(storeId),
      latitude: optional(latitude),
      longitude: optional(longitude),
    }),
    enabled: Boolean(storeId || brandId),
  });
  const catalog = query.data?.categoriesBasedOnSalesChannel;
  const withoutMenu = query.isFetched ? [] : undefined;
  const mappedCatalogData: CatalogTab[] | undefined = catalog
    ? catalogMapper(catalog, salesChannelId)
    : withoutMenu;
  return { query, mappedCatalogData };
}
