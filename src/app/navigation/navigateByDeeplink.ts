import { findFocusedRoute, getActionFromState } from '@react-navigation/native';

import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { currentMerchant, MerchantChannelEnum, MerchantEnum } from '#/services/channel/merchant';
import { logger } from '#/services/logger/logger';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';

import { openFromChannel } from './channelOfLink';
import { getInitialURL, type LinkConditions } from './linkGuards';
import { decoded, pathOf, stateOfPath } from './linking';
import { linkTable } from './linkTable';

export { checkAllowedLink } from './linkGuards';

interface FollowedLink extends LinkConditions {
  deeplinkUrl?: string;
}

/** Takes the user where a link leads, or to the start route where the link is closed to them. */
export async function navigateByDeeplink({
  deeplinkUrl,
  location,
  isLoggedIn,
  isLocationPermissionGranted,
}: FollowedLink): Promise<void> {
  if (!deeplinkUrl) return;
  const link = await getInitialURL(deeplinkUrl, location, isLoggedIn, isLocationPermissionGranted);
  try {
    openPageOf(pathOf(link));
  } catch {
    // Links come from outside: one that cannot be read leads nowhere. Its text may hold a key.
    logger.warn('A link could not be read.');
  }
}

function openPageOf(path: string) {
  const channelBefore = currentMerchant.read();
  handleOrderQueries(decoded(path));
  selectChannel(decoded(path));

  const state = stateOfPath(path);
  const [target] = state?.routes ?? [];
  // The start follows the links that no other page takes.
  if (target?.name === 'Split') Object.assign(target, { params: { link: path } });
  const page = state && findFocusedRoute(state);
  // People may have left the camera on there. Who follows a link doesn't mean to pay what it has in view.
  if (page?.name === 'WalletPayWithQr') {
    Object.assign(page, { params: { isQrCodeScanner: 'false' } });
  }
  const action = target && getActionFromState({ routes: [target] }, linkTable);
  if (!action || !navigationRef.isReady()) return;
  // What stands open speaks to the page beneath it.
  Popup.leavePage();
  CustomBottomSheet.hide();
  openFromChannel(channelBefore, () => navigationRef.dispatch(action));
}

function handleOrderQueries(path: string) {
  if (!path.includes('orders')) return;
  const channelNumbers = path.includes('Pickup')
    ? MerchantChannelEnum.Pickup
    : MerchantChannelEnum.Delivery;
  void queryClient.invalidateQueries({
    queryKey: orderKeyFactory.getPreviousOrders(channelNumbers),
  });
  void queryClient.invalidateQueries({ queryKey: orderKeyFactory.getActiveOrders(channelNumbers) });
}

/** The courier's page names no channel: only what is delivered has a courier. */
const TO_DELIVERY = ['Delivery', 'QR', 'courier-tracking'];

function selectChannel(path: string) {
  if (path.includes('Pickup')) currentMerchant.write(MerchantEnum.Pickup);
  else if (TO_DELIVERY.some((word) => path.includes(word))) {
    currentMerchant.write(MerchantEnum.Delivery);
  }
}
