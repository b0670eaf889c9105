import { nationalNumber } from '#/services/format/phoneNumber';

import { countryCallingCodes } from './countries';

/** A number for the field, with its country apart. */
export interface Phone {
  telephone: string;
  countryCode: string;
  countryShortCode: string;
}

/** The one that people mean, of countries that share a calling code. The others' short codes have to be named. */
const MAIN_COUNTRIES = ['AU', 'CW', 'FI', 'GB', 'GP', 'IT', 'MA', 'NO', 'RE', 'RU', 'US'];

const countryOf = (callingCode: string | undefined, shortCode?: string) => {
  const sharing = countryCallingCodes.filter((country) => country.callingCode === callingCode);
  return (
    sharing.find(({ code }) => code === shortCode) ??
    sharing.find(({ code }) => MAIN_COUNTRIES.includes(code)) ??
    sharing[0]
  );
};

/** "+1876" is Jamaica's, though "+1" is a calling code, too. */
const callingCodeIn = (telephone: string) =>
  countryCallingCodes
    .map(({ callingCode }) => callingCode)
    .filter((callingCode) => telephone.startsWith(callingCode))
    .sort((one, other) => other.length - one.length)[0];

/**
 * Reads a saved number for a form. Its record may lack the country, or one of its codes: then the number tells, or it is
 * a Turkish one.
 */
export function phoneOf({ telephone = '', countryCode, countryShortCode }: Partial<Phone>): Phone {
  const country = countryOf(countryCode, countryShortCode) ?? countryOf(callingCodeIn(telephone));
  const { callingCode, code } = country ?? { callingCode: '+90', code: 'TR' };
  return {
    telephone: nationalNumber(telephone, callingCode),
    countryCode: callingCode,
    countryShortCode: code,
  };
}
