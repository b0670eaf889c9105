import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { clientState } from '#/services/query/clientState';

import type { EmptyBody } from './walletCall';
import { WalletType } from './walletEnums';
import { walletKeyFactory } from './walletKeyFactory';
import type { WalletListEntry, WalletListResult } from './walletRecords';

export const WALLET_NUMBER = 'WALLET_NUMBER';
export const VESKO_MONEY_WALLET_NUMBER = 'VESKO_MONEY_WALLET_NUMBER';

/** The numbers of the user's wallets, as the last wallet list gave them. */
export const walletNumber = clientState<string | undefined>([WALLET_NUMBER], undefined);
export const veskoMoneyWalletNumber = clientState<string | undefined>(
  [VESKO_MONEY_WALLET_NUMBER],
  undefined,
);

export const findWallet = (
  list: WalletListResult | undefined,
  type: WalletType,
): WalletListEntry | undefined => list?.results?.find(({ walletType }) => walletType === type);

/** Asks for the balances and the level anew. */
export function useWalletsInfoMutation() {
  return useFetchByMutation<WalletListResult, EmptyBody>({
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.walletList,
    mutationKey: walletKeyFactory.walletsInfo(),
    // Writing an absent number changes nothing: a list that lacks a wallet leaves the last known one.
    onSuccess: ({ data }) => {
      walletNumber.write(findWallet(data, WalletType.Wallet)?.number);
      veskoMoneyWalletNumber.write(findWallet(data, WalletType.VeskoMoney)?.number);
    },
  });
}
