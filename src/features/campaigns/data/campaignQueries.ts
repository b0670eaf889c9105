import { CampaignEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { withQuery } from '#/services/endpoints/apiPath';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { Campaign, CampaignChannelFilterEnum, CampaignProduct } from './campaign';
import { campaignKeyFactory } from './campaignKeyFactory';
import type { Coupon } from './coupon';

interface Place {
  latitude?: number;
  longitude?: number;
}

/** Sent as it stands: a field that is absent here is absent there. */
export interface CustomerCampaignRequest extends Place {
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

export interface CouponRequest extends Place {
  salesChannel?: string;
  couponCodes?: string[];
  /** One coupon by its id. */
  ids?: (string | number)[];
  /** 3: all of the user's; 4: only what `couponCodes` names; 5: the one of `ids`. */
  filterType?: 3 | 4 | 5;
}

export interface CampaignCountRequest extends Place {
  salesChannelId?: string;
  /** The current channel. */
  merchant: string;
  campaignChannelFilter: CampaignChannelFilterEnum;
}

export interface CampaignProductRequest {
  productIds?: string[];
  storeIds?: string[];
  salesChannelId?: string;
}

/** Where the answer to a request lies in the cache. The place is no part of it. */
export const campaignKeyOf = (request: CustomerCampaignRequest, fromPage?: string) =>
  campaignKeyFactory.getCustomerCampaigns(
    request.brandStoreInfos?.[0]?.brandId,
    request.campaignChannelFilter,
    request.salesChannelId,
    request.searchText,
    request.campaignIds,
    request.filterType,
    request.ids?.join(','),
    fromPage,
  );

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

export const useGetAllCouponQuery = (request: CouponRequest, enabled: boolean, fromPage?: string) =>
  useFetchByQuery<Coupon[]>({
    queryKey: campaignKeyFactory.getCoupon(
      request.salesChannel,
      request.couponCodes,
      request.ids?.join(','),
      fromPage,
    ),
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.getAllCoupon,
    params: request,
    enabled,
  });

/** How many campaigns wait behind the tab. */
export const useCampaignCountQuery = (request: CampaignCountRequest) =>
  useFetchByQuery<number>({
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
