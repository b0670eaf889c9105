import { fed, onHappening } from './feed';
import type { SmsListener } from './smsCodes.types';

export async function readSmsHash(): Promise<string | null> {
  const hash = fed('smsHash');
  return typeof hash === 'string' ? hash : null;
}

export const onSms = (listener: SmsListener): (() => void) =>
  onHappening('sms', (message) => listener(String(message)));
