import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { untilKnown } from '#/services/query/untilKnown';

import { useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';
import type {
  WalletAccountLimit,
  WalletKycDetail,
  WalletPaymentSettings,
  WalletQuest,
} from './walletRecords';

export const accountLimits = answerQuery<WalletAccountLimit | null>({
  queryKey: walletKeyFactory.walletAccountLimit(),
  path: PaymentEndpointEnum.accountLimits,
});

export const useWalletAccountLimitQuery = () => useFetchByQuery(accountLimits);

const paymentSettings = answerQuery<WalletPaymentSettings>({
  queryKey: walletKeyFactory.getPaymentSettings(),
  path: PaymentEndpointEnum.appSettings,
});

/** The operator's switches, asked for once in a run. */
export const useWalletPaymentSettings = () =>
  useFetchByQuery({
    ...paymentSettings,
    staleTime: Infinity,
    // Without them parts of the wallet stay away.
    refetchInterval: untilKnown(10_000),
  });

const quests = answerQuery<WalletQuest[]>({
  needs: [],
  queryKey: walletKeyFactory.walletGetQuestList(),
  path: PaymentEndpointEnum.questList,
});

export const useWalletGetQuestList = () => useFetchByQuery(quests);

const kycDetail = answerQuery<WalletKycDetail | null>({
  queryKey: walletKeyFactory.getAccountKycDetail(),
  method: RequestMethodEnum.POST,
  path: PaymentEndpointEnum.accountKycDetail,
  params: {},
});

export const useWalletAccountGetKycDetailQuery = () => useFetchByQuery(kycDetail);

/** The identity form. The wallet service also wants fields that no screen asks for. */
export interface SubmitKycBody extends Required<WalletKycDetail> {
  motherName: string;
  fatherName: string;
  nationalDocumentTypeId: number;
  countryCode: string;
  sectorId: string;
  address: string;
  provinceId: string;
  city: string;
}

/** A refusal gives its reason in `data.message`. */
export const useSubmitKycFormMutation = (callbacks?: WalletCallbacks<unknown>) =>
  useWalletCall<unknown, SubmitKycBody>({
    ...callbacks,
    path: PaymentEndpointEnum.submitkyc,
    mutationKey: walletKeyFactory.submitKycForm(),
  });
