import { useRef } from 'react';

import { KYCStatus } from '../../data/walletEnums';
import { useWalletsInfoMutation } from '../../data/walletsInfo';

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
  /** Waits for the answer that is under way, unless the level is high already. Nothing when there has been none. */
  const read = async () => {
    // People may just have proved who they are.
    if ((known.current ?? 0) < KYCStatus.KYCFormFilled) await answer.current;
    return known.current;
  };
  return { ask, read };
}
