import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareAddressForEvent } from '#/analytics/parameters/salesChannels';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';
import { getAddressTypeLabel } from '#/services/enums/addressType';

import type { UserAddress } from './data/userAddress';

// The page for a new address

export const addAddressPageViewEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent('add_adress_page_view', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));

export const addressTypeClickEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  isComeOut: boolean,
): void =>
  fullstoryEvent('address_type_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    clicked_item: prepareAddressForEvent(isComeOut).address_type,
  });

export const addAddressClickEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  isComeOut: boolean | undefined,
  addressId: string,
): void =>
  fullstoryEvent('add_address_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    ...prepareAddressForEvent(isComeOut),
    address_id: addressId,
  });

export function addressAddedEvent(address: UserAddress, userId?: string): void {
  fullstoryEvent('address_added', {
    ...prepareAddressForEvent(address.isComeOut),
    address_id: address.id,
    address_name: address.name,
    address_category: getAddressTypeLabel(address.type),
    address_city_id: address.cityId,
    address_city_name: address.city,
    address_district_id: address.districtId,
    address_district_name: address.district,
    address_neighborhood_name: address.neighbourhood,
    address_street_name: address.street,
    address_telephone: address.telephone,
    address_description: address.description,
    user_id: userId,
  });
  tagEngagementEvent('address_successful');
}

// What people fill in

export const addressTypeSelectedEventForFirebase = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  type: string,
): void =>
  logEvent('address_type_selected', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    address_type: type,
  });

export const buildingNameFilledEventForFirebase = (
  merchant: Merchant,
  isLoggedIn?: boolean,
): void => logEvent('buildingName_filled', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));

export type FieldEvent = (merchant: Merchant, isLoggedIn?: boolean, isComeOut?: boolean) => void;

const fieldEvent =
  (name: string): FieldEvent =>
  (merchant, isLoggedIn, isComeOut) =>
    logEvent(name, {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      address_type: isComeOut ? 'Sefrano' : 'Kormila',
    });

export const addressSuccessfulEventForFirebase = fieldEvent('address_successful');
export const citySelectedEventForFirebase = fieldEvent('city_selected');
export const districtSelectedEventForFirebase = fieldEvent('district_selected');
export const neighborhoodSelectedEventForFirebase = fieldEvent('neighborhood_selected');
export const streetFilledEventForFirebase = fieldEvent('street_filled');
export const flatNoFilledEventForFirebase = fieldEvent('flat_no_filled');
export const addressDescFilledEventForFirebase = fieldEvent('adress_desc_filled');

export const apartmentNoFilledEventForFirebase: FieldEvent = (...filled) => {
  fieldEvent('apartment_no_filled')(...filled);
  tagEngagementEvent('apartment_no_filled');
};

/** The form fills these in from the pin. */
export const commonFunctionForAddress: FieldEvent = (...filled) => {
  citySelectedEventForFirebase(...filled);
  districtSelectedEventForFirebase(...filled);
  neighborhoodSelectedEventForFirebase(...filled);
  streetFilledEventForFirebase(...filled);
  apartmentNoFilledEventForFirebase(...filled);
};

const nameEvent =
  (event: string) =>
  (name: string): void =>
    tagEngagementEvent(event, { name });

export const insiderCitySelected = nameEvent('city_selected');
export const insiderDistrictSelected = nameEvent('district_selected');
export const insiderNeighborhoodSelected = nameEvent('neighborhood_filled');
export const insiderStreetFilled = nameEvent('main_street_filled');
