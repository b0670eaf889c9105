import { boolean, object, string } from 'yup';

import { translate } from '#/i18n/translate';

import { personName } from './personName';

export interface NewUser {
  firstname: string;
  lastname: string;
  referralCode: string;
  userContract: boolean;
  isSmsPermitted: boolean;
}

export const NEW_USER: NewUser = {
  firstname: '',
  lastname: '',
  referralCode: '',
  userContract: true,
  isSmsPermitted: false,
};

export const newUserRules = object({
  firstname: personName({
    onlyLetters: translate('userInfo.mustBeOnlyLetters'),
    required: translate('userInfo.errorRequiredTextFirstname'),
    min: translate('userInfo.errorMinTextFirstname'),
    max: translate('userInfo.errorMaxTextFirstname'),
  }),
  lastname: personName({
    onlyLetters: translate('userInfo.mustBeOnlyLetters'),
    required: translate('userInfo.errorRequiredTextLastname'),
    min: translate('userInfo.errorMinTextLastname'),
    max: translate('userInfo.errorMaxTextLastname'),
  }),
  referralCode: string(),
  userContract: boolean().oneOf([true]),
  isSmsPermitted: boolean(),
});

/** One blank between two names, none in front of the first. */
export const cleanName = (text: string): string => text.replace(/\s{2,}/g, ' ').trimStart();
