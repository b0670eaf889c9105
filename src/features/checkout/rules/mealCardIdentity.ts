import { object, string } from 'yup';

import { translate } from '#/i18n/translate';

import type { MealCardCode } from './mealCards';

/** Sixteen digits with a blank after each four. */
export const CARD_LENGTH = 19;
const PHONE_LENGTH = 10;

/** How the cards of a provider begin. */
const MealCardValidationStartsWithCardPrefix: Partial<Record<MealCardCode, string>> = {
  TicketCardOnline: '60368190',
};

/** A card's number, or the telephone number that stands for it. A wrong length has no words. */
export function mealCardIdentityRules(code: MealCardCode) {
  const prefix = MealCardValidationStartsWithCardPrefix[code];
  return object({
    identity: string()
      .required(() => translate('mealCard.requiredIdentity'))
      .test({
        name: 'prefix',
        message: () => translate('mealCard.undefinedIdentity'),
        test: (text = '') => {
          const digits = text.replace(/\s/g, '');
          return !prefix || digits.length < prefix.length || digits.startsWith(prefix);
        },
      })
      .length(code === 'MultinetOnline' ? PHONE_LENGTH : CARD_LENGTH, ''),
  });
}

/** What of a typed card number counts, in groups of four. */
export const groupCardNumber = (text: string): string =>
  text
    .replace(/\D/g, '')
    .slice(0, CARD_LENGTH)
    .replace(/(\d{4})(?=\d)/g, '$1 ');
