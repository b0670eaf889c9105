import type { NavigatorScreenParams } from '@react-navigation/native';

import type { MainTabParamList } from '#/app/navigation/routeParameters';
import { currentMerchant } from '../channel/merchant';
import { navigationRef } from './navigationRef';

/** Opens a tab with nothing beneath but the start page: the way back must not lead to the order's page again. */
export function leaveForTabs(tab: NavigatorScreenParams<MainTabParamList>): void {
  const merchant = currentMerchant.read();
  // Pages that end with the stack may leave no channel chosen.
  const forget = navigationRef.addListener('state', () => {
    forget();
    currentMerchant.write(merchant);
  });
  navigationRef.resetRoot({
    index: 1,
    routes: [{ name: 'Split' }, { name: 'MainTab', params: tab }],
  });
}
