import {
  type ReactElement,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type FlatList, Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BrandStoreStatus } from '#/features/discovery/data/store';
import { followScroll, resumeScroll } from '#/platform/scrollValue';
import { useWindowSize } from '#/platform/windowSize';
import { useStatusBar } from '#/ui/Header/useStatusBar';
import { useWhen } from '#/ui/Screen/useOnChange';
import { ScrollableTabViewTabs } from '#/ui/ScrollableTabViewTabs/ScrollableTabViewTabs';
import { colors } from '#/ui/theme/colors';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { MenuProduct, MenuTab } from '../data/storeCatalog';
import { HEADER_MIN_HEIGHT, TAB_BAR_HEIGHT } from '../rules/menuLayout';
import { menuRowsOf, type MenuRow } from '../rules/menuRows';
import { MenuLine } from './MenuLine';
import { RestaurantDetailBottom, type RestaurantDetailBottomProps } from './RestaurantDetailBottom';
import { RestaurantDetailHeader, type RestaurantDetailHeaderProps } from './RestaurantDetailHeader';
import { RestaurantHeaderButtons } from './RestaurantHeaderButtons';
import { SearchBackdrop } from './SearchBackdrop';
import { useMenuTabs } from './useMenuTabs';

/** Until the header has been measured. */
const FIRST_HEADER_HEIGHT = 150;
const SEARCHED_FROM = 3;

interface RestaurantDetailViewProps
  extends
    Omit<RestaurantDetailHeaderProps, 'animationValue' | 'insetTop' | 'disabled'>,
    Omit<RestaurantDetailBottomProps, 'storeId'> {
  tabsWithRestaurants: MenuTab[];
  /** Stands in the place of a menu that holds nothing. */
  empty: ReactElement;
  search: string;
  tabId?: string;
  onSearch: (text: string) => void;
  onStartSearch: () => void;
  onChangeTab: (tab: MenuTab, index: number) => void;
  /** A product, and the tab that is selected by then. */
  onNavigateProduct: (product: MenuProduct, tab: MenuTab | undefined, tabIndex: number) => void;
  onPressHeart: () => void;
  onPressOtherButton: () => void;
  onPressCloseButton: () => void;
}

/** A restaurant: its header, which makes room while people scroll, and its menu with a strip of tabs. */
export function RestaurantDetailView({
  tabsWithRestaurants: tabs,
  empty,
  tabId,
  onSearch,
  onStartSearch,
  onChangeTab,
  onNavigateProduct,
  onPressHeart,
  onPressOtherButton,
  onPressCloseButton,
  ...parts
}: RestaurantDetailViewProps) {
  const { restaurantDetail, search, basket, basketSummary } = parts;
  useStatusBar(true);
  const insets = useSafeAreaInsets();
  const window = useWindowSize();
  const list = useRef<FlatList<MenuRow>>(null);
  const [offset] = useState(() => new Animated.Value(0));
  const header = useRef<View>(null);
  const [headerHeight, setHeaderHeight] = useState(FIRST_HEADER_HEIGHT);
  const growHeader = (height = 0) => setHeaderHeight((known) => Math.max(known, height));
  // Before anything is drawn: all of the menu stands beneath the header, and would jump.
  useLayoutEffect(() => growHeader(header.current?.getBoundingClientRect?.().height), []);
  /** While somebody types, the menu stands still. */
  const [isTyping, setIsTyping] = useState(false);

  const { id, status, deliveryInfo, isFavorite } = restaurantDetail;
  const disabled =
    status === BrandStoreStatus.PassiveForSales || status === BrandStoreStatus.ComingSoon;
  const isOutOfReach = deliveryInfo?.isCoordinateInCoverage === false;
  const hasLines = (basket?.cart?.items?.length ?? 0) > 0;

  const pinned = HEADER_MIN_HEIGHT + insets.top + TAB_BAR_HEIGHT;
  const collapse = headerHeight - pinned;
  const rows = menuRowsOf(tabs);
  const { selectedIndex, selectTab, onScroll, userScroll } = useMenuTabs({
    list,
    tabs,
    search,
    tabId,
    header: headerHeight,
    pinned,
  });
  const collapsed = offset.interpolate({
    inputRange: [0, Math.max(collapse, 1)],
    outputRange: [0, Math.max(collapse, 1)],
    extrapolate: 'clamp',
  });

  const pressProduct = useSameFunction((product: MenuProduct) =>
    onNavigateProduct(product, tabs[selectedIndex], selectedIndex),
  );

  const pressTab = (tab: MenuTab, tabIndex: number) => {
    selectTab(tabIndex);
    onChangeTab(tab, tabIndex);
  };

  // Not as soon as the field has the focus: the list may be changing in the same moment, and would not move.
  useWhen(isTyping, () => {
    onStartSearch();
    selectTab(0);
  });

  const stopTyping = () => {
    Keyboard.dismiss();
    setIsTyping(false);
  };
  // Android has a gesture that takes the keyboard away and leaves the field as it is.
  const onKeyboardGone = useEffectEvent(stopTyping);
  useEffect(() => {
    const listener = Keyboard.addListener('keyboardDidHide', () => onKeyboardGone());
    return () => listener.remove();
  }, []);

  const pressBack = () => {
    if (!isTyping && search === '') return onPressCloseButton();
    stopTyping();
    if (!isTyping) onSearch('');
  };

  return (
    <View style={styles.page}>
      {/* Over the menu, yet read out before it. */}
      <RestaurantHeaderButtons
        insetTop={insets.top}
        animationValue={collapsed}
        parallaxTitle={restaurantDetail.name}
        search={search}
        isTyping={isTyping}
        isFavorite={isFavorite}
        onChangeSearchText={onSearch}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
        onPressCloseButton={pressBack}
        onPressSearchButton={() => setIsTyping(true)}
        onPressOtherButton={onPressOtherButton}
        setIsFavorite={onPressHeart}
      />
      <Animated.FlatList
        ref={list}
        testID="menu"
        data={rows}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <MenuLine
            row={item}
            disabled={disabled || isOutOfReach}
            onNavigateProduct={pressProduct}
          />
        )}
        getItemLayout={(_rows, index) => {
          const { y = 0, height = 0 } = rows[index] ?? {};
          return { index, length: height, offset: headerHeight + y };
        }}
        ListHeaderComponent={
          <View style={{ height: pinned }}>
            <View
              ref={header}
              style={[styles.header, { minHeight: headerHeight }]}
              onLayout={({ nativeEvent }) => growHeader(nativeEvent.layout.height)}
            >
              <RestaurantDetailHeader
                {...parts}
                animationValue={collapsed}
                insetTop={insets.top}
                disabled={disabled}
              />
              <View style={styles.filler} />
              <ScrollableTabViewTabs
                tabs={tabs}
                selectedTab={tabs[selectedIndex]}
                onTabChange={pressTab}
              />
            </View>
          </View>
        }
        stickyHeaderIndices={pinnedRows}
        ListEmptyComponent={empty}
        scrollEnabled={!isTyping}
        onScroll={followScroll(offset, collapse, onScroll)}
        {...userScroll}
        onLayout={resumeScroll}
        scrollEventThrottle={16}
        bounces={false}
        overScrollMode="never"
        initialNumToRender={8}
        maxToRenderPerBatch={4}
        updateCellsBatchingPeriod={16}
        windowSize={5}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingTop: collapse,
          paddingBottom: 40 + (hasLines ? 0 : insets.bottom),
          // So that the header can always make room.
          minHeight: window.height + Math.max(pinned, collapse),
        }}
      />
      {basketSummary?.totalAmount ? <RestaurantDetailBottom {...parts} storeId={id} /> : null}
      {isTyping && search.length < SEARCHED_FROM && (
        <View style={[styles.backdrop, { top: pinned - TAB_BAR_HEIGHT }]}>
          <SearchBackdrop onPress={stopTyping} />
        </View>
      )}
    </View>
  );
}

const keyOf = ({ key }: MenuRow) => key;
/** The list's header, which stays in sight. */
const pinnedRows = [0];

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: colors['BW-white'],
  },
  filler: { flex: 1 },
  backdrop: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
