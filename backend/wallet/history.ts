import type { WalletTransaction } from '../../src/features/wallet/data/walletRecords';
import { page } from '../core/call';
import { ISTANBUL } from '../core/clock';
import type { Fields } from '../core/fields';
import { type Account, type Ledger, type Money, type Movement, toLira } from './ledger';

const DAY = 24 * 60 * 60 * 1000;
const TYPES: Record<string, (isIncoming: boolean) => boolean> = {
  5004: (isIncoming) => !isIncoming,
  5006: (isIncoming) => isIncoming,
};

/** One page of a wallet's entries. Where it stands in the list is said inside the data, here alone. */
export function historyPage(ledger: Ledger, money: Money, account: Account, query: Fields) {
  const rows = ledger
    .entries(money, account)
    .filter((movement) => fits(movement, movement.to === account, query))
    .map((movement) => rowOf(movement, movement.to === account));
  const { data, pagination } = page(rows, query).body;
  return { ...pagination, results: data };
}

function fits({ at, amount }: Movement, isIncoming: boolean, query: Fields) {
  const direction = query.text('direction');
  const lira = toLira(amount);
  return (
    (direction !== '1' || isIncoming) &&
    (direction !== '2' || !isIncoming) &&
    (TYPES[query.text('transactionType')]?.(isIncoming) ?? true) &&
    lira >= (query.number('minAmount') ?? 0) &&
    lira <= (query.number('maxAmount') ?? Infinity) &&
    at >= (moment(query, 'startDate') ?? 0) &&
    at < endOfDay(moment(query, 'endDate') ?? Infinity)
  );
}

function moment(query: Fields, name: string) {
  const time = Date.parse(query.text(name));
  return Number.isNaN(time) ? undefined : time;
}

/** The day that a filter ends with counts to its last moment. */
const endOfDay = (time: number) => (Math.floor((time + ISTANBUL) / DAY) + 1) * DAY - ISTANBUL;

function rowOf(movement: Movement, isIncoming: boolean): WalletTransaction {
  const { id, at, amount, type, title, titleForReceiver } = movement;
  const row = {
    id,
    amount: toLira(amount),
    transactionDate: new Date(at).toISOString(),
    isIncoming,
    transactionType: type,
    fromDescription: (isIncoming && titleForReceiver) || title,
  };
  if (movement.money === 'Wallet') return row;
  return isIncoming
    ? { ...row, isVpBurn: false, expireAt: oneYearAfter(at) }
    : { ...row, isVpBurn: true };
}

/** Earned loyalty money can be spent for a year. */
function oneYearAfter(time: number) {
  const date = new Date(time + ISTANBUL);
  const twoDigits = (part: number) => String(part).padStart(2, '0');
  return [
    twoDigits(date.getUTCDate()),
    twoDigits(date.getUTCMonth() + 1),
    date.getUTCFullYear() + 1,
  ].join('.');
}
