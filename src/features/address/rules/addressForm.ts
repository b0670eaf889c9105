import type { UserProfile } from '#/features/auth/data/profile';
import { phoneOf } from '#/ui/PhoneInput/phoneOf';

import type { LocationInfo } from '../data/place';
import type { Position } from '#/platform/position.types';
import type { UserAddress } from '../data/userAddress';

/** No county or neighbourhood is chosen. */
export const NOT_CHOSEN = -1;

/** What people fill in about an address, and the pin that it belongs to. */
export interface AddressFormValues extends Position {
  isComeOut: boolean;
  name: string;
  city: string;
  district: string;
  neighbourhood: string;
  street: string;
  buildingNumber: string;
  buildingName: string;
  floorNumber: string;
  flatNumber: string;
  description: string;
  /** Without the calling code. */
  telephone: string;
  type: number;
  cityId?: number;
  districtId?: number;
  neighbourhoodId?: number;
  countryCode: string;
  countryShortCode: string;
}

/** What the pin tells of an address. Ids come as numbers or as texts. */
const placeFields = (place?: LocationInfo) => ({
  city: place?.cityName ?? '',
  district: place?.countyName ?? '',
  neighbourhood: place?.neighbourhoodName ?? '',
  street: place?.roadName ?? '',
  buildingNumber: place?.doorNo ?? '',
  cityId: numberOf(place?.cityId),
  districtId: numberOf(place?.countyId),
  neighbourhoodId: numberOf(place?.neighbourhoodId),
});

const numberOf = (code?: number | string) => (code === undefined ? undefined : Number(code));

const nothingEntered = {
  isComeOut: false,
  name: '',
  city: '',
  district: '',
  neighbourhood: '',
  street: '',
  buildingNumber: '',
  buildingName: '',
  floorNumber: '',
  flatNumber: '',
  description: '',
  type: 1,
};

export const valuesForNewAddress = (
  pin: Position,
  isComeOut: boolean,
  place?: LocationInfo,
  profile?: UserProfile,
): AddressFormValues => ({
  ...nothingEntered,
  ...placeFields(place),
  ...phoneOf({ ...profile, telephone: profile?.telephoneNumber }),
  ...pin,
  isComeOut,
});

/** A saved address for the form, with the place of the pin that was set for it meanwhile. */
export const valuesOfSavedAddress = (
  address: UserAddress,
  pin?: { position: Position; place: LocationInfo },
): UserAddress & AddressFormValues => ({
  ...nothingEntered,
  ...address,
  ...phoneOf(address),
  ...(pin && { ...placeFields(pin.place), ...pin.position, forceAddressUpdate: false }),
});

/** As the back end keeps it: calling code and number in one. */
export const withCallingCode = <Values extends AddressFormValues>(values: Values): Values => ({
  ...values,
  telephone: `${values.countryCode}${values.telephone}`,
});

/** Whether an address lies in the county of its pin. Nobody compares neighbourhoods. */
export const isAtPin = (
  { cityId, districtId }: Pick<AddressFormValues, 'cityId' | 'districtId'>,
  place: LocationInfo,
): boolean => cityId === Number(place.cityId) && districtId === Number(place.countyId);
