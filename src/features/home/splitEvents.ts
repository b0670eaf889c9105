import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareSplitScreenViewParams } from '#/analytics/parameters/salesChannels';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Position } from '#/platform/position.types';
import type { Merchant, MerchantType } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';

import type { WidgetPage } from './data/widgetPage';
import { type Place, whereabouts } from './pageEvents';

const loginStatus = (isLoggedIn?: boolean) => ({ login_status: isLoggedIn ? 'Login' : 'Logout' });

/** Only take-away has a discount of its own. */
const discounts = (pickupDiscount?: string) => ({
  pikaro_discount: pickupDiscount,
  dorvel_discount: '',
});

export const splitScreenViewEvent = quietly(
  (
    channels: SalesChannel[] | undefined,
    isAddressAdded: boolean,
    isLocationPermitted: boolean | undefined,
    pickupDiscount: string | undefined,
    isLoggedIn: boolean | undefined,
    position: Position | undefined,
    place: Place | undefined,
    page: WidgetPage | undefined,
  ) => {
    const split = prepareSplitScreenViewParams(channels, isAddressAdded, isLocationPermitted);
    fullstoryEvent('split_screen_view', {
      ...prepareChannelInfoParamsForEvents('Split', isLoggedIn, 'Split'),
      ...split,
      ...whereabouts(position, place),
      restaurant_view_status: Boolean(page?.widgets?.length),
    });
    logEvent('split_screen_view', {
      ...loginStatus(isLoggedIn),
      ...discounts(pickupDiscount),
      ...split,
    });
    tagEngagementEvent('view_home_screen');
  },
);

export function usageTypeSelectionEvent(
  code: MerchantType,
  channels: SalesChannel[] | undefined,
  isAddressAdded: boolean,
  isLocationPermitted: boolean | undefined,
  pickupDiscount: string | undefined,
  isLoggedIn: boolean | undefined,
): void {
  const selection = {
    ...prepareChannelInfoParamsForEvents(code, isLoggedIn),
    ...prepareSplitScreenViewParams(channels, isAddressAdded, isLocationPermitted),
  };
  fullstoryEvent('usage_type_selection', selection);
  logEvent('usage_type_selection', { ...selection, ...discounts(pickupDiscount) });
  tagEngagementEvent('usage_type_selected', { login_type: code });
}

const walletCardEvent =
  (name: string) =>
  (isLoggedIn?: boolean, isWalletActive?: boolean): void =>
    fullstoryEvent(name, { ...loginStatus(isLoggedIn), wallet_is_activated: isWalletActive });

export const splitWalletClickEvent = walletCardEvent('split_wallet_click');
export const splitScreenQRClickEvent = walletCardEvent('split_qr_click');

/** "Confirm" opens the phone's settings; "Cancel" is sent each time the sheet has gone. */
export const locationBottomSheetViewEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  button: 'Confirm' | 'Cancel',
): void =>
  fullstoryEvent('location_bottomsheet_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    clicked_button: button,
  });
