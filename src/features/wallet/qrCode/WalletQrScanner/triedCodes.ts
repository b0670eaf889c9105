import { type MoneyOutcome, movedBetween } from '../../data/moneyMove';
import type { WalletListEntry } from '../../data/walletRecords';

// The camera reports what is in view, again and again, also to whoever only comes back to leave. Which codes it may
// pay is remembered beyond the page.

/** How long a till may still show a code that has been paid, in milliseconds. */
const AT_THE_TILL = 10 * 60 * 1000;

/** The code that was paid last. It is ignored for as long as it may come into view again. */
let paid: { code: string; seenAt: number } | undefined;

/** The code that was tried last, whatever has become of it: it waits until people ask for another try. */
let tried: string | undefined;

/** The code of which nobody knows whether it was paid, and the wallet as it stood before. */
let unsettled: { code: string; before?: WalletListEntry } | undefined;

export function isIgnored(code: string): boolean {
  if (code === tried) return true;
  if (code !== paid?.code || Date.now() - paid.seenAt > AT_THE_TILL) return false;
  paid.seenAt = Date.now();
  return true;
}

export const allowAnotherTry = (): void => void (tried = undefined);

/** What the balance tells by now of a code that may have been paid. Nothing for one that can be paid. */
export function outcomeSince(code: string, now?: WalletListEntry): MoneyOutcome | undefined {
  if (unsettled?.code !== code) return undefined;
  const moved = movedBetween(unsettled.before, now);
  if (Number.isNaN(moved)) return { state: 'unknown' };
  return moved < 0 ? { state: 'done' } : undefined;
}

export function rememberOutcome(
  code: string,
  { state }: MoneyOutcome,
  before?: WalletListEntry,
): void {
  tried = code;
  if (state === 'done') paid = { code, seenAt: Date.now() };
  if (state !== 'unknown') unsettled = undefined;
  // The first balance counts: it stood there before anything was tried.
  else if (unsettled?.code !== code) unsettled = { code, before };
}
