import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { MoneyBefore } from '../../data/moneyMove';

// The camera reports what is in view, again and again, also to whoever only comes back to leave. Which codes it may
// pay is remembered beyond the page.

/** How long a till may still show a code that has been paid, in milliseconds. */
const AT_THE_TILL = 10 * 60 * 1000;

/** The code that was paid last. It is ignored for as long as it may come into view again. */
let paid: { code: string; seenAt: number } | undefined;

/** The code that was tried last, whatever has become of it: it waits until people ask for another try. */
let tried: string | undefined;

/** The code of which nobody knows whether it was paid, and its payer's history as it stood before it was first tried. */
let unsettled: { code: string; before: MoneyBefore; payer: string | null } | undefined;

const payerNow = () => getItemFromStorage(StorageKeyEnum.UserId);

export function isIgnored(code: string): boolean {
  if (code === tried) return true;
  if (code !== paid?.code || Date.now() - paid.seenAt > AT_THE_TILL) return false;
  paid.seenAt = Date.now();
  return true;
}

export const allowAnotherTry = (): void => void (tried = undefined);

/** The history of before, for a code that may have been paid already. */
export const beforeFirstTry = (code: string): MoneyBefore | undefined =>
  unsettled?.code === code && unsettled.payer === payerNow() ? unsettled.before : undefined;

export const noteTry = (code: string): void => void (tried = code);

/** From here on nobody knows what becomes of the code, until it is settled. */
export const doubtCode = (code: string, before: MoneyBefore): void =>
  void (unsettled = { code, before, payer: payerNow() });

export function settleCode(code: string, isPaid: boolean): void {
  unsettled = undefined;
  if (isPaid) paid = { code, seenAt: Date.now() };
}
