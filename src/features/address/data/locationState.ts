import { clientState } from '#/services/query/clientState';

import type { PickupAddress } from './address';
import { refreshLocationDependentLists } from './locationDependentLists';

/** Whether the app may use the phone's position and the phone has one. Absent while nobody has looked yet. */
export const locationPermission = clientState<boolean | undefined>(['permission'], undefined);
export const useGetLocationPermissionStatus = locationPermission.use;

const pickupAddress = clientState<PickupAddress | undefined>(['pickup-address'], undefined);

/** Where take-away orders are looked for. */
export const useGetPickupAddress = pickupAddress.use;
export const readPickupAddress = pickupAddress.read;

export function writePickupAddress(address: PickupAddress): void {
  pickupAddress.write(address);
  refreshLocationDependentLists();
}

/** Whether the home screen may still open the address chooser by itself. */
export const showAtLocationModal = clientState<boolean>(['show-at-location-modal'], true);
export const useShowAtLocationModal = showAtLocationModal.use;

/** Whether the sheet about an unverified address may still be shown. */
export const showBottomSheetUnverifiedAddress = clientState<boolean>(
  ['show-bottomSheet-unverified-address'],
  true,
);
export const useShowBottomSheetUnverifiedAddress = showBottomSheetUnverifiedAddress.use;
