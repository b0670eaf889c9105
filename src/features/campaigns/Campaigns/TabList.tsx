import { StyleSheet, View } from 'react-native';

import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { useIsNarrow } from '#/ui/theme/useIsNarrow';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { CampaignTab } from '../rules/campaignTabs';

interface TabListProps {
  tabs: CampaignTab[];
  activeTab?: CampaignTab;
  setActiveTab: (code: CampaignTab['code']) => void;
}

/** One tab for each channel, side by side. */
export function TabList({ tabs, activeTab, setActiveTab }: TabListProps) {
  const { themeColor } = useTheme();
  const isNarrow = useIsNarrow();
  return (
    <View style={styles.strip} accessibilityRole="tablist">
      {tabs.map(({ code, label }) => {
        const isActive = code === activeTab?.code;
        return (
          <Touchable
            key={code}
            accessibilityRole="tab"
            aria-selected={isActive}
            onPress={() => setActiveTab(code)}
            style={[
              styles.tab,
              isNarrow && styles.fitted,
              isActive && { borderColor: colors[themeColor] },
            ]}
          >
            <CustomText
              typography="Subtitle1"
              weight={isActive ? 'bold' : 'regular'}
              color={isActive ? themeColor : 'BW-smoke'}
              textAlign="center"
              numberOfLines={1}
            >
              {label}
            </CustomText>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', paddingHorizontal: 16 },
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    paddingVertical: 10,
    borderBottomWidth: 2,
    borderColor: colors['BW-lilia'],
  },
  // The longest name needs some of the others' room.
  fitted: { flexBasis: 'auto' },
});
