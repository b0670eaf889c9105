/*
 * Derives event fields from the list of sales channels and from the kind of address. The start
 * screen's fields combine whether delivery and pickup are active with the place of their cards.
 */
import { AddressDeliveryType, MerchantType } from '#/services/channel/merchant';
import type { SalesChannel } from '#/services/channel/salesChannel';

/**
 * The first channel with the code decides; without such a channel, or without a list, the answer
 * is false.
 */
const isActive = (code: MerchantType, channels?: SalesChannel[]) =>
  channels?.find(({ salesChannelCode }) => salesChannelCode === code)?.isActive === true;

export const getDeliveryStatus = (channels?: SalesChannel[]): boolean =>
  isActive(MerchantType.Delivery, channels);

export const getPickUpStatus = (channels?: SalesChannel[]): boolean =>
  isActive(MerchantType.Pickup, channels);

/** Which of the start screen's two cards is the channel's. */
export const findMerchantIndex = (
  channels: SalesChannel[] | undefined,
  code: MerchantType,
): 1 | 2 => (channels?.[0]?.salesChannelCode === code ? 1 : 2);

/**
 * With delivery first in the list, dv_location is 1 and pk_location is 2. The location permission
 * is sent under two keys.
 */
export const prepareSplitScreenViewParams = (
  channels?: SalesChannel[],
  isAddressAdded?: boolean,
  isLocationPermitted?: boolean,
) => ({
  dv_status: getDeliveryStatus(channels),
  pk_status: getPickUpStatus(channels),
  dv_location: findMerchantIndex(channels, MerchantType.Delivery),
  user_location_permission: isLocationPermitted,
  pk_location: findMerchantIndex(channels, MerchantType.Pickup),
  address_added: isAddressAdded,
  location_approve: isLocationPermitted,
});

/**
 * An undefined flag counts as false and gives DELIVERY_IN.
 */
export const prepareAddressForEvent = (isComeOut?: boolean) => ({
  address_type: isComeOut ? AddressDeliveryType.DELIVERY_OUT : AddressDeliveryType.DELIVERY_IN,
});
