import { refreshMembership } from '#/features/wallet/data/walletList';
import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { type EmptyBody, useWalletCall, type WalletCallbacks } from './walletCall';
import { walletKeyFactory } from './walletKeyFactory';
import type {
  WalletAccountLimit,
  WalletKycDetail,
  WalletPaymentSettings,
  WalletQuest,
} from './walletRecords';

export const useWalletAccountLimitQuery = () =>
  useFetchByQuery<WalletAccountLimit | null>({
    queryKey: walletKeyFactory.walletAccountLimit(),
    path: PaymentEndpointEnum.accountLimits,
  });

/** The operator's switches, asked for once in a run. */
export const useWalletPaymentSettings = () =>
  useFetchByQuery<WalletPaymentSettings>({
    queryKey: walletKeyFactory.getPaymentSettings(),
    path: PaymentEndpointEnum.appSettings,
    staleTime: Infinity,
    // Nobody else asks again, and without them parts of the wallet stay away.
    refetchInterval: ({ state }) => (state.data ? false : 10_000),
  });

export const useWalletGetQuestList = () =>
  useFetchByQuery<WalletQuest[]>({
    needs: [],
    queryKey: walletKeyFactory.walletGetQuestList(),
    path: PaymentEndpointEnum.questList,
  });

export const useWalletAccountGetKycDetailQuery = () =>
  useFetchByQuery<WalletKycDetail | null>({
    queryKey: walletKeyFactory.getAccountKycDetail(),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.accountKycDetail,
    params: {},
  });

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
export const useSubmitKycFormMutation = (callbacks: WalletCallbacks<unknown>) =>
  useWalletCall<unknown, SubmitKycBody>({
    ...callbacks,
    path: PaymentEndpointEnum.submitkyc,
    mutationKey: walletKeyFactory.submitKycForm(),
  });

/** Closes the wallet. The app's own account stays until it is deleted too. */
export const useWalletDeleteMyAccountMutation = () =>
  useFetchByMutation<unknown, EmptyBody>({
    mutationKey: walletKeyFactory.deleteMyAccount(),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.walletDeleteMyAccount,
    // After a failure too: the wallet may be gone although the answer got lost.
    onSettled: refreshMembership,
  });
