import { restaurantKeyFactory } from '#/features/discovery/data/restaurantKeyFactory';
import { optional, withQuery } from '#/services/endpoints/apiPath';
import {
  ProductEndpointEnum,
  RequestMethodEnum,
  RestaurantEndpointEnum,
} from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { catalogMapper } from './catalogMapper';
import type { CatalogTab, StoreCatalog } from './storeCatalog';
import type { StoreDetail } from './storeDetail';

/** A restaurant is named by its own id, or by its brand's: then the back end picks the one for the position. */
export interface RestaurantRequest {
  brandId?: string;
  storeId?: string;
  salesChannelId?: string;
  latitude?: number;
  longitude?: number;
}

export const useRestaurantDetailQuery = ({
  brandId,
  storeId,
  salesChannelId,
  latitude,
  longitude,
}: RestaurantRequest) =>
  useFetchByQuery<StoreDetail>({
    queryKey: restaurantKeyFactory.getRestaurantDetail(storeId, salesChannelId, brandId),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.detail,
    params: { brandId, storeId, salesChannelId, latitude, longitude },
  });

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
