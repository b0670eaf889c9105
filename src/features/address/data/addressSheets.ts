import { clientState } from '#/services/query/clientState';

/** Whether the home screen may still open the address chooser by itself. */
export const showAtLocationModal = clientState<boolean>(['show-at-location-modal'], true);
export const useShowAtLocationModal = showAtLocationModal.useValue;

/** Whether the sheet about an unverified address may still be shown. */
export const showBottomSheetUnverifiedAddress = clientState<boolean>(
  ['show-bottomSheet-unverified-address'],
  true,
);
export const useShowBottomSheetUnverifiedAddress = showBottomSheetUnverifiedAddress.useValue;
