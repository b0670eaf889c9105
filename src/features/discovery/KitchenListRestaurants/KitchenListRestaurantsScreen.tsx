import { useEffect, useEffectEvent } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';

import { FromScreenEnum, useGetFilterAllRestaurants } from '../data/restaurantFilter';
import { useGetKitchenAreaRestaurantWithPagination } from '../data/restaurantLists';
import { SlugEnum } from '../data/store';
import {
  filterAgainButtonClickEvent,
  filterIconClickEvent,
  kitchenListingPageViewEvent,
} from '../events';
import { RestaurantList } from '../RestaurantList/RestaurantList';
import { useFilteredOut } from '../RestaurantList/useFilteredOut';
import { calculateTotalCount } from '../rules/restaurantTexts';
import { useListChannel } from '../useListChannel';
import { useOpenRestaurant } from '../useOpenRestaurant';

/** The restaurants of one kitchen. */
export function KitchenListRestaurantsScreen() {
  const { navigation, params } = useScreen<'KitchenListRestaurants'>();
  const merchant = useListChannel(params.merchant);
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId(merchant);
  const filter = useGetFilterAllRestaurants();

  const openFilter = (report: typeof filterIconClickEvent) => {
    report(merchant, 'KitchenRestaurants');
    navigation.navigate('Filter', { fromScreen: FromScreenEnum.KitchenRestaurants });
  };
  useHeader({
    actions: [
      {
        source: 'filter',
        totalCount: calculateTotalCount(filter),
        onPress: () => openFilter(filterIconClickEvent),
      },
    ],
  });
  const empty = useFilteredOut(() => openFilter(filterAgainButtonClickEvent));

  const cuisineId = params.cuisineId === undefined ? undefined : String(params.cuisineId);
  const query = useGetKitchenAreaRestaurantWithPagination({
    params: { ...location, salesChannelId, ...filter, commerceAreaId: cuisineId },
    enabled: cuisineId !== undefined,
  });
  // The next page comes beneath what people are reading.
  useVeil(query.isFetching && !query.isFetchingNextPage);

  const { isSuccess } = query;
  const reportView = useEffectEvent(() =>
    kitchenListingPageViewEvent(merchant, query.data?.pages.length, params.title),
  );
  useEffect(() => {
    if (isSuccess) reportView();
  }, [isSuccess]);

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
