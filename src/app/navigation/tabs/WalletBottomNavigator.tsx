import { TabNavigator } from './TabNavigator';
import { walletTabs } from './tabTable';

export const WalletBottomNavigator = () => <TabNavigator tabs={walletTabs} />;
