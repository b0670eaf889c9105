import { View } from 'react-native';

import { navigationRef } from '#/services/navigation/navigationRef';
import { Header } from '#/ui/Header/Header';
import { ScrollableTabViewTabs } from '#/ui/ScrollableTabViewTabs/ScrollableTabViewTabs';

import { tabsMenu, type WalletTab } from '../../data/tabsMenu';
import {
  resetWalletActivities,
  useWalletActivitiesTab,
  walletActivitiesTab,
} from '../../data/walletActivities';

/** The history's own header: the way to the filter, and the directions. */
export function WalletHeader({ title }: { title: string }) {
  const selected = useWalletActivitiesTab();
  const choose = (tab: WalletTab) => {
    walletActivitiesTab.write(tab);
    resetWalletActivities();
  };
  return (
    <View>
      <Header
        title={title}
        themeColor="brand-red"
        actions={[
          { source: 'filter', onPress: () => navigationRef.navigate('WalletActivitiesFilter') },
        ]}
      />
      <ScrollableTabViewTabs tabs={tabsMenu} selectedTab={selected} onTabChange={choose} />
    </View>
  );
}
