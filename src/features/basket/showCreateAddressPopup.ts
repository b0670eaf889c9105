import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';

/** Sends somebody who has no address yet to where addresses are added. */
export const showCreateAddressPopup = (): void =>
  Popup.show({
    title: translate('restaurantProduct.popupTitle'),
    description: translate('restaurantProduct.popupDescription'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('common.ok'),
    onPressPrimaryButton: () => {
      Popup.hide();
      navigationRef.navigate('MyAddresses');
    },
    secondaryButtonText: translate('restaurantDetail.bottomSheetSecondaryButton'),
    onPressSecondaryButton: () => {
      Popup.hide();
      CustomBottomSheet.hide();
    },
  });
