import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';
import { useSameFunction } from '../Touchable/useSameFunction';

interface TabLabel {
  id: string;
  label: string;
}

interface ScrollableTabViewTabsProps<Entry extends TabLabel> {
  tabs: Entry[];
  selectedTab?: TabLabel;
  onTabChange: (tab: Entry, index: number) => void;
  backgroundColor?: ColorName;
  tabsStyle?: StyleProp<ViewStyle>;
}

/** A strip of tabs. The selected one comes into sight by itself, with the one before it. */
export function ScrollableTabViewTabs<Entry extends TabLabel>({
  tabs,
  selectedTab,
  onTabChange,
  backgroundColor = 'BW-white',
  tabsStyle,
}: ScrollableTabViewTabsProps<Entry>) {
  const { themeColor } = useTheme();
  const strip = useRef<ScrollView>(null);
  /** Where each label begins. All are drawn, or the far ones could not be scrolled to. */
  const [places, setPlaces] = useState<Record<string, number>>({});

  const selected = tabs.findIndex(({ id }) => id === selectedTab?.id);
  const first = tabs[Math.max(selected - 1, 0)];
  const start = selected === -1 || !first ? undefined : places[first.id];
  useEffect(() => {
    if (start !== undefined) strip.current?.scrollTo({ x: start, animated: true });
  }, [start]);

  const press = useSameFunction(onTabChange);
  const place = useSameFunction(({ id }: Entry, x: number) =>
    setPlaces((known) => (known[id] === x ? known : { ...known, [id]: x })),
  );

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      role="tablist"
      style={[styles.strip, { backgroundColor: colors[backgroundColor] }, tabsStyle]}
      contentContainerStyle={styles.content}
    >
      {tabs.map((tab, index) => (
        <Tab
          key={tab.id}
          tab={tab}
          index={index}
          color={index === selected ? themeColor : undefined}
          onPress={press}
          onPlace={place}
        />
      ))}
    </ScrollView>
  );
}

interface TabProps<Entry extends TabLabel> {
  tab: Entry;
  index: number;
  /** Of the selected tab. */
  color?: ColorName;
  onPress: (tab: Entry, index: number) => void;
  onPlace: (tab: Entry, x: number) => void;
}

function TabView<Entry extends TabLabel>({ tab, index, color, onPress, onPlace }: TabProps<Entry>) {
  return (
    <Touchable
      activeOpacity={0.8}
      hitSlop={0}
      accessibilityRole="tab"
      aria-selected={color !== undefined}
      onPress={() => onPress(tab, index)}
      onLayout={({ nativeEvent }) => onPlace(tab, nativeEvent.layout.x)}
      style={[styles.tab, color && { borderBottomColor: colors[color] }]}
    >
      <CustomText typography="Subtitle1" color={color ?? 'BW-smoke'}>
        {tab.label}
      </CustomText>
    </Touchable>
  );
}

/** While a long menu scrolls, only the two tabs draw again that change their looks. */
const Tab = memo(TabView) as typeof TabView;

const styles = StyleSheet.create({
  strip: { height: 46, flexGrow: 0, flexShrink: 0 },
  content: { paddingHorizontal: 8 },
  tab: {
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    paddingBottom: 6,
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
});
