import { nationalNumber } from '#/services/format/phoneNumber';

import { countryCallingCodes } from './countries';

/** A number for the field, with its country apart. */
export interface Phone {
  telephone: string;
  countryCode: string;
  countryShortCode: string;
}

/**
 * Reads a saved number for a form. Its record may lack the country, or one of its codes: then the number tells, or it is
 * a Turkish one.
 */
export function phoneOf({ telephone = '', countryCode, countryShortCode }: Partial<Phone>): Phone {
  const named = countryCallingCodes.filter(({ callingCode }) => callingCode === countryCode);
  const country =
    named.find(({ code }) => code === countryShortCode) ??
    named[0] ??
    countryCallingCodes.find(({ callingCode }) => telephone.startsWith(callingCode));
  const { callingCode, code } = country ?? { callingCode: '+90', code: 'TR' };
  return {
    telephone: nationalNumber(telephone, callingCode),
    countryCode: callingCode,
    countryShortCode: code,
  };
}
