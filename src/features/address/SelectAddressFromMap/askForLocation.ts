import { translate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { Popup } from '#/ui/Popup/Popup';

import { openLocationSettings } from '../locationPermission';

/** The phone keeps its position to itself: offers to change that in its settings. */
export const askForLocation = (merchant: Merchant): void =>
  Popup.ask({
    topIcon: merchant === MerchantEnum.Pickup ? 'location_permission_blue' : 'location_permission',
    hasIconColor: false,
    title: translate('selectAddressFromMap.popupTitle'),
    description: translate('selectAddressFromMap.popupDescription'),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('selectAddressFromMap.popupPrimaryButton'),
    onPressPrimaryButton: () => void openLocationSettings(),
    secondaryButtonText: translate('selectAddressFromMap.popupSecondaryButton'),
  });
