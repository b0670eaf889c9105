import { refreshProfile } from '#/features/auth/data/profile';
import type { WalletListResult } from './walletRecords';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

import { checkoutKeyFactory } from '#/features/checkout/data/checkoutKeyFactory';

/** The balances of the wallet and of the loyalty money. */
export const useGetWalletListQuery = (enabled = true) =>
  useFetchByQuery<WalletListResult>({
    queryKey: checkoutKeyFactory.getWalletList(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.walletList,
    enabled,
  });

/** After money has moved elsewhere than at the checkout. */
export const refreshBalances = (): void =>
  void queryClient.invalidateQueries({ queryKey: checkoutKeyFactory.getWalletList() });

/** After a wallet was opened or closed. */
export function refreshMembership(): void {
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
