import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';

/** The city or the county is not the pin's. */
export const showPinMismatch = (): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('addressAddForm.error.addressTitle'),
    description: translate('addressAddForm.error.notSave'),
    primaryButtonText: translate('common.edit'),
  });

/** The typed street lies so many metres from the pin. */
export const askAboutDistance = (distance: number, onSave: () => void): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate('addressAddForm.warning.addressTitle'),
    description: [
      translate('addressAddForm.warning.diffrentAddress').trim(),
      distance,
      translate('addressAddForm.warning.diffrentAddress2'),
      translate('addressAddForm.warning.askToSave'),
    ].join(' '),
    buttonGrid: 'horizontal',
    primaryButtonText: translate('common.save'),
    onPressPrimaryButton: onSave,
    secondaryButtonText: translate('common.edit'),
  });
