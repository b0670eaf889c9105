import { createContext, useContext, useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';

import { Loading } from '../Loading/Loading';
import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useRefreshing } from '../RefreshControl/useRefreshing';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { useSameFunction } from '../Touchable/useSameFunction';
import { Cell } from './Cell';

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
  | 'keyboardShouldPersistTaps'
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

/** Known to the footer alone: the rows needn't draw again when the next page is asked for. */
const IsFetchingNextPage = createContext(false);

/** The list for much data, whole or in pages. It fetches nothing itself: it says when the next page is due. */
export function InfinityScroll<Item>({
  hasNextPage,
  onEndReached,
  isFetchingNextPage = false,
  onRefresh,
  isRefetching = false,
  contentContainerStyle,
  ...listProps
}: InfinityScrollProps<Item>) {
  const [refreshing, startRefreshing] = useRefreshing(isRefetching);

  const place = useNextPage({
    count: listProps.data?.length,
    isFetching: isFetchingNextPage,
    ask: () => {
      if (hasNextPage !== true || isFetchingNextPage) return false;
      onEndReached?.();
      Loading.hide();
      return true;
    },
  });
  const refresh = () => {
    startRefreshing();
    onRefresh?.();
  };

  return (
    <IsFetchingNextPage value={isFetchingNextPage}>
      <FlatList
        // Few rows at a time, and few beyond the window, keep long lists smooth.
        initialNumToRender={15}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        windowSize={5}
        CellRendererComponent={Cell}
        {...listProps}
        contentContainerStyle={[
          styles.content,
          contentContainerStyle,
          hasNextPage && styles.asHighAsItsRows,
        ]}
        showsVerticalScrollIndicator={false}
        {...place}
        refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        ListFooterComponent={hasNextPage || isFetchingNextPage ? <Footer /> : null}
      />
    </IsFetchingNextPage>
  );
}

function Footer() {
  const { themeColor } = useTheme();
  return (
    <View style={styles.footer}>
      {useContext(IsFetchingNextPage) && (
        <ActivityIndicator size="large" color={colors[themeColor]} testID="nextPageSpinner" />
      )}
    </View>
  );
}

interface NextPage {
  /** How many rows there are. */
  count?: number;
  isFetching: boolean;
  /** Asks for the next page, where there is one, and says whether it did. */
  ask: () => boolean;
}

/**
 * Watches how much of the list lies below its window, and asks for each page once. The kit's own notice does not
 * come for a first page that leaves the window half empty. A page that has failed is asked for again with the
 * next scroll, not without end.
 */
function useNextPage({ count, isFetching, ask }: NextPage) {
  const sizes = useRef({ content: 0, window: 0, offset: 0 });
  const last = useRef({ count, isFetching, isAsked: false, hasFailed: false });

  const look = useSameFunction((seen: Partial<typeof sizes.current> = {}) => {
    const { content, window, offset } = Object.assign(sizes.current, seen);
    // Without a size, the rows are not measured yet, or the browser hides the list beneath another page.
    const isMeasured = window > 0 && content > 0;
    const isDue = isMeasured && content - offset - window < END_THRESHOLD * window;
    if (isDue && !last.current.isAsked && !last.current.hasFailed) last.current.isAsked = ask();
  });

  useEffect(() => {
    const hasGrown = last.current.count !== count;
    const hasFailed = last.current.isFetching && !isFetching && !hasGrown;
    last.current = { count, isFetching, isAsked: isFetching, hasFailed };
    // New rows have yet to be measured, which brings another look.
    if (!hasGrown) look();
  }, [count, isFetching, look]);

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => look({ window: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, height: number) => look({ content: height }),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, contentOffset, layoutMeasurement } = nativeEvent;
      last.current.hasFailed = false;
      look({
        content: contentSize.height,
        window: layoutMeasurement.height,
        offset: contentOffset.y,
      });
    },
  };
}

const styles = StyleSheet.create({
  // An empty page fills the list.
  content: { flexGrow: 1, padding: 16 },
  // Rows that leave room in the window would change no size, and nobody would look whether the next page is due.
  asHighAsItsRows: { flexGrow: 0 },
  // The spinner's room stays while there is more. A list that changes its length says again that its end is
  // reached, so that a page that fails would be asked for without end.
  footer: { height: 36 },
});
