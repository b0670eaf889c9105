import type { Position } from '#/platform/position.types';
import { withQuery } from '#/services/endpoints/apiPath';
import { CampaignEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { CampaignChannelFilterEnum } from '#/services/enums/campaignEnums';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { campaignKeyFactory } from './campaignKeyFactory';

/** An offer of the operator to its customers. Any block and any field may be missing. */
export interface Campaign {
  id?: string | number;
  campaignInfo?: CampaignInfo;
  /** Only the first period counts. */
  campaignSchedule?: CampaignPeriod[];
  campaignTerms?: { headerName?: string; description?: string }[];
  /** The brands that take part, and which of their products. */
  brandProducts?: { brandId?: string; productIds?: string[] }[];
  /** Present exactly when the campaign applies to home delivery. */
  deliveryInfo?: CampaignStores;
  /** Present exactly when the campaign applies to take-away. */
  pickupInfo?: CampaignStores;
  salesChannelIds?: string[];
  /** Made for this user alone. */
  isUserSpecialCampaign?: boolean;
  rowNumber?: number;
}

export interface CampaignInfo {
  headerName?: string;
  imageUri?: string;
  /** The small banner; a restaurant's page shows only campaigns that have one. */
  smallSizeImageUri?: string;
  detailImageUri?: string;
  detailHeaderName?: string;
  /** What the campaign is about. */
  campaignInfo?: string;
  personCount?: number;
  /** In lira. */
  pricePerPerson?: number;
  /** Another label for the main button of the campaign's page. */
  buttonName?: string;
  /** Where that button leads instead of the campaign's restaurants. */
  mobileRouteLinks?: string[];
  /** The code under which carts and orders know the campaign. */
  externalInfo?: { id?: string };
  /** Every code that belongs to the campaign. */
  externalInfos?: { id?: string }[];
  lotteryEnabled?: boolean;
  /** The draw entries that the user has earned, by campaign code. */
  lotteryCampaign?: { campaigns?: { campaignId?: string; count?: number }[] };
  /** "All": every restaurant takes part. */
  segmentType?: string;
}

/** Days as "2027-01-31". */
export interface CampaignPeriod {
  startDate?: string;
  endDate?: string;
}

export interface CampaignStores {
  /** Only some restaurants of the brands take part. */
  storeSpecific?: boolean;
  /** The restaurants that take part; an empty list means all of the brands' restaurants. */
  storeIds?: string[];
}

/** A campaign's product as one restaurant sells it. */
export interface CampaignProduct {
  productId?: string;
  storeId?: string;
  name?: string;
  price?: number;
  imageUri?: string;
  currency?: string;
}

/** How campaign and coupon pages name themselves to the restaurant pages and in events. */
export const CampaignsAndCouponPageName = { campaign: 'Campaign', coupon: 'Coupon' } as const;

/**
 * Where a campaign or coupon page was opened from. From the checkout the pages choose what the order uses;
 * from everywhere else they are for browsing.
 */
export const CampaignAndCouponsFromPageEnums = {
  Split: 'Split',
  Delivery: 'Delivery',
  Pickup: 'Pickup',
  Checkout: 'Checkout',
  ProfileWithoutChannel: 'ProfileWithoutChannel',
  Profile: 'Profile',
  RestaurantDetail: 'RestaurantDetail',
  WalletAccount: 'WalletAccount',
} as const;

/** Sent as it stands: a field that is absent here is absent there. */
export interface CustomerCampaignRequest extends Partial<Position> {
  campaignChannelFilter?: CampaignChannelFilterEnum;
  salesChannelId?: string;
  /** Campaigns of these restaurants only. */
  brandStoreInfos?: { brandId?: string; stores: { id?: string }[] }[];
  isStoreSpecific?: true;
  /** 3: everything for the user; 4: only what `campaignIds` names. */
  filterType?: 3 | 4;
  /** Campaign codes, not ids. */
  campaignIds?: string[];
  searchText?: string;
  /** One campaign by its id. */
  ids?: (string | number)[];
}

interface CampaignCountRequest extends Partial<Position> {
  salesChannelId?: string;
  /** The current channel. */
  merchant: string;
  campaignChannelFilter: CampaignChannelFilterEnum;
}

interface CampaignProductRequest {
  productIds?: string[];
  storeIds?: string[];
  salesChannelId?: string;
}

/**
 * Where the answer to a request lies in the cache. The place is no part of it. Two restaurants of one brand have
 * campaigns of their own.
 */
export function campaignKeyOf(request: CustomerCampaignRequest, fromPage?: string) {
  const [restaurant] = request.brandStoreInfos ?? [];
  const key = campaignKeyFactory.getCustomerCampaigns(
    restaurant?.brandId,
    request.campaignChannelFilter,
    request.salesChannelId,
    request.searchText,
    request.campaignIds,
    request.filterType,
    request.ids?.join(','),
    fromPage,
  );
  return [...key, ...(restaurant?.stores ?? []).flatMap(({ id }) => id ?? [])];
}

/** The campaigns that a customer can see, page by page. */
export const useGetCustomerCampaignQuery = (
  request: CustomerCampaignRequest,
  enabled: boolean,
  fromPage?: string,
) =>
  useFetchByInfinityQuery<Campaign>({
    queryKey: campaignKeyOf(request, fromPage),
    method: RequestMethodEnum.POST,
    path: withQuery(CampaignEndpointEnum.customerCampaigns, { pageSize: 10 }),
    params: request,
    enabled,
    refetchOnMount: 'always',
  });

/** How many campaigns wait behind the tab. */
export const useCampaignCountQuery = (request: CampaignCountRequest) =>
  useFetchByQuery<number | null>({
    queryKey: campaignKeyFactory.getCampaignCount(
      request.salesChannelId,
      request.latitude,
      request.longitude,
      request.merchant,
    ),
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.campaignCount,
    params: request,
  });

/** A campaign's products as the given restaurants sell them. */
export const useGetCampaignProductMultiStoresQuery = (request: CampaignProductRequest) =>
  useFetchByQuery<{ products?: CampaignProduct[] }>({
    queryKey: campaignKeyFactory.getCampaignProductMultiStore(
      request.productIds,
      request.storeIds,
      request.salesChannelId,
    ),
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.campaignProductMultiStore,
    params: request,
    enabled: Boolean(
      request.productIds?.length && request.storeIds?.length && request.salesChannelId,
    ),
  });

export const useGetCampaignQuery = (request: { type?: string | number }) =>
  useFetchByQuery<unknown>({
    queryKey: campaignKeyFactory.getCampaigns(request.type),
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.campaigns,
    params: request,
  });
