import { object } from 'yup';

import { translate } from '#/i18n/translate';
import { env } from '#/services/env';
import { parseDate, parseScheduleTime } from '#/services/format/date';

import { amountUpTo } from './amount';

export const requestRules = (requestable: number) =>
  object({
    amount: amountUpTo(requestable, translate('wallet.request.enterAmount.greaterThanBalance')),
  });

/** Opens the payment at whoever gets it. Nothing may stand after the amount. */
export const requestLink = (phoneNumber: string, amount: number): string =>
  `${env.APP_PREFIX_URL}wallet-money-demand/${phoneNumber}/${amount}`;

/** A link comes from outside: "100abc" would show as 100 TL, "-50" is no payment, and kuruş have no parts. */
export const isPayable = (amount: string): boolean =>
  /^\d+(\.\d{1,2})?$/.test(amount) && Number(amount) > 0;

/** "5.3.2027 14:05", or with the day written in another way. */
export function writeNow(writeDay: (now: number) => string | null = parseDate): string {
  const now = Date.now();
  return `${writeDay(now)} ${parseScheduleTime(now, true)}`;
}
