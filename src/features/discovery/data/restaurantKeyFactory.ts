import { RESTAURANT_KEY } from '#/services/query/sharedKeys';

export const GET_RESTAURANT_DETAIL_KEY = 'GET_RESTAURANT_DETAIL_KEY';
export const GET_RESTAURANT_CATALOG_KEY = 'GET_RESTAURANT_CATALOG_KEY';
export const GET_FAVORITES_RESTAURANTS_KEY = 'GET_FAVORITES_RESTAURANTS';
export const GET_RESTAURANTS_WITHOUT_PAGINATION_KEY = 'GET_RESTAURANTS_WITHOUT_PAGINATION';
export const GET_RESTAURANTS_WITH_PAGINATION_KEY = 'GET_RESTAURANTS_WITH_PAGINATION';
export const GET_FILTERED_RESTAURANTS_WITH_PAGINATION_KEY =
  'GET_FILTERED_RESTAURANTS_WITH_PAGINATION';
export const GET_RESTAURANTS_BY_BRAND_ID = 'GET_RESTAURANTS_BY_BRAND_ID';
export const GET_DISCOVERY_RESTAURANTS_WITHOUT_PAGINATION_KEY =
  'GET_DISCOVERY_RESTAURANTS_WITHOUT_PAGINATION';
export const AT_RESTAURANT_BOTTOM_SHEET_IS_OPEN = 'AT_RESTAURANT_BOTTOM_SHEET_IS_OPEN';

type Id = string | number | null | undefined;
type Coordinate = number | string | undefined;

const present = (parts: unknown[]) => parts.filter(Boolean);

/**
 * Where restaurant answers lie in the cache. They all begin with one word: a new place invalidates them
 * together, and a new favourite is written into each of them. Where a factory takes a record, the order of
 * its fields is part of the key.
 */
export const restaurantKeyFactory = {
  all: [RESTAURANT_KEY],

  getRestaurantDetail: (storeId: Id, salesChannelId: Id, brandId: Id) =>
    present([RESTAURANT_KEY, GET_RESTAURANT_DETAIL_KEY, salesChannelId, storeId, brandId]),

  getRestaurantCatalog: (storeId: Id, salesChannelId: Id, brandId: Id) =>
    present([RESTAURANT_KEY, GET_RESTAURANT_CATALOG_KEY, salesChannelId, storeId, brandId]),

  gelFavoritesRestaurant: (salesChannelId: Id) =>
    present([RESTAURANT_KEY, GET_FAVORITES_RESTAURANTS_KEY, salesChannelId]),

  getRestaurants: (slug: string, parts: readonly unknown[] = []) => [
    RESTAURANT_KEY,
    GET_RESTAURANTS_WITHOUT_PAGINATION_KEY,
    slug,
    ...parts,
  ],

  getRestaurantsWithPagination: ({
    salesChannelId,
    slug,
  }: {
    salesChannelId?: Id;
    slug?: string;
  }) => present([RESTAURANT_KEY, GET_RESTAURANTS_WITH_PAGINATION_KEY, slug, salesChannelId]),

  getFilteredRestaurantsWithPagination: (params: object) => [
    RESTAURANT_KEY,
    GET_FILTERED_RESTAURANTS_WITH_PAGINATION_KEY,
    ...Object.values(params),
  ],

  getDiscoveryRestaurantsWithoutPagination: (slug: string, params: object) => [
    RESTAURANT_KEY,
    GET_DISCOVERY_RESTAURANTS_WITHOUT_PAGINATION_KEY,
    slug,
    ...Object.values(params),
  ],

  getRestaurantsByBrandId: (params: {
    latitude?: Coordinate;
    longitude?: Coordinate;
    salesChannelId?: Id;
    brandIds?: readonly (string | number)[];
  }) => [
    RESTAURANT_KEY,
    GET_RESTAURANTS_BY_BRAND_ID,
    ...[params.latitude, params.longitude, params.salesChannelId, ...(params.brandIds ?? [])]
      .filter((part) => part !== undefined && part !== null)
      .map(String),
  ],

  getKitchenListRestaurants: (params: object) => [
    RESTAURANT_KEY,
    GET_RESTAURANTS_WITHOUT_PAGINATION_KEY,
    ...Object.values(params),
  ],

  atRestaurantBottomSheetIsOpen: () => [AT_RESTAURANT_BOTTOM_SHEET_IS_OPEN],
};
