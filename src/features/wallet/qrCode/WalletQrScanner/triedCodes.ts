import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { MoneyBefore } from '../../data/moneyMove';

// The camera reports what is in view, again and again, also to whoever only comes back to leave. Which codes it may
// pay is remembered beyond the page.

/** How long a till may still show a code that has been paid, in milliseconds. */
const AT_THE_TILL = 10 * 60 * 1000;

/** When each code that has been paid was last in view. It is ignored for as long as it may come into view again. */
const paid = new Map<string, number>();

/** Codes that were tried, whatever has become of them: people press to try them again. */
const tried = new Set<string>();

/** Codes of which nobody knows whether they were paid, and their payer's history as it stood before the first try. */
let inDoubt: { code: string; before: MoneyBefore; payer: string | null }[] = [];

const payerNow = () => getItemFromStorage(StorageKeyEnum.UserId);

export function isPaid(code: string): boolean {
  const seenAt = paid.get(code);
  if (seenAt === undefined || Date.now() - seenAt > AT_THE_TILL) return false;
  paid.set(code, Date.now());
  return true;
}

export const isTried = (code: string): boolean => tried.has(code);

/** People want to pay: the camera may do so by itself again. */
export const allowAnotherTry = (): void => tried.clear();

/** Codes that the user may have paid already, with the history of before. */
export const codesInDoubt = () => inDoubt.filter(({ payer }) => payer === payerNow());

export const noteTry = (code: string): void => void tried.add(code);

/** From here on nobody knows what becomes of the code, until it is settled. */
export function doubtCode(code: string, before: MoneyBefore): void {
  inDoubt.push({ code, before, payer: payerNow() });
}

export function settleCode(code: string, isDone: boolean): void {
  const settled = codesInDoubt().filter((one) => one.code === code);
  inDoubt = inDoubt.filter((one) => !settled.includes(one));
  if (!isDone) return;
  tried.delete(code);
  paid.set(code, Date.now());
}
