import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { translate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Popup } from '#/ui/Popup/Popup';

/** Opens the list of addresses for somebody whose order has none to go to. */
export const showCreateAddressPopup = (): void =>
  Popup.ask({
    title: translate('restaurantProduct.popupTitle'),
    description: translate('restaurantProduct.popupDescription'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('common.ok'),
    onPressPrimaryButton: () =>
      showAddressChooser({ isProductScreen: true, fromScreen: 'RestaurantDetail' }),
    secondaryButtonText: translate('restaurantDetail.bottomSheetSecondaryButton'),
    onPressSecondaryButton: () => CustomBottomSheet.hide(),
  });
