import { useEffect, useEffectEvent } from 'react';

import { useVeil } from '#/ui/Loading/veil';

import type { WalletType } from './data/walletEnums';
import { findWallet, useWalletsInfoMutation } from './data/walletsInfo';

/** One of the user's wallets as it stands when a page opens, which waits for it behind the veil. */
export function useOpeningWallet(type: WalletType) {
  const { data, isSuccess, isError, mutateAsync } = useWalletsInfoMutation();
  const isPending = !isSuccess && !isError;
  useVeil(isPending);

  // A failure shows in `isError`.
  const ask = () => void mutateAsync({}).catch(() => undefined);
  const askOnce = useEffectEvent(ask);
  useEffect(() => askOnce(), []);

  return { wallet: findWallet(data?.data, type), isPending, isError, ask };
}
