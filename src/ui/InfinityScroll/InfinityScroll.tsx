import { createContext, useContext, useEffect, useRef } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';

import { useTranslate } from '#/i18n/translate';

import { RefreshControl } from '../RefreshControl/RefreshControl';
import { useRefreshing } from '../RefreshControl/useRefreshing';
import { Row } from '../Row/Row';
import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { useSameFunction } from '../Touchable/useSameFunction';
import { Cell, OnRowDrawn } from './Cell';
import { OnlyWhenNew } from './OnlyWhenNew';

/** How it stands with the page after those that a list shows. */
export interface Paging {
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  /** The list says so at its end: without a word it would seem to end there. */
  hasNextPageFailed?: boolean;
}

/** All that isn't named here goes to the kit's own list. */
export interface InfinityScrollProps<Item> extends FlatListProps<Item>, Paging {
  /** Asks for the next page. */
  onEndReached?: () => void;
  onRefresh?: () => void;
  /** The end of a refetch ends the spinner of a pull. */
  isRefetching?: boolean;
}

/** How near the end the next page is due, in heights of the window. */
const END_THRESHOLD = 0.5;

interface NextPageState {
  isFetching: boolean;
  /** Asks again for a page that has failed. */
  retry?: () => void;
}

/** Known to the footer alone: the rows needn't draw again when the next page is asked for. */
const NextPage = createContext<NextPageState>({ isFetching: false });

const keyOfPlace = (_item: unknown, index: number) => String(index);

/**
 * What is new at the top of a list moves all else on, so that the next page begins with rows of the last one. Shown twice,
 * a payment looks as if it had been made twice.
 */
function eachOnce<Item>(rows: ArrayLike<Item>, keyOf: (row: Item, place: number) => string) {
  const known = new Set<string>();
  return Array.from(rows).filter((row, place) => {
    const key = keyOf(row, place);
    return !known.has(key) && known.add(key);
  });
}

/** The list for much data, whole or in pages. It fetches nothing itself: it says when the next page is due. */
export function InfinityScroll<Item>({
  hasNextPage,
  onEndReached,
  isFetchingNextPage = false,
  hasNextPageFailed = false,
  onRefresh,
  isRefetching = false,
  contentContainerStyle,
  data: rows,
  keyExtractor = keyOfPlace,
  ...listProps
}: InfinityScrollProps<Item>) {
  const [refreshing, startRefreshing] = useRefreshing(isRefetching);
  const data = rows && eachOnce(rows, keyExtractor);
  const count = data?.length;
  const lastRow = count ? data?.[count - 1] : undefined;

  const { onRowDrawn, ...place } = useNextPage({
    count,
    lastKey: count && lastRow !== undefined ? keyExtractor(lastRow, count - 1) : undefined,
    isFetching: isFetchingNextPage,
    hasFailed: hasNextPageFailed,
    ask: () => {
      if (hasNextPage !== true || isFetchingNextPage) return false;
      onEndReached?.();
      return true;
    },
  });
  const retry = hasNextPageFailed && !isFetchingNextPage ? onEndReached : undefined;
  const refresh = () => {
    startRefreshing();
    onRefresh?.();
  };

  return (
    <NextPage value={{ isFetching: isFetchingNextPage, retry }}>
      <OnRowDrawn value={onRowDrawn}>
        {/* It goes through all its rows whenever it is drawn. */}
        <OnlyWhenNew>
          <FlatList
            data={data}
            keyExtractor={keyExtractor}
            // Few rows at a time, and few beyond the window, keep long lists smooth.
            initialNumToRender={15}
            maxToRenderPerBatch={2}
            updateCellsBatchingPeriod={33}
            windowSize={5}
            // The list asks for no page with this: from so near on it draws as fast as it can, and scrolling stutters.
            // By itself it would hurry while a whole window of rows still lies ahead.
            onEndReachedThreshold={0.5}
            CellRendererComponent={Cell}
            {...listProps}
            contentContainerStyle={[
              styles.content,
              contentContainerStyle,
              hasNextPage && styles.asHighAsItsRows,
              count === 0 && listProps.ListEmptyComponent ? styles.edgeless : undefined,
            ]}
            showsVerticalScrollIndicator={false}
            {...place}
            refreshControl={
              onRefresh && <RefreshControl refreshing={refreshing} onRefresh={refresh} />
            }
            ListFooterComponent={hasNextPage || isFetchingNextPage ? Footer : null}
          />
        </OnlyWhenNew>
      </OnRowDrawn>
    </NextPage>
  );
}

function Footer() {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const { isFetching, retry } = useContext(NextPage);
  return (
    <Row gap={8} style={styles.footer} aria-live="polite">
      {isFetching && (
        <ActivityIndicator size="large" color={colors[themeColor]} testID="nextPageSpinner" />
      )}
      {retry && (
        <>
          <CustomText color="BW-stone">{t('BE.unExpectedError')}</CustomText>
          <CustomText color={themeColor} weight="bold" accessibilityRole="button" onPress={retry}>
            {t('network.button.try-again')}
          </CustomText>
        </>
      )}
    </Row>
  );
}

interface Rows {
  /** How many rows there are. */
  count?: number;
  /** Of the last row; absent where there is none. */
  lastKey?: string;
  isFetching: boolean;
  hasFailed: boolean;
  /** Asks for the next page, where there is one, and says whether it did. */
  ask: () => boolean;
}

/**
 * Watches how much of the list lies below its window, and asks for each page once. The kit's own notice does not
 * come for a first page that leaves the window half empty. A page that has failed is asked for again with the
 * next scroll, not without end.
 */
function useNextPage({ count, lastKey, isFetching, hasFailed, ask }: Rows) {
  const drawn = useRef(new Set<string>());
  const sizes = useRef({ content: 0, window: 0, offset: 0 });
  const last = useRef({ count, isAsked: false, hasFailed });

  // Rows are drawn a few at a time, and those to come take no room yet.
  const hasAllRows = () => lastKey === undefined || drawn.current.has(lastKey);

  const look = useSameFunction((seen: Partial<typeof sizes.current> = {}) => {
    const { content, window, offset } = Object.assign(sizes.current, seen);
    // Without a size, the rows are not measured yet, or the browser hides the list beneath another page.
    const isMeasured = window > 0 && content > 0 && hasAllRows();
    const isDue = isMeasured && content - offset - window < END_THRESHOLD * window;
    if (isDue && !last.current.isAsked && !last.current.hasFailed) last.current.isAsked = ask();
  });

  useEffect(() => {
    const hasGrown = last.current.count !== count;
    last.current = { count, isAsked: isFetching, hasFailed };
    // New rows have yet to be measured, which brings another look.
    if (!hasGrown) look();
  }, [count, isFetching, hasFailed, look]);

  return {
    onRowDrawn: useSameFunction((key: string) => void drawn.current.add(key)),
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
  // An empty page has margins of its own, and its button the place of all main buttons.
  edgeless: { padding: 0, paddingTop: 0, paddingHorizontal: 0 },
  // Rows that leave room in the window would change no size, and nobody would look whether the next page is due.
  asHighAsItsRows: { flexGrow: 0 },
  // The room stays while there is more. A list that changes its length says again that its end is
  // reached, so that a page that fails would be asked for without end.
  footer: { justifyContent: 'center', height: 44, paddingTop: 8 },
});
