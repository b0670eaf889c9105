import { useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { CustomText } from '../Text/Text';
import { type ColorName, colors } from '../theme/colors';
import { useTheme } from '../theme/ThemeProvider';
import { Touchable } from '../Touchable/Touchable';

export interface TabLabel {
  id: string;
  label: string;
}

interface ScrollableTabViewTabsProps<Tab extends TabLabel> {
  tabs: Tab[];
  selectedTab?: TabLabel;
  onTabChange: (tab: Tab, index: number) => void;
  backgroundColor?: ColorName;
  tabsStyle?: StyleProp<ViewStyle>;
}

/** A strip of tabs. The selected one comes into sight by itself, with the one before it. */
export function ScrollableTabViewTabs<Tab extends TabLabel>({
  tabs,
  selectedTab,
  onTabChange,
  backgroundColor = 'BW-white',
  tabsStyle,
}: ScrollableTabViewTabsProps<Tab>) {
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
      {tabs.map((tab, index) => {
        const isSelected = index === selected;
        return (
          <Touchable
            key={tab.id}
            activeOpacity={0.8}
            hitSlop={0}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => onTabChange(tab, index)}
            onLayout={({ nativeEvent: { layout } }) =>
              setPlaces((known) =>
                known[tab.id] === layout.x ? known : { ...known, [tab.id]: layout.x },
              )
            }
            style={[styles.tab, isSelected && { borderBottomColor: colors[themeColor] }]}
          >
            <CustomText typography="Subtitle1" color={isSelected ? themeColor : 'BW-smoke'}>
              {tab.label}
            </CustomText>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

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
