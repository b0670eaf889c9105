import type { ApiResponse } from '#/services/http/apiResponse';
import { toKurus } from '#/services/format/money';
import { hasNoAnswer } from '#/services/http/answer';

import { mayStillRun, type WalletFailure, walletFailure } from './walletCall';
import { readWallet } from './walletList';
import type { WalletListEntry } from './walletRecords';

/** What has become of money that was to move. */
export type MoneyOutcome<T = unknown> =
  /** Without `data` the balance has told it. */
  | { state: 'done'; data?: T }
  | { state: 'refused'; failure: WalletFailure }
  /** It may have moved, or still move: nobody may be led to send it again. */
  | { state: 'unknown' };

/** How long a payment waits for the balance of before, and its outcome for the one of after, in milliseconds. */
const PATIENCE = { before: 2000, after: 10_000 };
/** How long the service may still be at it once the connection has broken. */
const AFTERMATH = 2000;

/** The wallet as it stands before money moves. A silent list holds no payment up: nothing comes back then. */
export const lookBefore = () => readWallet(PATIENCE.before);

/** By how many kuruş the wallet has grown. No number unless both balances are known. */
export const movedBetween = (before?: WalletListEntry, after?: WalletListEntry): number =>
  toKurus((after?.totalBalance ?? NaN) - (before?.totalBalance ?? NaN));

/** By how much the wallet has grown in the end: money that has not moved yet may be about to. */
async function movedSince(before?: WalletListEntry): Promise<number> {
  const moved = movedBetween(before, await readWallet(PATIENCE.after));
  if (moved !== 0) return moved;
  await new Promise((resolve) => setTimeout(resolve, AFTERMATH));
  return movedBetween(before, await readWallet(PATIENCE.after));
}

interface Move<T> {
  send: () => Promise<ApiResponse<T>>;
  before: WalletListEntry | undefined;
  /** By how much the balance changes, in lira. A till's code doesn't say: any fall will do. */
  change?: number;
}

/** Moves money into the wallet or out of it. When no answer comes, the balance tells what has happened. */
export async function moveMoney<T>({ send, before, change }: Move<T>): Promise<MoneyOutcome<T>> {
  try {
    const { data } = await send();
    return { state: 'done', data };
  } catch (error) {
    if (!hasNoAnswer(error)) return { state: 'refused', failure: walletFailure(error) };
    const moved = await movedSince(before);
    if (change === undefined ? moved < 0 : moved === toKurus(change)) return { state: 'done' };
    // A card may have paid before the wallet has the money.
    const isCertain = moved === 0 && !(change && change > 0) && !mayStillRun(error);
    return isCertain ? { state: 'refused', failure: {} } : { state: 'unknown' };
  }
}
