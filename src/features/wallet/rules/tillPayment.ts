import type { Order } from '#/features/orders/data/order';
import { toKurus } from '#/services/format/money';

import type { WalletTransaction } from '../data/walletRecords';

/** How far the times of an order and of its payment may lie apart, in milliseconds. */
const SAME_TIME = 2 * 60 * 1000;

interface Paid {
  amount?: number;
  at?: string;
}

const isSame = (one: Paid, other: Paid) =>
  toKurus(one.amount ?? NaN) === toKurus(other.amount ?? NaN) &&
  Math.abs(Date.parse(one.at ?? '') - Date.parse(other.at ?? '')) < SAME_TIME;

/** What the wallet may have paid of an order: all of it, or a part. What is paid at the door or the counter is none. */
function partsOf({ paymentInfo, createdAt: at }: Order): Paid[] {
  const payments = paymentInfo?.payments ?? [];
  const inApp = payments.filter(({ b2BInfo }) => b2BInfo?.paymentTypeGroupNameCode !== 'Offline');
  const whole = inApp.length === payments.length ? [{ amount: paymentInfo?.totalAmount }] : [];
  return [...whole, ...inApp].map(({ amount }) => ({ amount, at }));
}

/**
 * Whether a spending was paid at a till. The history names an order's payment alike, so it is one unless there are as many
 * orders that explain it as spendings like it.
 */
export function isAtTill(
  payment: WalletTransaction,
  spendings: WalletTransaction[],
  orders: Order[],
): boolean {
  const isLikeIt = (paid: Paid) => isSame(paid, paidBy(payment));
  const others = spendings.filter((one) => one !== payment && isLikeIt(paidBy(one)));
  // What is ordered at the restaurant is paid at its till.
  const explaining = orders.filter((order) => !order.isQrOrder && partsOf(order).some(isLikeIt));
  return explaining.length <= others.length;
}

const paidBy = ({ amount, transactionDate: at }: WalletTransaction): Paid => ({ amount, at });
