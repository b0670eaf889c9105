import { useIsFocused } from '@react-navigation/native';

import { useAddress } from '#/features/address/useAddress';
import { allPaymentMethods } from '#/features/checkout/data/allPaymentMethods';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  FromScreenEnum,
  type RestaurantFilter,
  useGetFilterHome,
  writeFilter,
} from '../data/restaurantFilter';
import { useGetFilteredRestaurantWithPagination } from '../data/restaurantLists';
import { allRestaurantsPageViewEvent, filterAppliedEvent } from '../events';
import { RestaurantList } from '../RestaurantList/RestaurantList';
import { parseFilters } from '../rules/parseFilters';
import { useListChannel } from '../useListChannel';
import { useOpenRestaurant } from '../useOpenRestaurant';
import { useWaysToFilter } from '../useWaysToFilter';

/** All restaurants of the channel that the home screen's filter leaves. */
export function FilterRestaurantsScreen() {
  const { params } = useScreen<'FilterRestaurants'>();
  const merchant = useListChannel(params.merchant);
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId(merchant);
  const paymentMethods = useAnswer(allPaymentMethods);
  const filter = useFilterOfLink(params.filters);

  const fromScreen = FromScreenEnum.Home;
  const { icon, empty } = useWaysToFilter({ fromScreen, page: fromScreen, filter });
  useHeader({ actions: [icon] });

  const query = useGetFilteredRestaurantWithPagination({
    params: { ...location, salesChannelId, ...filter },
  });
  useVeil(query.isRefetching);

  useOnOpen(() => allRestaurantsPageViewEvent(merchant, isLoggedIn));

  const isAnswered = query.isSuccess && !query.isFetching;
  const result = JSON.stringify([filter, query.data?.pages.length]);
  useReportInFront(isAnswered ? result : undefined, () =>
    filterAppliedEvent(merchant, {
      filter,
      isLoggedIn,
      page: 'FilterRestaurants',
      paymentMethods,
      restaurants: query.data?.pages,
    }),
  );

  return (
    <RestaurantList
      query={query}
      merchant={merchant}
      hasSwitch
      empty={empty}
      onPress={useOpenRestaurant({
        merchant,
        type: 'Restaurant Filter',
        page: 'Filter Restaurant Page',
      })}
    />
  );
}

/** The home screen's filter. A link that brings one replaces it, each time that the page comes to the front. */
function useFilterOfLink(filters?: string): RestaurantFilter | undefined {
  const isFocused = useIsFocused();
  const saved = useGetFilterHome();
  const linked = filters === undefined ? undefined : parseFilters(filters);
  const isReplaced = linked !== undefined && JSON.stringify(linked) !== JSON.stringify(saved);

  useWhen(isFocused && isReplaced, () => linked && writeFilter('filter-home', linked));

  return isReplaced ? linked : saved;
}
