import type { SmsListener } from './smsCodes.types';

// On iPhones the keyboard offers the code by itself.

export const readSmsHash = async (): Promise<string | null> => null;

export const onSms: (listener: SmsListener) => () => void = () => () => undefined;
