import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import type { DeviceAddress } from './data/deviceAddress';
import type { LocationInfo } from './data/place';
import type { UserAddress } from './data/userAddress';
import { useGetDeviceAddress } from './data/deviceAddress';
import { useGetPickupAddress } from './data/pickupAddress';
import { useAddressList } from './data/myAddresses';
import { positionOf } from './rules/positionOf';

/**
 * For which place the user orders: a saved address, a guest's position, or where take-away is looked for.
 * `location` is what requests send; it is absent while no place is known. `deliveryLocation` never is the
 * take-away place.
 */
export function useAddress() {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const translate = useTranslate();
  const { saved, here, addresses, isKnown } = useAddressList();
  const pickupAddressData = useGetPickupAddress();
  const { data: deviceAddress } = useGetDeviceAddress(!isLoggedIn);

  const isPickup = merchant === MerchantEnum.Pickup;
  const deliveryAddressData = saved.find(({ selected }) => selected);
  const currentPlace = here?.selected ? here : undefined;
  const deliveryLocation = isLoggedIn
    ? positionOf(deliveryAddressData ?? currentPlace)
    : positionOf(deviceAddress?.location);

  const titleOfUser = titleOfAddress(deliveryAddressData) || titleOfPlace(currentPlace);
  const savedOrDeviceTitle = isLoggedIn ? titleOfUser : titleOfDevice(deviceAddress);
  const title = isPickup ? titleOfAddress(pickupAddressData) : savedOrDeviceTitle;
  // Whoever reads "add" before their addresses have come saves their home again.
  const withoutTitle =
    isPickup || !isLoggedIn || isKnown
      ? 'header.address.selectAddressFromMap'
      : 'address.bottomSheet.selectAddress';

  return {
    location: isPickup ? pickupAddressData?.location : deliveryLocation,
    deliveryLocation,
    addressTitle: title || translate(withoutTitle),
    addressHeader: (!isPickup && deliveryAddressData?.name) || translate('header.addressTitle'),
    locationInfo: {
      city: deliveryAddressData?.city ?? '',
      district: deliveryAddressData?.district ?? '',
      neighbourhood: deliveryAddressData?.neighbourhood ?? '',
    },
    /** Absent while orders go to where the phone is. */
    deliveryAddressData,
    myAddressData: addresses,
    pickupAddressData,
  };
}

type Names = Pick<UserAddress, 'neighbourhood' | 'district' | 'city'>;

/** Of a saved address, or of the place where take-away is looked for. */
const titleOfAddress = (address?: Names) =>
  address?.neighbourhood || address?.district || address?.city;

const titleOfPlace = (place?: LocationInfo) =>
  place?.neighbourhoodName || place?.countyName || place?.cityName;

const titleOfDevice = (address?: DeviceAddress | null) =>
  address?.district?.name || address?.county?.name || address?.city?.name;
