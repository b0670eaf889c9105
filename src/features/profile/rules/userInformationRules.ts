/*
 * Builds the yup schema for the user information form, with the shared name rule applied to both
 * names.
 */
import { object, string } from 'yup';

import { personName } from '#/features/auth/rules/personName';
import { translate } from '#/i18n/translate';

/**
 * The field `lastname` takes its texts from the `surname` keys.
 */
const name = (field: 'firstname' | 'surname') =>
  personName({
    onlyLetters: translate(`userInformation.${field}.mustBeOnlyLetters`),
    required: translate(`userInformation.${field}.required`),
    min: translate(`userInformation.${field}.min`),
    max: translate(`userInformation.${field}.max`),
  });

/**
 * The pattern also demands a dot after the @, which turns down "deniz@example".
 */
export const userInformationRules = object({
  firstname: name('firstname'),
  lastname: name('surname'),
  email: string()
    .email(translate('userInformation.email.format'))
    .matches(/@[^.]*\./, translate('userInformation.email.format')),
});
