import { useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { Loading } from '../Loading/Loading';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';

type ListProps =
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'style'
  | 'contentContainerStyle'
  | 'ListHeaderComponent'
  | 'ListHeaderComponentStyle'
  | 'ListEmptyComponent'
  | 'ItemSeparatorComponent'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'windowSize'
  | 'getItemLayout'
  | 'testID';

export interface InfinityScrollProps<Item> extends Pick<FlatListProps<Item>, ListProps> {
  hasNextPage?: boolean;
  /** Asks for the next page. */
  onEndReached?: () => void;
  isFetchingNextPage?: boolean;
  onRefresh?: () => void;
  /** The end of a refetch ends the spinner of a pull. */
  isRefetching?: boolean;
}

/** How near the end the next page is due, in heights of the window. */
const END_THRESHOLD = 0.5;

/** The list for data that comes in pages. It fetches nothing itself: it says when the next page is due. */
export function InfinityScroll<Item>({
  hasNextPage,
  onEndReached,
  isFetchingNextPage = false,
  onRefresh,
  isRefetching = false,
  contentContainerStyle,
  ...listProps
}: InfinityScrollProps<Item>) {
  const { themeColor } = useTheme();
  const [refreshing, startRefreshing] = useRefreshing(isRefetching);

  const askForMore = () => {
    if (hasNextPage !== true || isFetchingNextPage) return;
    onEndReached?.();
    Loading.hide();
  };
  // The list itself says only once in each length that its end is reached. After a failure the next scroll does.
  const [hasFailed, forgetFailure] = useFailedPage(isFetchingNextPage, listProps.data?.length);
  const retryNearEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (below >= END_THRESHOLD * layoutMeasurement.height) return;
    forgetFailure();
    askForMore();
  };
  const refresh = () => {
    startRefreshing();
    onRefresh?.();
  };

  return (
    <FlatList
      // Few rows beyond the window keep long lists smooth.
      initialNumToRender={15}
      maxToRenderPerBatch={15}
      windowSize={10}
      {...listProps}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      showsVerticalScrollIndicator={false}
      onEndReached={hasFailed ? undefined : askForMore}
      onEndReachedThreshold={END_THRESHOLD}
      onScroll={hasFailed ? retryNearEnd : undefined}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      ListFooterComponent={
        hasNextPage || isFetchingNextPage ? (
          <View style={styles.footer}>
            {isFetchingNextPage && (
              <ActivityIndicator size="large" color={colors[themeColor]} testID="nextPageSpinner" />
            )}
          </View>
        ) : null
      }
    />
  );
}

/** True from the end of a fetch that has brought nothing until the next one. */
function useFailedPage(isFetching: boolean, count?: number) {
  const [last, setLast] = useState({ isFetching, count, hasFailed: false });
  if (last.isFetching !== isFetching || last.count !== count) {
    const hasFailed = last.isFetching && !isFetching && last.count === count;
    setLast({ isFetching, count, hasFailed });
  }
  return [last.hasFailed, () => setLast({ ...last, hasFailed: false })] as const;
}

/** True from a pull until the refetch that it began has ended. */
function useRefreshing(isRefetching: boolean) {
  const [refreshing, setRefreshing] = useState(false);
  const [seen, setSeen] = useState(isRefetching);
  if (seen !== isRefetching) {
    setSeen(isRefetching);
    if (!isRefetching) setRefreshing(false);
  }
  return [refreshing, () => setRefreshing(true)] as const;
}

const styles = StyleSheet.create({
  // An empty page fills the list.
  content: { flexGrow: 1, padding: 16 },
  // The spinner's room stays while there is more. A list that changes its length says again that its end is
  // reached, so that a page that fails would be asked for without end.
  footer: { height: 36 },
});
