import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';

/** Says that the message with the link has gone out. */
export const showEmailPopup = (): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    hasIconColor: false,
    title: translate('userInformation.popup.success.title'),
    description: translate('userInformation.popup.success.description'),
    primaryButtonText: translate('userInformation.popup.success.ok'),
    buttonColor: 'primary',
  });
