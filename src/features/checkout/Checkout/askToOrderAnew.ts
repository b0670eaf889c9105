import { translate } from '#/i18n/translate';
import { Popup } from '#/ui/Popup/Popup';

/**
 * Nobody pays twice without having been told. "open": the last order may still be paid, or be placed.
 * "paid": it has taken the money for this one, and another way of paying is chosen.
 */
export const askToOrderAnew = (state: 'open' | 'paid', order: () => void): void =>
  Popup.ask({
    topIcon: 'danger_circle',
    title: translate(`checkout.payment.${state}.title`),
    description: translate(`checkout.payment.${state}.description`),
    primaryButtonText: translate(`checkout.payment.${state}.button`),
    onPressPrimaryButton: order,
    secondaryButtonText: translate('common.cancel'),
  });
