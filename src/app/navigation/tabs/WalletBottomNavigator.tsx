import { useAuthContext } from '#/services/session/auth.context';

import { TabNavigator } from './TabNavigator';
import { walletTabs } from './tabTable';

/** Guests come for the campaigns, and have no wallet to go back to. */
export function WalletBottomNavigator() {
  const { isLoggedIn } = useAuthContext();
  return <TabNavigator tabs={walletTabs} leadsToFirst={isLoggedIn} />;
}
