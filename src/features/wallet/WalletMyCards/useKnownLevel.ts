import { useRef } from 'react';

import type { KYCStatus } from '../data/walletEnums';
import { useWalletsInfoMutation } from '../data/walletsInfo';

/** How well the wallet service knows the user. While it is asked anew, the last answer counts. */
export function useKnownLevel() {
  const { mutateAsync: askForWallets } = useWalletsInfoMutation();
  const known = useRef<KYCStatus>(undefined);
  const answer = useRef<Promise<unknown>>(undefined);

  const ask = () => {
    answer.current = askForWallets({}).then(
      ({ data }) => void (known.current = data?.kycLevel ?? 0),
      () => undefined,
    );
  };
  /** Waits for the first answer. Nothing when there is none. */
  const read = async () => {
    if (known.current === undefined) await answer.current;
    return known.current;
  };
  return { ask, read };
}
