import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareAddressForEvent } from '#/analytics/parameters/salesChannels';
import { getDifferentKeys } from '#/analytics/parameters/tools';
import { translate } from '#/i18n/translate';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { MyAddress } from './data/myAddresses';
import type { UserAddress } from './data/userAddress';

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

// The user's own addresses

const MY_ADDRESSES = 'Dorvel Address Page';
const SHEET = 'Address Bottom Sheet';

export function myAddressesPageViewEvent(
  merchant: Merchant,
  isComeOut: boolean,
  addresses: MyAddress[],
): void {
  // The names are those that the services know, blanks and quotation mark included.
  fullstoryEvent(' my_addresses_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, 'Address Page”'),
    ...prepareAddressForEvent(isComeOut),
    address_count: addresses.length,
  });
  tagEngagementEvent('address_selected_from_map');
}

export const addressChangedViewEvent = (
  merchant: Merchant,
  addressId: string,
  isFromSheet: boolean,
  isComeOut?: boolean,
): void =>
  fullstoryEvent('address_changed', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, isFromSheet ? SHEET : MY_ADDRESSES),
    ...prepareAddressForEvent(isComeOut),
    address_id: addressId,
  });

export const selectAddressEventForFirebase = (merchant: Merchant, isLoggedIn?: boolean): void =>
  logEvent('select_address', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));

export const addAddressButtonClickEvent = (
  merchant: Merchant,
  isFromSheet: boolean,
  isComeOut: boolean,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('add_address_button_click', {
    ...prepareChannelInfoParamsForEvents(
      merchant,
      isLoggedIn,
      isFromSheet ? SHEET : 'Address Page',
    ),
    ...prepareAddressForEvent(isComeOut),
  });

export const updateAddressButtonClickEvent = (
  merchant: Merchant,
  isFromSheet: boolean,
  addressId: string,
  isComeOut?: boolean,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('update_address_button_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, isFromSheet ? SHEET : MY_ADDRESSES),
    address_id: addressId,
    ...prepareAddressForEvent(isComeOut),
  });

export function addressUpdatedEvent(
  merchant: Merchant,
  values: UserAddress,
  saved?: UserAddress,
  isLoggedIn?: boolean,
): void {
  fullstoryEvent('address_updated', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    ...prepareAddressForEvent(values.isComeOut),
    address_id: values.id,
    updated_section: getDifferentKeys(values, saved),
  });
}

export const deleteAddressIconClickEvent = (): void => fullstoryEvent('delete_address_icon_click');
export const insiderDeleteAddress = (): void => tagEngagementEvent('address_delete');
export const addressDeletedEvent = (): void => fullstoryEvent(' address_deleted');

// Picking a place

export function confirmLocationButtonClickEvent(
  merchant: Merchant,
  isLoggedIn: boolean,
  isComeOut?: boolean,
): void {
  const parameters = prepareChannelInfoParamsForEvents(merchant, isLoggedIn);
  fullstoryEvent('confirm_location_button_click', {
    ...parameters,
    ...prepareAddressForEvent(isComeOut),
  });
  logEvent('address_selected_from_map', parameters);
}

export const insiderMapAddressSearch = (
  city?: string,
  district?: string,
  neighbourhood?: string,
): void => tagEngagementEvent('map_adress_search', { city, district, neighbourhood });
