import { useVeil } from '#/ui/Loading/veil';

import type { WalletType } from './data/walletEnums';
import { findWallet, useGetWalletListQuery } from './data/walletList';

/** One of the user's wallets as it stands when a page opens, which waits for it behind the veil. */
export function useOpeningWallet(type: WalletType, isEnabled = true) {
  const { data, isFetching, isError, refetch } = useGetWalletListQuery(isEnabled);
  useVeil(isFetching);
  return {
    wallet: findWallet(data, type),
    isPending: isFetching,
    isError: isError && !isFetching,
    ask: () => void refetch(),
  };
}
