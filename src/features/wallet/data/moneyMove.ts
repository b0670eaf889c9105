import { toKurus } from '#/services/format/money';
import type { ApiResponse } from '#/services/http/apiResponse';
import { forThisSession } from '#/services/session/currentSession';

import { readLatestActivities } from './walletActivities';
import { type WalletFailure, walletRefusal } from './walletCall';
import type { WalletTransaction } from './walletRecords';

/** What has become of money that was to move. */
export type MoneyOutcome<T = unknown> =
  /** Without `data` the wallet's history has told it. */
  | { state: 'done'; data?: T }
  | { state: 'refused'; failure: WalletFailure }
  /** It may have moved, or still move: nobody may be led to send it again. */
  | { state: 'unknown' };

/** How long a payment waits for the history of before, and for each look at it afterwards, in milliseconds. */
const PATIENCE = 2000;
/** How long the service may still be at it once the connection has broken: as long as any call may take. */
const AFTERMATH = 30_000;
const PAUSE = 2000;

/** The wallet's history as it stands before money moves. */
export interface MoneyBefore {
  at: number;
  /** Missing when it was silent, which holds no payment up. */
  known?: Set<string>;
}

export async function lookBefore(): Promise<MoneyBefore> {
  const at = Date.now();
  const rows = await readLatestActivities(PATIENCE);
  return { at, known: rows && new Set(rows.map(({ id }) => id)) };
}

type Kind = (payment: WalletTransaction) => boolean;

const isSpending = ({ transactionType = '' }: WalletTransaction) =>
  transactionType.includes('Payment');

/** How each kind of payment stands in the history. An automatic top-up of the same amount is none of the others. */
export const paymentKinds = {
  transfer:
    (lira: number): Kind =>
    (payment) =>
      payment.isIncoming === false && !isSpending(payment) && isOf(lira, payment),
  /** A till's code doesn't tell the amount. */
  code: (): Kind => (payment) => payment.isIncoming === false && isSpending(payment),
  topUp:
    (lira: number): Kind =>
    (payment) =>
      !!payment.isIncoming && !!payment.transactionType?.startsWith('Topup') && isOf(lira, payment),
};

const isOf = (lira: number, { amount = NaN }: WalletTransaction) =>
  toKurus(amount) === toKurus(lira);

/** How long people may look at what they have paid at the till, in milliseconds. */
const AT_THE_TILL = 10 * 60 * 1000;

export const isRecentSpendingOf =
  (lira: number): Kind =>
  (payment) =>
    paymentKinds.code()(payment) &&
    isOf(lira, payment) &&
    Date.now() - Date.parse(payment.transactionDate ?? '') < AT_THE_TILL;

/** Whether the payment stands in the history by now; nothing while nobody can tell. */
export async function hasMoved(
  { at, known }: MoneyBefore,
  isIt: Kind,
): Promise<boolean | undefined> {
  const rows = await readLatestActivities(PATIENCE);
  const isNew = ({ id, transactionDate = '' }: WalletTransaction) =>
    known ? !known.has(id) : Date.parse(transactionDate) >= at;
  return rows?.some((row) => isNew(row) && isIt(row));
}

export interface Move<T> {
  send: () => Promise<ApiResponse<T>>;
  before: MoneyBefore;
  isIt: Kind;
  /** Something else may have paid before the wallet shows it: then a history without it proves nothing. */
  isFromCard?: boolean;
  /** The service says yes without a word. Any other answer that says nothing is none. */
  isWithoutData?: boolean;
  /** Called once, when nobody knows the outcome although people have waited for it. */
  onDoubt: () => void;
}

/**
 * Moves money into the wallet or out of it. When no answer comes, the payment itself is looked for in the history, for as
 * long as the service may still be at it.
 */
export async function moveMoney<T>({
  send,
  isWithoutData,
  ...move
}: Move<T>): Promise<MoneyOutcome<T>> {
  try {
    const { data } = await send();
    if (data || isWithoutData) return { state: 'done', data };
  } catch (error) {
    const failure = walletRefusal(error);
    if (failure) return { state: 'refused', failure };
  }
  return findOut(move);
}

async function findOut({
  before,
  isIt,
  isFromCard,
  onDoubt,
}: Omit<Move<unknown>, 'send' | 'isWithoutData'>): Promise<MoneyOutcome<never>> {
  // Without the history of before, an equal payment of a moment ago looks the same to a phone whose clock is slow.
  const look = async () => (before.known ? hasMoved(before, isIt) : undefined);
  const end = Date.now() + AFTERMATH;
  let isDone = await forThisSession(look());
  for (let looks = 1; !isDone && Date.now() < end; looks += 1) {
    if (looks === 2) onDoubt();
    isDone = await forThisSession(after(PAUSE).then(look));
  }
  if (isDone) return { state: 'done' };
  const isCertain = isDone === false && !isFromCard;
  return isCertain ? { state: 'refused', failure: {} } : { state: 'unknown' };
}

const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
