import { fullstoryEvent } from '#/analytics/fullstory';
import type { UserProfile } from '#/features/auth/data/profile';
import { logEvent } from '#/platform/eventAnalytics';

import type { KYCStatus } from '../data/walletEnums';
import type { WalletKycDetail } from '../data/walletRecords';
import { type Identity, identityOf } from '../rules/identity';

const FORM_PAGE = 'WalletKycForm';
const STEPS_PAGE = 'WalletVerificationSteps';

export const kycFormPageViewEvent = (detail?: WalletKycDetail, profile?: UserProfile): void =>
  fullstoryEvent('w_user_information_page_view', {
    page: FORM_PAGE,
    wallet_user_first_name: detail?.firstName || profile?.firstname,
    wallet_user_surname: detail?.lastName || profile?.lastname,
    wallet_identity_number: Boolean(detail?.nationalId),
    wallet_user_birthdate: Boolean(detail?.birthYear),
    wallet_user_email: Boolean(profile?.email),
  });

/** Names what was sent with another value than the wallet service had. */
export function kycFormPageUpdatedEvent(sent: Identity, detail?: WalletKycDetail): void {
  const before = identityOf(detail);
  const names = {
    name: 'Name',
    surname: 'Surname',
    nationalId: 'IdentityNumber',
    birthDate: 'Birthdate',
  } as const;
  const fields = Object.keys(names) as (keyof typeof names)[];

  fullstoryEvent('w_user_information_updated', {
    page: FORM_PAGE,
    wallet_user_first_name: sent.name,
    wallet_user_surname: sent.surname,
    updated_information: fields
      .filter((field) => sent[field] !== before[field])
      .map((field) => names[field]),
  });
  logEvent('wallet_account_confirm', { step: 'approve', type: 'account_confirm' });
}

export function walletVerificationStepsViewEvent(kycStatus: KYCStatus = 0): void {
  fullstoryEvent('w_verification_steps_page_view', {
    page: STEPS_PAGE,
    verifiedStep: kycStatus / 10,
  });
  logEvent('wallet_account_confirm', { step: 'view', type: 'account_confirm' });
}

export const walletVerificationStepClickEvent = (step: string): void =>
  fullstoryEvent('w_verification_step_click', { page: STEPS_PAGE, clicked_step: step });
