import { useShortVeil, useVeil } from '#/ui/Loading/veil';

import type { WalletType } from './data/walletEnums';
import { findWallet, useGetWalletListQuery } from './data/walletList';

/** One of the user's wallets as it stands when a page opens, which waits for it behind the veil. */
export function useOpeningWallet(type: WalletType, isEnabled = true) {
  const query = useGetWalletListQuery(isEnabled);
  const { data, isLoading, isFetching, isError, refetch } = query;
  useVeil(isLoading);
  useShortVeil(isFetching && !isError);
  return {
    wallet: findWallet(data, type),
    isPending: isLoading,
    isError: isError && data === undefined,
    ask: refetch,
  };
}
