import { useNavigation } from '@react-navigation/native';

import { useGetRestaurantWithoutPagination } from '#/features/discovery/data/restaurantLists';
import { idsOf, type Slug } from '#/features/discovery/data/store';
import { restaurantViewEvent } from '#/features/discovery/events';
import { RestaurantCard } from '#/features/discovery/RestaurantCard/RestaurantCard';
import { rowKeyOf } from '#/features/discovery/RestaurantCard/RestaurantListItem';
import { useOpenRestaurant } from '#/features/discovery/useOpenRestaurant';
import { type TextKey, useTranslate } from '#/i18n/translate';
import type { Pagination } from '#/services/http/apiResponse';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';
import { useReportInFront } from '#/ui/Screen/useReportInFront';

import { restaurantCategoryAllClickEvent } from '../contentEvents';
import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';
import { SeeAllTile } from './SeeAllTile';

interface RestaurantHorizontalListProps extends WidgetProps {
  /** Which restaurants the list is about. */
  slug: Slug;
  title: TextKey;
}

/** The first restaurants of a list, and the way to all of them. */
export function RestaurantHorizontalList({
  slug,
  title: titleKey,
  merchant,
  location,
  salesChannelId,
  ...turn
}: RestaurantHorizontalListProps) {
  const navigation = useNavigation();
  const title = useTranslate()(titleKey);
  const { isLoggedIn } = useAuthContext();
  const open = useOpenRestaurant({ merchant, type: slug, slug });
  const query = useGetRestaurantWithoutPagination({
    slug,
    params: { ...location, salesChannelId },
    queryKeys: [merchant],
    enabled: location !== undefined,
  });
  useRefreshTurn(turn, location && query);

  const stores = query.data?.data ?? [];
  useReportInFront(idsOf(query.data?.data), () =>
    restaurantViewEvent(merchant, stores, isLoggedIn, slug),
  );
  if (stores.length === 0) return null;

  const openAll = () => {
    restaurantCategoryAllClickEvent(merchant, currentRouteName(), slug);
    navigation.navigate('Restaurants', { title, slug });
  };

  return (
    <Card>
      <Carousel
        visibleHeader
        title={title}
        onAllPress={openAll}
        data={stores}
        keyExtractor={rowKeyOf}
        renderItem={({ item, index }) => (
          <RestaurantCard
            {...item}
            merchant={merchant}
            onPress={(cardMerchant) => open(item, index, cardMerchant)}
          />
        )}
        ListFooterComponent={
          hasMore(stores.length, query.data?.pagination) ? <SeeAllTile onPress={openAll} /> : null
        }
      />
    </Card>
  );
}

const hasMore = (count: number, { totalPageCount, pageSize }: Partial<Pagination> = {}) =>
  totalPageCount !== undefined && totalPageCount > 1 && totalPageCount * (pageSize ?? 0) !== count;
