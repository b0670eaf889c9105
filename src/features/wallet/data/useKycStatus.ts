import { useEffect, useEffectEvent, useState } from 'react';

import { useVeil } from '#/ui/Loading/veil';

import type { KYCStatus } from './walletEnums';
import { useWalletsInfoMutation } from './walletsInfo';

/** Asks once, behind the veil, how well the wallet service knows the user. Unknown when that fails. */
export function useKycStatus(): { kycLevel?: KYCStatus; isWaiting: boolean } {
  const { mutateAsync } = useWalletsInfoMutation();
  const [isWaiting, setIsWaiting] = useState(true);
  const [kycLevel, setKycLevel] = useState<KYCStatus>();
  useVeil(isWaiting);

  const ask = useEffectEvent(() =>
    mutateAsync({})
      .then(
        ({ data }) => setKycLevel(data?.kycLevel ?? 0),
        () => undefined,
      )
      .finally(() => setIsWaiting(false)),
  );
  useEffect(() => void ask(), []);

  return { kycLevel, isWaiting };
}
