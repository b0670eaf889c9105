import { useNavigation } from '@react-navigation/native';

import { useGetDiscoveryRestaurantWithoutPagination } from '#/features/discovery/data/restaurantLists';
import { SlugEnum } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useReportInFront } from '#/ui/Screen/useReportInFront';

import {
  exploreRestaurantFromMapClickEvent,
  exploreRestaurantsFromMapViewEvent,
} from '../contentEvents';
import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';
import { MapPreview } from './MapPreview';

/** Invites people to look for restaurants on the map, also before any are known. */
export function RestaurantListMap({ merchant, salesChannelId, location, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const title = useTranslate()('home.discovery-restaurants.title');
  const query = useGetDiscoveryRestaurantWithoutPagination({
    slug: SlugEnum.discoveryRestaurant,
    params: { ...location, salesChannelId },
    enabled: location !== undefined,
  });
  useRefreshTurn(turn, location && query);
  useReportInFront('view', () =>
    exploreRestaurantsFromMapViewEvent(merchant === MerchantEnum.Split ? 'split' : 'Home Page'),
  );
  if (!location) return null;

  const open = (button: string) => {
    exploreRestaurantFromMapClickEvent(currentRouteName(), button);
    navigation.navigate('DiscoveryRestaurants', { title, slug: SlugEnum.discoveryRestaurant });
  };
  return (
    <MapPreview
      title={title}
      location={location}
      stores={query.data}
      onPressAll={() => open('Tümü')}
      onPressMap={() => open('Harita')}
    />
  );
}
