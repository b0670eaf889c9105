import { lazy, object, string } from 'yup';

import { translate } from '#/i18n/translate';

/** Street names, numbers with "/" and "-", and notes in brackets: all else confuses who prints the address. */
export const hasSpecialCharacters = (text = ''): boolean =>
  /[^A-Za-z0-9\s\-.,()/çğıöşüÇĞİÖŞÜ]/.test(text);

export const specialCharacterError = (): string => translate('addressAddForm.specialCharError');

const plain = string().test({
  name: 'plain',
  message: specialCharacterError,
  test: (text) => !hasSpecialCharacters(text),
});

const always = {
  name: string().required(() => translate('addressAddForm.validation.title')),
  city: string().required(() => translate('addressAddForm.validation.city')),
  district: string().required(() => translate('addressAddForm.validation.district')),
  neighbourhood: string().required(() => translate('addressAddForm.validation.neighborhood')),
  telephone: string().required(() => translate('addressAddForm.validation.phone')),
  countryCode: string().required(),
  countryShortCode: string().required(),
};

/** To the entrance of a building. */
export const deliveryToAddressValidation = object({
  ...always,
  street: plain.required(() => translate('addressAddForm.validation.street')),
  buildingNumber: plain.required(() => translate('addressAddForm.validation.building')),
  floorNumber: plain,
  flatNumber: plain.required(() => translate('addressAddForm.validation.apartment')),
});

/** To a spot outside, which the description tells. */
export const deliveryToOutSideValidation = object({
  ...always,
  street: plain,
  description: plain.required(() => translate('addressAddForm.validation.addressDefinition')),
});

export const addressRules = lazy(({ isComeOut }: { isComeOut?: boolean }) =>
  isComeOut ? deliveryToOutSideValidation : deliveryToAddressValidation,
);
