import type { Order } from '#/features/orders/data/order';
import { fetchLatestOrders } from '#/features/orders/data/orderLists';
import { inTime } from '#/platform/inTime';
import { MerchantChannelEnum } from '#/services/channel/merchant';
import { toKurus } from '#/services/format/money';
import {
  type Deed,
  type Finding,
  findRecord,
  type Outcome,
  outcomeOf,
} from '#/services/http/outcome';
import { serviceTime } from '#/services/http/serviceTime';

import { isAtTill } from '../rules/tillPayment';
import { readLatestActivities } from './walletActivities';
import { type WalletFailure, walletFailure, walletRefusal } from './walletCall';
import type { WalletTransaction } from './walletRecords';

/** What has become of money that was to move. There is no `data` where only the wallet's history has told it. */
export type MoneyOutcome<T = unknown> = Outcome<T | undefined, WalletFailure>;

/** How long a payment waits for the history of before, and for each look at it afterwards, in milliseconds. */
const HISTORY_PATIENCE = 2000;

/** The wallet's history as it stands before money moves. */
export interface MoneyBefore {
  /** By the service's clock. */
  at: number;
  /** Missing when it was silent, which holds no payment up. */
  known?: Set<string>;
}

/** Never fails: without an answer `known` is missing. */
export async function lookBefore(): Promise<MoneyBefore> {
  const rows = await readLatestActivities(HISTORY_PATIENCE);
  return { at: serviceTime(), known: rows && new Set(rows.map(({ id }) => id)) };
}

type Kind = (payment: WalletTransaction) => boolean;

/** Whether it pays for a purchase, at a till or for an order of the app. A transfer to somebody is none. */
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
    serviceTime() - Date.parse(payment.transactionDate ?? '') < AT_THE_TILL;

/** Looks once in the history for a payment that wasn't there before. One for an order of the app doesn't count. */
export async function findPayment({ at, known }: MoneyBefore, isIt: Kind): Promise<Finding> {
  const rows = await readLatestActivities(HISTORY_PATIENCE);
  if (!rows) return 'unknown';
  const isNew = ({ id, transactionDate = '' }: WalletTransaction) =>
    known ? !known.has(id) : Date.parse(transactionDate) >= at;
  const found = rows.filter((row) => isNew(row) && isIt(row));
  if (!found.some(isSpending)) return found.length > 0 ? 'found' : 'not found';
  // An order that was placed meanwhile is paid from the wallet, too.
  const orders = await readLatestOrders();
  if (!orders) return 'unknown';
  const spendings = rows.filter(isSpending);
  return found.some((payment) => isAtTill(payment, spendings, orders)) ? 'found' : 'not found';
}

/** How long it waits for the orders, which take longer than the history. In milliseconds. */
const ORDERS_PATIENCE = 4000;

const readLatestOrders = (): Promise<Order[] | undefined> =>
  inTime(fetchLatestOrders(MerchantChannelEnum.Split), ORDERS_PATIENCE).catch(() => undefined);

export interface Move<T> extends Omit<Deed<T, WalletFailure>, 'refusalOf'> {
  /** What is known of it from an earlier try: then it isn't sent again. */
  earlierOutcome?: MoneyOutcome<T>;
  before: MoneyBefore;
  isIt: Kind;
  /** A card may have paid before the wallet shows it: a history without it doesn't say that nothing was paid. */
  isFromCard?: boolean;
  /** Called once, when nobody knows the outcome although people have waited for it. */
  onDoubt: () => void;
}

/**
 * Moves money into the wallet or out of it. When no answer comes, the payment itself is looked for in the history: it is
 * "refused" if that certainly lacks it, and "unknown" if nobody can tell.
 */
export async function moveMoney<T>({
  earlierOutcome,
  before,
  isIt,
  isFromCard,
  onDoubt,
  ...deed
}: Move<T>): Promise<MoneyOutcome<T>> {
  // A service that has failed inside may have moved the money all the same: its reason counts only if the history lacks it.
  let failure: WalletFailure = {};
  const refusalOf = (error: unknown) => {
    failure = walletFailure(error);
    return walletRefusal(error);
  };
  const outcome = earlierOutcome ?? (await outcomeOf({ ...deed, refusalOf }));
  if (outcome.state !== 'unknown') return outcome;
  // Without the history of before, an equal payment of a moment ago could pass for this one.
  const look = async () => (before.known ? findPayment(before, isIt) : 'unknown');
  const finding = await findRecord(look, onDoubt);
  if (finding === 'found') return { state: 'done', data: undefined };
  const isExplained = !!(failure.data?.message ?? failure.error?.message);
  const isCertain = finding === 'not found' && (!isFromCard || isExplained);
  return isCertain ? { state: 'refused', failure } : outcome;
}
