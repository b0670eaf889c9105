import { translate } from '#/i18n/translate';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Toast } from '#/ui/Toast/Toast';

import { paymentChoice } from './data/paymentChoice';
import { chooseMealCard, type ChosenMealCard } from './rules/paymentChoice';

/** Takes a meal card for the order, and leads back to the checkout. */
export function payByMealCard(card: ChosenMealCard): void {
  Toast.show({ text: translate('mealcard.select.success.message'), icon: 'check_circle' });
  paymentChoice.change((now) => chooseMealCard(now, card));
  navigationRef.navigate('Checkout', {});
}
