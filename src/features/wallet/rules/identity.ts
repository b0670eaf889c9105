import { object, string } from 'yup';

import type { UserProfile } from '#/features/auth/data/profile';
import { translate } from '#/i18n/translate';

import type { SubmitKycBody } from '../data/walletAccount';
import type { WalletKycDetail } from '../data/walletRecords';

/** Who somebody is, as the identity card says. */
export interface Identity {
  name: string;
  surname: string;
  nationalId: string;
  /** A day of the calendar: "1990-05-03". */
  birthDate: string;
}

/** What the wallet service has on file; names that it lacks come from the user's profile. */
export const identityOf = (detail: WalletKycDetail = {}, profile: UserProfile = {}): Identity => ({
  name: detail.firstName || profile.firstname || '',
  surname: detail.lastName || profile.lastname || '',
  nationalId: detail.nationalId ?? '',
  birthDate: dayOf(detail),
});

function dayOf({ birthYear, birthMonth, birthDay }: WalletKycDetail): string {
  if (!birthYear || !birthMonth || !birthDay) return '';
  return [birthYear, birthMonth, birthDay].map((part) => String(part).padStart(2, '0')).join('-');
}

/** The service also wants fields that nobody is asked for. */
export function kycBodyOf({ name, surname, nationalId, birthDate }: Identity): SubmitKycBody {
  const [birthYear = 0, birthMonth = 0, birthDay = 0] = birthDate.split('-').map(Number);
  return {
    firstName: name,
    lastName: surname,
    nationalId,
    birthYear,
    birthMonth,
    birthDay,
    motherName: '',
    fatherName: '',
    nationalDocumentTypeId: 1,
    countryCode: 'TR',
    sectorId: '0',
    address: 'address',
    provinceId: '0',
    city: 'city',
  };
}

const required = translate('wallet.kycForm.form.validations.required');

export const identityRules = object({
  name: string().required(required).min(2, translate('userInfo.errorMinTextFirstname')),
  surname: string().required(required).min(2, translate('userInfo.errorMinTextLastname')),
  nationalId: string()
    .required(required)
    .length(11, translate('wallet.kycForm.form.validations.wrongTCNumber')),
  birthDate: string().required(required),
});
