import { useEffect, useState } from 'react';

import { deviceUniqueId } from '#/platform/device';
import { readSmsHash } from '#/platform/smsCodes';

import { type GenerateOtpRequest, useGenerateOtpMutation } from './data/signIn';

/** With it in the message, Android hands the code to the app. */
export function useGetSMSHash(): string | null {
  const [hash, setHash] = useState<string | null>(null);
  useEffect(() => void readSmsHash().then(setHash), []);
  return hash;
}

type Owner = Pick<GenerateOtpRequest, 'countryCode' | 'countryShortCode' | 'phoneNumber'>;

/** Has a one-time code sent to a telephone. */
export function useSendCode() {
  const hash = useGetSMSHash();
  const { mutateAsync, isSuccess } = useGenerateOtpMutation();

  const sendCode = (owner: Owner) =>
    mutateAsync({
      ...owner,
      secret: owner.phoneNumber,
      deviceUniqueId: deviceUniqueId(),
      AndroidHashCode: hash ?? undefined,
    });
  return { sendCode, isSent: isSuccess };
}
