import { useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { currentMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { useGetRestaurantWithoutPagination } from '../data/restaurantLists';
import { idsOf, SlugEnum } from '../data/store';
import { nearbyRestaurantsBottomSheetViewEvent, restaurantViewEvent } from '../events';
import { RestaurantMap } from '../RestaurantMap/RestaurantMap';
import { useOpenRestaurant } from '../useOpenRestaurant';

/** The nearest restaurants on a map. */
export function NearRestaurantsScreen() {
  // The page stays in the channel in which it was opened, whatever people do above it.
  const [merchant] = useState(currentMerchant.read);
  usePageChannel(merchant);
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId(merchant);
  const open = useOpenRestaurant({ type: 'get-by-location', slug: SlugEnum.nearestRestaurant });

  const query = useGetRestaurantWithoutPagination({
    slug: SlugEnum.restaurantsGetByLocation,
    params: { ...location, salesChannelId, pageSize: 20 },
    queryKeys: [merchant],
    enabled: location !== undefined,
  });
  const restaurants = query.data?.data;

  useReportInFront(idsOf(restaurants), () => {
    restaurantViewEvent(merchant, restaurants, isLoggedIn, SlugEnum.nearestRestaurant);
    nearbyRestaurantsBottomSheetViewEvent(restaurants?.length ?? 0);
  });

  if (query.isError && !restaurants) return <FailedPage onRetry={query.refetch} />;
  if (!location || restaurants?.length === 0) return null;
  return (
    <RestaurantMap
      region={location}
      restaurants={restaurants ?? []}
      merchant={merchant}
      span={{ latitudeDelta: 0.001, longitudeDelta: 0.005 }}
      onPressRestaurant={open}
    />
  );
}
