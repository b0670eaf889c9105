import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';

/** What people are asked whose basket cannot come along to another place. */
export const questionAboutBasket = (onConfirm: () => void): PopupOptions => ({
  topIcon: 'danger_circle',
  title: translate('checkout.address.addressChangeInfo.title'),
  description: translate('checkout.address.addressChangeInfo.description'),
  primaryButtonText: translate('checkout.address.confirm'),
  onPressPrimaryButton: onConfirm,
  secondaryButtonText: translate('checkout.address.cancel'),
  onPressSecondaryButton: () => Popup.hide(),
  buttonGrid: 'horizontal',
});
