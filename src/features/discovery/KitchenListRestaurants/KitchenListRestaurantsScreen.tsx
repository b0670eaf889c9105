import { useAddress } from '#/features/address/useAddress';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';

import { FromScreenEnum, useGetFilterAllRestaurants } from '../data/restaurantFilter';
import { useGetKitchenAreaRestaurantWithPagination } from '../data/restaurantLists';
import { SlugEnum } from '../data/store';
import { kitchenListingPageViewEvent } from '../events';
import { RestaurantList } from '../RestaurantList/RestaurantList';
import { useListChannel } from '../useListChannel';
import { useOpenRestaurant } from '../useOpenRestaurant';
import { useWaysToFilter } from '../useWaysToFilter';

/** The restaurants of one kitchen. */
export function KitchenListRestaurantsScreen() {
  const { params } = useScreen<'KitchenListRestaurants'>();
  const merchant = useListChannel(params.merchant);
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId(merchant);
  const filter = useGetFilterAllRestaurants();

  const fromScreen = FromScreenEnum.KitchenRestaurants;
  const { icon, empty } = useWaysToFilter({ fromScreen, page: 'KitchenRestaurants', filter });
  useHeader({ actions: [icon] });

  const cuisineId = params.cuisineId === undefined ? undefined : String(params.cuisineId);
  const query = useGetKitchenAreaRestaurantWithPagination({
    params: { ...location, salesChannelId, ...filter, commerceAreaId: cuisineId },
    enabled: cuisineId !== undefined,
  });
  // The next page comes beneath what people are reading.
  useVeil(query.isFetching && !query.isFetchingNextPage && !query.isError);

  useWhen(query.isSuccess, () =>
    kitchenListingPageViewEvent(merchant, query.data?.pages.length, params.title),
  );

  const open = useOpenRestaurant({
    merchant,
    type: 'Restaurant Filter',
    page: 'Kitchen Listing',
    slug: SlugEnum.kitchenListRestaurants,
  });

  return (
    <RestaurantList query={query} merchant={merchant} hasSwitch empty={empty} onPress={open} />
  );
}
