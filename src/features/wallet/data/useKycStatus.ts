import { useEffect, useEffectEvent, useState } from 'react';

import { useVeil } from '#/ui/Loading/veil';

import { KYCStatus } from './walletEnums';
import { useWalletsInfoMutation } from './walletsInfo';

/** How well the wallet service knows the user: asked when a page opens, behind the veil. Unknown when that fails. */
export function useKycStatus() {
  const { mutateAsync: askForWallets } = useWalletsInfoMutation();
  const [isWaiting, setIsWaiting] = useState(true);
  const [kycLevel, setKycLevel] = useState<KYCStatus>();
  useVeil(isWaiting);

  const ask = () =>
    askForWallets({}).then(
      ({ data }) => {
        const level = data?.kycLevel ?? KYCStatus.NotJoined;
        setKycLevel(level);
        return level;
      },
      () => undefined,
    );
  const askFirst = useEffectEvent(() => ask().finally(() => setIsWaiting(false)));
  useEffect(() => void askFirst(), []);

  return { kycLevel, isWaiting, ask };
}
