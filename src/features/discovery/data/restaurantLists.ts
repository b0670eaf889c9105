import { joinPath, optional, withQuery } from '#/services/endpoints/apiPath';
import { RequestMethodEnum, RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { useFetchByQuery, useFetchByQueryForPagination } from '#/services/http/useFetchByQuery';

import { type RestaurantFilter, filterQuery } from './restaurantFilter';
import { restaurantKeyFactory } from './restaurantKeyFactory';
import { SlugEnum, type Store } from './store';

/** Where restaurants are looked for, and in which channel. Without a channel: in all. */
export interface ListScope {
  latitude?: number;
  longitude?: number;
  salesChannelId?: string;
}

const PAGE_SIZE = 10;

interface NamedList {
  slug: string;
  params: ListScope & { pageSize?: number };
  queryKeys?: readonly unknown[];
}

/** One page of a named list. `queryKeys` tell apart lists of one name, as a rule by the channel's name. */
export const restaurantList = ({
  slug,
  params: { latitude, longitude, salesChannelId, pageSize = PAGE_SIZE },
  queryKeys,
}: NamedList) =>
  answerQuery<Store[]>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getRestaurants(slug, queryKeys),
    path: withQuery(joinPath(RestaurantEndpointEnum.store, slug), {
      latitude,
      longitude,
      pageNo: 1,
      pageSize,
      salesChannelId: optional(salesChannelId),
    }),
  });

export const useGetRestaurantWithoutPagination = ({
  enabled,
  ...list
}: NamedList & { enabled?: boolean }) =>
  useFetchByQueryForPagination({ ...restaurantList(list), enabled });

/** The restaurants on the map. */
export function useGetDiscoveryRestaurantWithoutPagination({
  slug,
  params,
  enabled,
}: {
  slug: string;
  params: ListScope & RestaurantFilter;
  enabled?: boolean;
}) {
  const { latitude, longitude, salesChannelId, ...filter } = params;
  return useFetchByQuery<Store[]>({
    needs: ['id', 'name', 'latitude', 'longitude'],
    queryKey: restaurantKeyFactory.getDiscoveryRestaurantsWithoutPagination(slug, params),
    path: withQuery(joinPath(RestaurantEndpointEnum.store, SlugEnum.discoveryRestaurant), {
      latitude,
      longitude,
      pageNo: 1,
      pageSize: 20,
      salesChannelId: optional(salesChannelId),
      ...filterQuery(filter),
    }),
    enabled,
  });
}

/** A named list without an end; without a name, all restaurants. */
export function useGetRestaurantWithPagination({
  slug,
  params,
  enabled,
}: {
  slug?: string;
  params: ListScope;
  enabled?: boolean;
}) {
  const { latitude, longitude, salesChannelId } = params;
  const list = slug
    ? joinPath(RestaurantEndpointEnum.store, slug)
    : `${RestaurantEndpointEnum.all}/`;
  return useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getRestaurantsWithPagination({ salesChannelId, slug }),
    path: withQuery(list, {
      latitude,
      longitude,
      pageSize: PAGE_SIZE,
      salesChannelId: optional(salesChannelId),
    }),
    enabled,
  });
}

/** All restaurants that a filter leaves. */
export function useGetFilteredRestaurantWithPagination({
  params,
  enabled,
}: {
  params: ListScope & RestaurantFilter;
  enabled?: boolean;
}) {
  const { latitude, longitude, salesChannelId, ...filter } = params;
  return useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getFilteredRestaurantsWithPagination(params),
    path: withQuery(`${RestaurantEndpointEnum.all}/`, {
      latitude,
      longitude,
      pageSize: PAGE_SIZE,
      salesChannelId: optional(salesChannelId),
      ...filterQuery(filter),
    }),
    enabled,
  });
}

/** The restaurants of some brands. */
export const useGetRestaurantsByBrandIdQuery = (
  params: ListScope & { brandIds?: readonly (string | number)[] },
  enabled?: boolean,
) =>
  useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getRestaurantsByBrandId(params),
    method: RequestMethodEnum.POST,
    path: withQuery(joinPath(RestaurantEndpointEnum.all, 'filter'), { pageSize: PAGE_SIZE }),
    params,
    enabled,
  });

/** The restaurants of one kitchen, which takes the place of the filter's own kitchens. */
export function useGetKitchenAreaRestaurantWithPagination({
  params,
  enabled,
}: {
  params: ListScope & Omit<RestaurantFilter, 'commerceAreaId'> & { commerceAreaId?: string };
  enabled?: boolean;
}) {
  const { latitude, longitude, salesChannelId, commerceAreaId, ...filter } = params;
  return useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getKitchenListRestaurants(params),
    path: withQuery(RestaurantEndpointEnum.getByCommerceArea, {
      commerceAreaId: optional(commerceAreaId),
      latitude,
      longitude,
      pageSize: PAGE_SIZE,
      salesChannelId: optional(salesChannelId),
      ...filterQuery(filter),
    }),
    enabled,
  });
}
