import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

import type { DeviceAddress } from './data/deviceAddress';
import type { MyAddress } from './data/myAddresses';
import type { PickupAddress } from './data/pickupAddress';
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
  const { addresses: myAddressData, isKnown } = useAddressList();
  const pickupAddressData = useGetPickupAddress();
  const { data: deviceAddress } = useGetDeviceAddress(!isLoggedIn);

  const isPickup = merchant === MerchantEnum.Pickup;
  const deliveryAddressData = myAddressData.find(({ selected }) => selected);
  const deliveryLocation = isLoggedIn
    ? positionOf(deliveryAddressData)
    : positionOf(deviceAddress?.location);

  const savedOrDeviceTitle = isLoggedIn
    ? titleOfAddress(deliveryAddressData)
    : titleOfDevice(deviceAddress);
  const title = isPickup ? titleOfPickup(pickupAddressData) : savedOrDeviceTitle;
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
    deliveryAddressData,
    myAddressData,
    pickupAddressData,
  };
}

/** Saved addresses have one set of names, the place where the phone is the other. */
const titleOfAddress = (address?: MyAddress) =>
  address?.neighbourhood ||
  address?.neighbourhoodName ||
  address?.district ||
  address?.countyName ||
  address?.city ||
  address?.cityName;

const titleOfDevice = (address?: DeviceAddress | null) =>
  address?.district?.name || address?.county?.name || address?.city?.name;

const titleOfPickup = (address?: PickupAddress) =>
  address?.neighbourhood || address?.district || address?.city;
