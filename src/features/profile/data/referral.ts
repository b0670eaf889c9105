import { ReferralInfoEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

/** What the user's invitations have brought. */
interface Referral {
  referralInfo?: {
    generatedReferralCode?: string;
    /** Loyalty money. */
    transactionAmount?: number;
  };
}

export const referralInfoFactory = { getReferralInfo: () => ['REFERRAL_INFO_KEY'] };

export const useReferralInfoQuery = (enabled?: boolean) =>
  useFetchByQuery<Referral>({
    queryKey: referralInfoFactory.getReferralInfo(),
    path: ReferralInfoEnum.referralInfo,
    enabled,
  });
