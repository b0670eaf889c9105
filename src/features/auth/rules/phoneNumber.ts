import { object, string } from 'yup';

import { translate } from '#/i18n/translate';

/** Counted as typed, blanks included, and the same for every country. A wrong length has no words. */
export const phoneNumberRules = object({
  phoneNumber: string()
    .required(() => translate('userInfo.errorRequiredTextPhone'))
    .length(10, ''),
});

export const AuthErrorEnum = {
  /** The code that was sent before is still good. */
  RequestInWaitingTime: 'RequestInWaitingTime',
} as const;
