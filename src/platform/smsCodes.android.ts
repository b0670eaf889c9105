import { addListener, getHash, getOtp } from 'react-native-otp-verify';

import { report } from './attempt';
import type { SmsListener } from './smsCodes.types';

/** Phones hand a message to the app whose hash it ends with. */
export async function readSmsHash(): Promise<string | null> {
  const [hash] = await getHash().catch(() => []);
  return hash ?? null;
}

/** Listens for the next message, for at most five minutes. */
export function onSms(listener: SmsListener): () => void {
  const subscription = addListener(listener);
  report(getOtp);
  return () => subscription.remove();
}
