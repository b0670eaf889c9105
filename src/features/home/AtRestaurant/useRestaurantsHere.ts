import { useAddress } from '#/features/address/useAddress';
import { useGetRestaurantWithoutPagination } from '#/features/discovery/data/restaurantLists';
import { SlugEnum } from '#/features/discovery/data/store';
import { MerchantEnum } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

/** The restaurants at which somebody stands who wants to collect an order. */
export function useRestaurantsHere(enabled: boolean) {
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  return useGetRestaurantWithoutPagination({
    slug: SlugEnum.atStores,
    params: { latitude: location?.latitude, longitude: location?.longitude, salesChannelId },
    queryKeys: [MerchantEnum.Pickup],
    enabled: enabled && Boolean(salesChannelId && location),
  });
}
