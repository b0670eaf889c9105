import { CommonActions } from '@react-navigation/native';

import { currentMerchant, type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';

/** Opens any screen, as a press on the way there would, or answers that the app isn't ready for it. */
function openScreen(
  name: string,
  params?: object,
  channel: Merchant = MerchantEnum.Split,
): boolean {
  if (!navigationRef.isReady()) return false;
  const { routeNames = [] } = navigationRef.getRootState() ?? {};
  if (!routeNames.includes(name)) {
    throw new Error(`There is no route "${name}". The routes are ${routeNames.join(', ')}.`);
  }
  if (channel !== MerchantEnum.Split) {
    currentMerchant.write(channel);
    navigationRef.navigate('MainTab', { screen: 'Home' });
  }
  navigationRef.dispatch(CommonActions.navigate(name, params));
  return true;
}

// Journeys and `npm run look` work from outside the page and reach it through the window.
Object.assign(globalThis, { openScreen });
