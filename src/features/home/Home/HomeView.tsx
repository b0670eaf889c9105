import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Store } from '#/features/discovery/data/store';
import {
  RestaurantCardSwitch,
  type RestaurantLayout,
} from '#/features/discovery/RestaurantList/RestaurantCardSwitch';
import {
  type PressRestaurant,
  restaurantRows,
} from '#/features/discovery/RestaurantCard/RestaurantListItem';
import type { Position } from '#/platform/position.types';
import type { Announcement as AnnouncementEntry } from '#/services/appSettings/appSettings';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { InfinityScroll, type Paging } from '#/ui/InfinityScroll/InfinityScroll';
import { colors } from '#/ui/theme/colors';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { Announcement } from '../Announcement/Announcement';
import type { WidgetPage } from '../data/widgetPage';
import type { PagePull } from '../usePagePull';
import { useDrawnBlocks } from '../Widget/useDrawnBlocks';
import { Widget } from '../Widget/Widget';
import { ContentNotAvailable } from './ContentNotAvailable';

/** As many as fill the window. */
const BLOCKS_IN_VIEW = 3;

interface HomeViewProps extends Paging, PagePull {
  merchant: Merchant;
  announceData?: AnnouncementEntry[];
  widgetData?: WidgetPage;
  /** Nobody knows yet which widgets there are, or what is in the lists. */
  isWaiting: boolean;
  location?: Position;
  salesChannelId?: string;
  restaurantData?: Store[];
  fetchNextPage: () => void;
  onPressRestaurant: PressRestaurant;
  onPressFavorite: (storeId: string, isFavorite?: boolean) => void;
  /** The restaurants could not be read, or where to look for them. */
  hasFailed: boolean;
  /** False where nobody offers anything. */
  isContentAvailable: boolean;
}

export function HomeView({
  merchant,
  announceData,
  widgetData,
  isWaiting,
  location,
  salesChannelId,
  restaurantData = [],
  hasNextPage,
  fetchNextPage,
  onPressRestaurant,
  onPressFavorite,
  isPullToRefreshing,
  setPullToRefreshingForWidget,
  onRefresh,
  hasFailed,
  isContentAvailable: hadContent,
  ...paging
}: HomeViewProps) {
  const [layout, setLayout] = useState<RestaurantLayout>('vertical');
  // After a failure nobody knows.
  const isContentAvailable = hadContent || hasFailed;
  const drawnCount = useDrawnBlocks({
    count: widgetData?.widgets?.length ?? 0,
    first: BLOCKS_IN_VIEW,
    isWaiting,
  });
  // The restaurants stand beneath all widgets, and come after them.
  const isWhole = drawnCount === Infinity;
  const restaurants = isWhole && isContentAvailable ? restaurantData : [];
  // An empty take-away home stays blank.
  const hasNotice = !isContentAvailable && merchant !== MerchantEnum.Pickup;

  return (
    <InfinityScroll
      data={restaurants}
      {...restaurantRows({
        merchant,
        type: layout,
        onPressRestaurantCard: onPressRestaurant,
        onChangeisFavoriteValue: ({ id, isFavorite }) => onPressFavorite(id, isFavorite),
      })}
      // The widgets above them fill the window.
      initialNumToRender={2}
      {...paging}
      hasNextPage={isWhole && hasNextPage}
      onEndReached={fetchNextPage}
      onRefresh={onRefresh}
      isRefetching={isPullToRefreshing}
      style={styles.page}
      contentContainerStyle={[styles.content, restaurants.length > 0 && styles.aboveEnd]}
      ListEmptyComponent={
        hasFailed && isWhole ? (
          <FailedPage isSmall={widgetData !== undefined} onRetry={onRefresh} />
        ) : null
      }
      ListHeaderComponentStyle={!isContentAvailable && styles.whole}
      ListHeaderComponent={
        <>
          {/* Beneath the notice the widgets go on asking: the place may have something to offer again. */}
          <View style={[styles.widgets, hasNotice && styles.hidden]}>
            <Announcement data={announceData} merchant={merchant} />
            <Widget
              merchant={merchant}
              widgetData={widgetData}
              location={location}
              salesChannelId={salesChannelId}
              isPullToRefreshing={isPullToRefreshing}
              setPullToRefreshingForWidget={setPullToRefreshingForWidget}
              drawnCount={drawnCount}
            />
          </View>
          {restaurants.length > 0 && (
            <RestaurantCardSwitch
              layout={layout}
              totalRestaurantDataCount={restaurants.length}
              onToggleSwitch={setLayout}
            />
          )}
          {!isContentAvailable && <ContentNotAvailable />}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-pearl'] },
  content: { padding: 0, backgroundColor: colors['BW-white'] },
  aboveEnd: { paddingBottom: 16 },
  widgets: { gap: 8, backgroundColor: colors['BW-pearl'] },
  hidden: { display: 'none' },
  // As high as the list, so that the notice stands in its middle.
  whole: { flexGrow: 1 },
});
