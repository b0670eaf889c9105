import { TabNavigator } from './TabNavigator';
import { mainTabs } from './tabTable';
import { useTabsChannel } from './useTabsChannel';

export const BottomNavigator = () => useTabsChannel() && <TabNavigator tabs={mainTabs} />;
