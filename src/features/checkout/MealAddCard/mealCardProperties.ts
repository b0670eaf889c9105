import type { TextKey } from '#/i18n/translate';
import type { IconName } from '#/ui/Icon/icons';

import { type MealCardCode, MealCardImageEnum, MealCardInputEnum } from '../rules/mealCards';

export interface MealCardForm {
  /** Of the header. */
  title: TextKey;
  icon: IconName;
  headerTitle: TextKey;
  description: TextKey;
  inputType: keyof typeof MealCardInputEnum;
}

/** What the form for a new card says, and asks for. */
export const MealCardProperties: Record<MealCardCode, MealCardForm> = {
  TicketCardOnline: {
    title: 'mealcards.ticketcard.pay',
    icon: MealCardImageEnum.TicketCardOnline,
    headerTitle: 'mealcard.ticketcard.headertitle',
    description: 'mealcard.ticketcard.description',
    inputType: MealCardInputEnum.credit_card,
  },
  MetropolCardOnline: {
    title: 'mealcards.metropol.pay',
    icon: MealCardImageEnum.MetropolCardOnline,
    headerTitle: 'mealcard.metropol.headertitle',
    description: 'mealcard.metropol.description',
    inputType: MealCardInputEnum.credit_card,
  },
  MultinetOnline: {
    title: 'mealcards.multinet.pay',
    icon: MealCardImageEnum.MultinetOnline,
    headerTitle: 'mealcard.multinet.headertitle',
    description: 'mealcard.multinet.description',
    inputType: MealCardInputEnum.phone,
  },
};
