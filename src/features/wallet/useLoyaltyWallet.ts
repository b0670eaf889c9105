import { useEffect, useEffectEvent } from 'react';

import { useVeil } from '#/ui/Loading/veil';

import { WalletType } from './data/walletEnums';
import { findWallet, useWalletsInfoMutation } from './data/walletsInfo';

/** The loyalty wallet as it stands when a page opens, which waits for it behind the veil. */
export function useLoyaltyWallet() {
  const { data, isSuccess, isError, mutateAsync } = useWalletsInfoMutation();
  const isPending = !isSuccess && !isError;
  useVeil(isPending);

  // A failure shows in `isError`.
  const ask = () => void mutateAsync({}).catch(() => undefined);
  const askOnce = useEffectEvent(ask);
  useEffect(() => askOnce(), []);

  return { loyalty: findWallet(data?.data, WalletType.VeskoMoney), isPending, isError, ask };
}
