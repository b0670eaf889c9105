import { object, string } from 'yup';

import { translate } from '#/i18n/translate';

const LETTERS = /^[a-zA-ZçşıöğüÇŞİÖĞÜ\s.]+$/;

const name = (field: 'firstname' | 'surname') =>
  string()
    .matches(LETTERS, translate(`userInformation.${field}.mustBeOnlyLetters`))
    .required(translate(`userInformation.${field}.required`))
    .min(2, translate(`userInformation.${field}.min`))
    .max(50, translate(`userInformation.${field}.max`));

export const userInformationRules = object({
  firstname: name('firstname'),
  lastname: name('surname'),
  email: string()
    .email(translate('userInformation.email.format'))
    .matches(/@[^.]*\./, translate('userInformation.email.format')),
});
