import { TabNavigator } from './TabNavigator';
import { mainTabs } from './tabTable';

export const BottomNavigator = () => <TabNavigator tabs={mainTabs} />;
