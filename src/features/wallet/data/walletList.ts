import { refreshProfile, userProfile } from '#/features/auth/data/profile';
import { checkoutKeyFactory } from '#/features/checkout/data/checkoutKeyFactory';
import {
  CheckoutEndpointEnum,
  PaymentEndpointEnum,
  RequestMethodEnum,
} from '#/services/endpoints/endpoints';
import { formatAndAddCurrency } from '#/services/format/money';
import {
  answerQuery,
  changeAnswer,
  fetchAnswer,
  readAnswer,
  refreshAnswer,
} from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';
import { untilKnown } from '#/services/query/untilKnown';

import { accountLimits } from './walletAccount';
import type { EmptyBody } from './walletCall';
import { KYCStatus, WalletType } from './walletEnums';
import { walletKeyFactory } from './walletKeyFactory';
import type { WalletListEntry, WalletListResult } from './walletRecords';

/** The user's wallets with their balances, and how well the wallet service knows the user. */
export const walletList = answerQuery<WalletListResult | null>({
  queryKey: checkoutKeyFactory.getWalletList(),
  method: RequestMethodEnum.POST,
  path: CheckoutEndpointEnum.walletList,
});

/** With `retryAfter` it asks again after so many milliseconds until there is an answer. */
export const useGetWalletListQuery = (enabled = true, retryAfter?: number) =>
  useFetchByQuery({ ...walletList, enabled, refetchInterval: untilKnown(retryAfter) });

export const findWallet = (
  list: WalletListResult | null | undefined,
  type: WalletType,
): WalletListEntry | undefined => list?.results?.find(({ walletType }) => walletType === type);

/** Whoever has no such wallet has nothing in it; but a wallet that doesn't say its balance may be full. */
export const balanceText = (wallet?: WalletListEntry, currency = wallet?.currencyCode): string =>
  wallet && wallet.totalBalance === undefined
    ? '-'
    : formatAndAddCurrency(wallet?.totalBalance, currency);

/** How well the wallet service knows the user; nothing while there is no answer. */
export const levelOf = (list: WalletListResult | null | undefined): KYCStatus | undefined =>
  list === undefined ? undefined : (list?.kycLevel ?? KYCStatus.NotJoined);

/** The number never changes: any answer will do, and only who has none asks. */
export const useWalletNumber = (type: WalletType): string | undefined =>
  findWallet(useFetchByQuery({ ...walletList, staleTime: Infinity }).data, type)?.number;

/** Asks for the wallet now. Nothing comes back when there is no answer within the time, in milliseconds. */
export const readWallet = (patience: number): Promise<WalletListEntry | undefined> =>
  fetchAnswer(walletList, patience).then(
    (list) => findWallet(list, WalletType.Wallet),
    () => undefined,
  );

/** The wallet as somebody last heard of it, however long ago. */
export const lastKnownWallet = (): WalletListEntry | undefined =>
  findWallet(readAnswer(walletList), WalletType.Wallet);

/** The answer that was known when money last moved, or may have, by its `dataUpdatedAt`. */
const oldBalances = clientState(walletKeyFactory.oldBalances(), 0);

/**
 * The user's wallets, for a page that stays open. What is known holds until there is a new answer, but for balances of
 * before money has moved: they would say that it hasn't.
 */
export function useBalances() {
  const wallets = useGetWalletListQuery();
  const { data, dataUpdatedAt } = wallets;
  const isBalanceOld = oldBalances.useValue() === dataUpdatedAt;
  return { wallets, isBalanceKnown: data !== undefined && !isBalanceOld };
}

/** After money has moved, or may have: balances, limits and histories are others by now. */
export function refreshBalances(): void {
  oldBalances.write(queryClient.getQueryState(walletList.queryKey)?.dataUpdatedAt ?? 0);
  refreshAnswer(walletList);
  refreshAnswer(accountLimits);
  void refreshAfterChange({ queryKey: walletKeyFactory.allActivities() });
}

/** After a wallet was opened or closed. */
function refreshMembership(): void {
  refreshProfile();
  refreshBalances();
}

/** The answer's code when a wallet has been opened. */
export const ActivateWalletResponseCode = { successActivate: '100' } as const;

/** Opens the user's wallet. */
export const useRegisterPersonalAccount = () =>
  useFetchByMutation({
    mutationKey: checkoutKeyFactory.registerPersonalAccount(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.registerPersonalAccount,
    // After a failure too: the wallet may be open although the answer got lost.
    onSettled: refreshMembership,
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

/** Nobody is offered a wallet who has just got one, also where the profile can't be read again. */
export function noteWallet(): void {
  changeAnswer(userProfile, (profile) => ({ ...profile, isWallet: true }));
  refreshBalances();
}

export const useActivateWallet = (enabled?: boolean) =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.activateWallet(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.activateWallet,
    enabled,
  });

export const useVeskopayMoneyAmountQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.moneyAmount(),
    path: CheckoutEndpointEnum.moneyAmount,
  });

export const useSpecialDealsQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.specialDeals(),
    path: CheckoutEndpointEnum.specialDeals,
  });
