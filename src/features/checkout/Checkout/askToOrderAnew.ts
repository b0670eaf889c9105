import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';

/** The card network may still take the money for the last order: nobody pays twice without having been told. */
export const askToOrderAnew = (order: () => void): void =>
  Popup.show({
    topIcon: 'danger_circle',
    title: translate('checkout.payment.open.title'),
    description: translate('checkout.payment.open.description'),
    primaryButtonText: translate('checkout.payment.open.button'),
    onPressPrimaryButton: () => {
      Popup.hide();
      order();
    },
    secondaryButtonText: translate('common.cancel'),
    onPressSecondaryButton: () => Popup.hide(),
  });
