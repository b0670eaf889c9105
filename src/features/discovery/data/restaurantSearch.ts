import { filterFields, withQuery } from '#/services/endpoints/apiPath';
import { RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { RESTAURANT_KEY } from '#/services/query/sharedKeys';

import type { RestaurantFilter } from './restaurantFilter';
import type { ListScope } from './restaurantLists';
import type { Store } from './store';

export const STOREPRODUCT_KEY = 'STORE_PRODUCT_SEARCH';

/** Search results belong to the restaurant answers: a new place or favourite changes them too. */
export const storeProductSearchKeyFactory = {
  all: [STOREPRODUCT_KEY],
  getSearch: (searchText: string, filterText: string) => [
    RESTAURANT_KEY,
    STOREPRODUCT_KEY,
    searchText,
    filterText,
    STOREPRODUCT_KEY,
  ],
};

/** Restaurants by their name or by what they sell. */
export function useGetSearchData({
  enabled,
  SalesChannelId,
  searchText,
  latitude,
  longitude,
  filterData = {},
}: Omit<ListScope, 'salesChannelId'> & {
  enabled: boolean;
  SalesChannelId?: string;
  searchText: string;
  filterData?: RestaurantFilter;
}) {
  const filter = filterFields({ ...filterData });
  return useFetchByQuery<Store[]>({
    needs: ['id', 'name'],
    queryKey: storeProductSearchKeyFactory.getSearch(searchText, withQuery('', filter).slice(1)),
    path: withQuery(RestaurantEndpointEnum.storeProductSearch, {
      latitude,
      longitude,
      salesChannelId: SalesChannelId,
      searchText,
      ...filter,
    }),
    enabled,
  });
}
