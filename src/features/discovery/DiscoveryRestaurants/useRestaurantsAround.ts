import { positionOf } from '#/features/address/rules/positionOf';
import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { useGetFilterDiscoveryRestaurant } from '../data/restaurantFilter';
import {
  useGetDiscoveryRestaurantWithoutPagination,
  useGetRestaurantsByBrandIdQuery,
} from '../data/restaurantLists';
import { SlugEnum } from '../data/store';

/** The restaurants around a place that the map's filter leaves; with brands, all of theirs. */
export function useRestaurantsAround(
  position: Position | undefined,
  merchant: Merchant,
  brandIds: string[] = [],
) {
  const { salesChannelId } = useSalesChannelId(merchant);
  const filter = useGetFilterDiscoveryRestaurant();
  const isOfBrands = brandIds.length > 0;
  // The map's place may be a region, which says more than the back end asks for.
  const scope = { ...positionOf(position), salesChannelId };

  const explored = useGetDiscoveryRestaurantWithoutPagination({
    slug: SlugEnum.discoveryRestaurant,
    params: { ...scope, ...filter },
    enabled: position !== undefined && !isOfBrands,
  });
  const ofBrands = useGetRestaurantsByBrandIdQuery(
    { ...scope, brandIds },
    position !== undefined && isOfBrands,
  );

  const { isFetching, isFetched, error, dataUpdatedAt } = isOfBrands ? ofBrands : explored;
  return {
    restaurants: isOfBrands ? ofBrands.data?.pages : explored.data,
    isFetching,
    error,
    /** Changes with each answer; nothing while there is none, or another is on its way. */
    answeredAt: isFetched && !isFetching ? dataUpdatedAt : undefined,
  };
}
