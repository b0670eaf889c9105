import { translate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { openLocationSettings } from './locationPermission';

interface LocationPermissionSheet {
  merchant: Merchant;
  /** Whoever gives no permission can still name a place. */
  onDecline: () => void;
  /** Hears whether people want to give it. */
  report?: (answer: 'Confirm' | 'Cancel') => void;
}

/** Asks for the position, without which the channel finds no restaurants. */
export function showLocationPermissionSheet({
  merchant,
  onDecline,
  report,
}: LocationPermissionSheet): void {
  const isPickup = merchant === MerchantEnum.Pickup;
  CustomBottomSheet.show({
    snapPoints: [422],
    activityIndicatorColor: isPickup ? 'brand-blue' : undefined,
    options: {
      topIcon: isPickup ? 'location_permission_blue_medium' : 'location_permission_medium',
      hasIconColor: false,
      merchant,
      title: translate('split.bottomSheetTitle'),
      description: translate('split.bottomSheetDescription'),
      primaryButtonText: translate('split.bottomSheetPrimaryButton'),
      onPressPrimaryButton: () => {
        void openLocationSettings();
        report?.('Confirm');
      },
      secondaryButtonText: translate('selectAddressFromMap.popupSecondaryButton'),
      onPressSecondaryButton: onDecline,
    },
    onClose: () => {
      report?.('Cancel');
      CustomBottomSheet.hide();
    },
  });
}
