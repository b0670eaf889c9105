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

type FilteredScope = ListScope & RestaurantFilter;

/** What every list is asked with: where to look, in which channel, and what its filter leaves. */
const listQuery = (
  { latitude, longitude, salesChannelId, ...filter }: FilteredScope,
  paging: { pageNo?: number; pageSize: number } = { pageSize: PAGE_SIZE },
) => ({
  latitude,
  longitude,
  ...paging,
  salesChannelId: optional(salesChannelId),
  ...filterQuery(filter),
});

/** All restaurants, or those of a named list. */
const pathOf = (slug?: string) =>
  slug ? joinPath(RestaurantEndpointEnum.store, slug) : `${RestaurantEndpointEnum.all}/`;

interface NamedList {
  slug: string;
  params: ListScope & { pageSize?: number };
  queryKeys?: readonly unknown[];
}

/** One page of a named list. `queryKeys` tell apart lists of one name, as a rule by the channel's name. */
export const restaurantList = ({
  slug,
  params: { pageSize = PAGE_SIZE, ...scope },
  queryKeys,
}: NamedList) =>
  answerQuery<Store[]>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getRestaurants(slug, queryKeys),
    path: withQuery(pathOf(slug), listQuery(scope, { pageNo: 1, pageSize })),
  });

export const useGetRestaurantWithoutPagination = ({
  enabled,
  ...list
}: NamedList & { enabled?: boolean }) =>
  useFetchByQueryForPagination({ ...restaurantList(list), enabled });

interface AskedList<Params> {
  params: Params;
  enabled?: boolean;
}

/** The restaurants on the map. */
export const useGetDiscoveryRestaurantWithoutPagination = ({
  slug,
  params,
  enabled,
}: AskedList<FilteredScope> & { slug: string }) =>
  useFetchByQuery<Store[]>({
    needs: ['id', 'name', 'latitude', 'longitude'],
    queryKey: restaurantKeyFactory.getDiscoveryRestaurantsWithoutPagination(slug, params),
    path: withQuery(
      pathOf(SlugEnum.discoveryRestaurant),
      listQuery(params, { pageNo: 1, pageSize: 20 }),
    ),
    enabled,
  });

/** A named list without an end; without a name, all restaurants. */
export const useGetRestaurantWithPagination = ({
  slug,
  params,
  enabled,
}: AskedList<ListScope> & { slug?: string }) =>
  useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getRestaurantsWithPagination({ ...params, slug }),
    path: withQuery(pathOf(slug), listQuery(params)),
    enabled,
  });

/** All restaurants that a filter leaves. */
export const useGetFilteredRestaurantWithPagination = ({
  params,
  enabled,
}: AskedList<FilteredScope>) =>
  useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getFilteredRestaurantsWithPagination(params),
    path: withQuery(pathOf(), listQuery(params)),
    enabled,
  });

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
export const useGetKitchenAreaRestaurantWithPagination = ({
  params,
  enabled,
}: AskedList<Omit<FilteredScope, 'commerceAreaId'> & { commerceAreaId?: string }>) => {
  const { commerceAreaId, ...scope } = params;
  return useFetchByInfinityQuery<Store>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.getKitchenListRestaurants(params),
    path: withQuery(RestaurantEndpointEnum.getByCommerceArea, {
      commerceAreaId: optional(commerceAreaId),
      ...listQuery(scope),
    }),
    enabled,
  });
};
