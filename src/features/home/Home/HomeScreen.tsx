import { useIsFocused } from '@react-navigation/native';

import { fullstoryPage } from '#/analytics/fullstory';
import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { useAddress } from '#/features/address/useAddress';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { useGetRestaurantWithPagination } from '#/features/discovery/data/restaurantLists';
import { idsOf, SlugEnum } from '#/features/discovery/data/store';
import { restaurantViewEvent } from '#/features/discovery/events';
import { useOpenRestaurant } from '#/features/discovery/useOpenRestaurant';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { MerchantChannelEnum, MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useGetIsContentAvailable } from '#/services/query/appState';
import { queryClient } from '#/services/query/queryClient';
import { Rest } from '#/services/query/Rest';
import { useAuthContext } from '#/services/session/auth.context';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useReportInFront } from '#/ui/Screen/useReportInFront';

import { useAtRestaurantSheet } from '../AtRestaurant/useAtRestaurantSheet';
import { WidgetType } from '../data/widgetCodes';
import { useGetWidget } from '../data/widgetPage';
import { homePageViewEvent } from '../pageEvents';
import { useAreListsLoading } from '../useAreListsLoading';
import { usePagePull } from '../usePagePull';
import { HomeView } from './HomeView';
import { useContentCheck } from './useContentCheck';
import { useFirstAddressSheet } from './useFirstAddressSheet';
import { useSavedPlace } from './useSavedPlace';

/** The first tab: what the current channel offers around the user's place. Pages above it may change the channel. */
export const HomeScreen = () => (
  <Rest value={!useIsFocused()}>
    <Home />
  </Rest>
);

function Home() {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const { data: settings } = useGetAppSettings();
  const { location, deliveryAddressData, pickupAddressData } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const isDelivery = merchant === MerchantEnum.Delivery;

  const widgets = useGetWidget({ pageName: pageOf(isDelivery, isLoggedIn) });
  const restaurants = useGetRestaurantWithPagination({
    params: { ...location, salesChannelId },
    enabled: location !== undefined,
  });
  const stores = restaurants.data?.pages;
  const savedPlace = useSavedPlace(location !== undefined);
  const hasFailed = restaurants.isLoadingError || savedPlace.hasFailed;
  // Without a place there is nothing to ask about.
  const lists = savedPlace.hasFailed ? [savedPlace] : location ? [restaurants] : [];
  const pull = usePagePull([...lists, widgets]);

  const { toggleFavorite } = useFavoriteRestaurant();
  const open = useOpenRestaurant({ merchant, type: SlugEnum.allRestaurants, page: 'Home Page' });

  useFirstAddressSheet();
  useAtRestaurantSheet();
  useContentCheck({ merchant, salesChannelId, location });

  useOnOpen(() => {
    const place = merchant === MerchantEnum.Pickup ? pickupAddressData : deliveryAddressData;
    const count = stores?.length;
    homePageViewEvent(merchant, isLoggedIn, count, isPermitted, location, place, widgets.data);
    fullstoryPage('Home', merchant, isLoggedIn);
    // The start page shows the orders that are placed from here.
    const queryKey = orderKeyFactory.getActiveOrders(MerchantChannelEnum.Split);
    void queryClient.invalidateQueries({ queryKey });
  });
  useReportInFront(idsOf(stores), () =>
    restaurantViewEvent(merchant, stores ?? [], isLoggedIn, SlugEnum.allRestaurants),
  );

  const areListsLoading = useAreListsLoading(useIsFocused());

  return (
    <HomeView
      {...pull}
      merchant={merchant}
      announceData={
        isDelivery
          ? settings?.delivery?.generalInformation?.announcements
          : settings?.pickup?.announcements
      }
      widgetData={widgets.data}
      isWaiting={areListsLoading || widgets.isLoading || savedPlace.isToCome}
      location={location}
      salesChannelId={salesChannelId}
      restaurantData={stores}
      hasNextPage={restaurants.hasNextPage}
      isFetchingNextPage={restaurants.isFetchingNextPage}
      hasNextPageFailed={restaurants.isFetchNextPageError}
      fetchNextPage={restaurants.fetchNextPage}
      onPressRestaurant={(store) => open(store)}
      onPressFavorite={toggleFavorite}
      hasFailed={hasFailed}
      isContentAvailable={useGetIsContentAvailable()}
    />
  );
}

/** Every channel but delivery shares the pages of take-away. */
function pageOf(isDelivery: boolean, isLoggedIn?: boolean) {
  if (isDelivery) return isLoggedIn ? WidgetType.LOGIN_DELIVERY : WidgetType.NON_LOGIN_DELIVERY;
  return isLoggedIn ? WidgetType.LOGIN_PICK_UP : WidgetType.NON_LOGIN_PICK_UP;
}
