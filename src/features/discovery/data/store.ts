import type { MerchantOrderOperationTypeEnum } from '#/services/channel/merchant';

/** Whether a restaurant sells now, and whether it takes orders for later. */
export enum BrandStoreStatus {
  Default = 0,
  ActiveForSales = 1,
  ActiveForScheduledOrder = 2,
  PassiveForSales = 3,
  PassiveForScheduledOrder = 4,
  ComingSoon = 5,
}

/** A restaurant as lists carry it. Lists of all channels together hold entries of several channels. */
export interface Store {
  id: string;
  name: string;
  status?: BrandStoreStatus;
  /** The channel that this entry belongs to. */
  orderOperationType?: MerchantOrderOperationTypeEnum;
  brandInfo?: StoreBrand;
  companyInfo?: { image?: string; logo?: string };
  /** From the position that the list was asked for; a number or its text. */
  distanceInMeters?: number | string;
  minimumBasketAmount?: number;
  /** In minutes. */
  averageDeliveryTime?: number;
  averagePoint?: number;
  totalComment?: number;
  serviceFeeAmount?: number;
  isFavorite?: boolean;
  isPopular?: boolean;
  isNewRestaurant?: boolean;
  isQROrderAvailable?: boolean;
  /** The restaurant has an offer of its own. */
  isSpecialToRestaurant?: boolean;
  commerceAreas?: { name: string }[];
  latitude?: number;
  longitude?: number;
}

export interface StoreBrand {
  brandId?: string;
  brandName?: string;
  brandImage?: string;
  /** Orders at this brand earn loyalty money. */
  veskoParamEarnings?: boolean;
  /** In percent of the order. */
  veskoParamEarningsValue?: number;
}

/** The kinds of restaurant lists. Most are the last segment of the list's path; some only name a list. */
export const SlugEnum = {
  gourmetRestaurants: 'get-gourmet',
  popularRestaurants: 'get-popular',
  serviceFeeRestaurant: 'free-service-fee',
  nearestRestaurant: 'get-nearest',
  getByCommerceArea: 'get-by-commerce-area',
  restaurantsWithQr: 'qr',
  fastDelivery: 'get-fast-delivery',
  atStores: 'at-stores',
  discoveryRestaurant: 'explore-on-map',
  allRestaurants: 'all-restaurants',
  restaurantsGetByLocation: 'get-by-location',
  kitchenListRestaurants: 'kitchen-list-restaurant',
  favoriteRestaurants: 'favorite-restaurant',
} as const;
export type Slug = (typeof SlugEnum)[keyof typeof SlugEnum];

/** Tells one list from another. A heart makes a new list of the same restaurants. */
export const idsOf = (stores?: Store[]): string | undefined => stores?.map(({ id }) => id).join();
