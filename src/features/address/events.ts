import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { translate } from '#/i18n/translate';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { MyAddress } from './data/myAddresses';

export const locationPermissionEvent = (permission: string, system: string, page: string): void =>
  fullstoryEvent('location_permission', { system, permission, page });

export const headerAddressContentClickEvent = (
  page: string,
  merchant: Merchant,
  addresses: MyAddress[],
): void =>
  fullstoryEvent('header_address_content_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    address_added: addresses.length > 0,
  });

// The sheet in which people choose where to deliver. A list that was not passed counts as one with addresses.

const hasAddress = (addresses?: MyAddress[]) => addresses?.length !== 0;

export const addressBottomSheetViewEvent = (
  addresses: MyAddress[] | undefined,
  isLocationPermitted: boolean,
  isAnyWithoutId: boolean,
  page: string,
): void =>
  fullstoryEvent('address_bottom_sheet_view', {
    page,
    bottomsheet_has_address: hasAddress(addresses),
    current_location_map_view: isLocationPermitted && !addresses && !isAnyWithoutId,
  });

export function addressBottomSheetButtonClickEvent(
  merchant: Merchant,
  page: string,
  button: string,
  isLoggedIn?: boolean,
  addresses?: MyAddress[],
): void {
  fullstoryEvent('address_bottom_sheet_button_click', { page, clicked_button: button });
  if (button !== translate('address.newAddress')) return;
  logEvent('add_address', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    existing_adress: hasAddress(addresses),
  });
}

export const currentLocationMapClickEvent = (page: string, addresses?: MyAddress[]): void =>
  fullstoryEvent('current_location_map_click', {
    page,
    bottomsheet_has_address: hasAddress(addresses),
  });
