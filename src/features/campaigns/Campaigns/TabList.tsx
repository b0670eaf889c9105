import { StyleSheet, View } from 'react-native';

import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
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
            style={[styles.tab, isActive && { borderColor: colors[themeColor] }]}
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
    flex: 1,
    paddingVertical: 10,
    borderBottomWidth: 2,
    borderColor: colors['BW-lilia'],
  },
});
