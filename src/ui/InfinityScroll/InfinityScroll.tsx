import { useState } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, StyleSheet } from 'react-native';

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

/** The list for data that comes in pages. It fetches nothing itself: it says when the next page is due. */
export function InfinityScroll<Item>({
  hasNextPage,
  onEndReached,
  isFetchingNextPage,
  onRefresh,
  isRefetching = false,
  contentContainerStyle,
  ...listProps
}: InfinityScrollProps<Item>) {
  const { themeColor } = useTheme();
  const [refreshing, startRefreshing] = useRefreshing(isRefetching);

  const askForMore = () => {
    if (hasNextPage !== true) return;
    onEndReached?.();
    Loading.hide();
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
      onEndReached={askForMore}
      onEndReachedThreshold={0.5}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
      ListFooterComponent={
        isFetchingNextPage ? (
          <ActivityIndicator size="large" color={colors[themeColor]} testID="nextPageSpinner" />
        ) : null
      }
    />
  );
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
});
