import { useNavigation } from '@react-navigation/native';

import { useGetRestaurantWithoutPagination } from '#/features/discovery/data/restaurantLists';
import { SlugEnum } from '#/features/discovery/data/store';
import { useTranslate } from '#/i18n/translate';

import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';
import { MapPreview } from './MapPreview';

/** Shows where the nearest restaurants are, if there are any. */
export function NearRestaurantListMap({
  merchant,
  salesChannelId,
  location,
  ...turn
}: WidgetProps) {
  const navigation = useNavigation();
  const title = useTranslate()('home.near-restaurants.title');
  const query = useGetRestaurantWithoutPagination({
    slug: SlugEnum.restaurantsGetByLocation,
    params: { ...location, salesChannelId },
    queryKeys: [merchant],
    enabled: location !== undefined,
  });
  useRefreshTurn(turn, location && query);

  const stores = query.data?.data;
  if (!location || !stores?.length) return null;

  const open = () => navigation.navigate('RestaurantNearMe', { title });
  return (
    <MapPreview
      title={title}
      location={location}
      stores={stores}
      onPressAll={open}
      onPressMap={open}
    />
  );
}
