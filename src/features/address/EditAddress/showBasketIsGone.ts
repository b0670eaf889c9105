import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';

/** The restaurant doesn't deliver to the corrected address: people start anew. */
export function showBasketIsGone(): void {
  CustomBottomSheet.hide();
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('checkout.address.SuccessCartDelete.title'),
    description: translate('checkout.address.SuccessCartDelete.description'),
    primaryButtonText: translate('checkout.address.confirm'),
    onPressPrimaryButton: () => {
      CustomBottomSheet.hide();
      navigationRef.resetRoot({ routes: [{ name: 'Split' }] });
    },
  });
}
