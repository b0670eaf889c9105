import type { Clock } from '../core/clock';

/** The two kinds of money: lira, and the loyalty money that orders earn. They never mix. */
export type Money = 'Wallet' | 'VeskoMoney';

/** Where money comes from and goes to that belongs to no user. These accounts may fall below zero. */
export type Outside =
  | 'opening'
  | 'bank-card'
  | 'bank-transfer'
  | 'restaurant'
  | 'till'
  | 'loyalty-program'
  | 'invitations';

export type Account = `user:${string}` | Outside;

export const userAccount = (userId: string): Account => `user:${userId}`;

export interface Transfer {
  money: Money;
  from: Account;
  to: Account;
  /** In whole kuruş (hundredths), above zero. */
  amount: number;
  /** What the history calls it: a transaction type of the wallet, such as "P2BPayment". */
  type: string;
  /** The title of the row in the history. */
  title: string;
  /** The title that the receiver reads, where it is another one. */
  titleForReceiver?: string;
  /** When it happened, where that was not now. */
  at?: number;
}

export interface Movement extends Transfer {
  id: string;
  at: number;
  /** The money has come back since. */
  isGivenBack?: boolean;
}

/**
 * The wallet's books. Money only ever moves from one account to another, so the sum over all accounts is
 * always zero, and a balance is nothing but the sum of its entries.
 *
 *     world.ledger.balance('Wallet', userAccount('1'))                    // kuruş
 *     world.ledger.book(`order:${order.id}`, { money: 'Wallet', from: userAccount('1'), to: 'restaurant',
 *       amount: 12550, type: 'P2BPayment', title: 'Lezzet Durağı' }) ?? refuse(400, 'InsufficientBalance')
 *     world.ledger.entries('Wallet', userAccount('1'))                    // newest first
 */
export class Ledger {
  private readonly movements: Movement[] = [];
  private readonly byKey = new Map<string, Movement[]>();
  private readonly watchers: ((movement: Movement) => void)[] = [];

  constructor(private readonly clock: Clock) {}

  balance(money: Money, account: Account): number {
    return this.entries(money, account).reduce(
      (sum, { to, amount }) => sum + (to === account ? amount : -amount),
      0,
    );
  }

  /**
   * Books all of the transfers or none. Nothing comes back when a user's balance is too low. The key names
   * the business that is settled: booking it again changes nothing and gives the first booking's movements.
   */
  book(key: string, ...transfers: Transfer[]): Movement[] | undefined {
    const booked = this.booked(key);
    if (booked) return booked;

    transfers.forEach(check);
    const movements = transfers.map((transfer, index) => ({
      at: this.clock.now(),
      ...transfer,
      id: String(this.movements.length + index + 1),
    }));
    this.movements.push(...movements);
    if (transfers.some(({ money, from }) => this.isOverdrawn(money, from))) {
      this.movements.length -= movements.length;
      return undefined;
    }
    this.byKey.set(key, movements);
    movements.forEach((movement) => this.watchers.forEach((watch) => watch(movement)));
    return movements;
  }

  /** Moves everything back that was booked under a key, once. */
  giveBack(key: string): void {
    const booked = this.booked(key) ?? [];
    if (booked.length === 0 || this.booked(`${key}:refund`)) return;
    const refunds = booked.map(({ money, from, to, amount, title }) => ({
      money,
      amount,
      title,
      type: 'P2BPaymentRefund',
      from: to,
      to: from,
    }));
    this.book(`${key}:refund`, ...refunds);
    for (const movement of booked) movement.isGivenBack = true;
  }

  /** What was booked under a key, if anything was. */
  booked(key: string): Movement[] | undefined {
    return this.byKey.get(key);
  }

  /** Calls the function after every movement from now on. */
  watch(watcher: (movement: Movement) => void): void {
    this.watchers.push(watcher);
  }

  /** What went in and out of an account, newest first. */
  entries(money: Money, account: Account): Movement[] {
    return this.movements
      .filter((one) => one.money === money && (one.from === account || one.to === account))
      .reverse()
      .sort((one, other) => other.at - one.at);
  }

  private isOverdrawn(money: Money, account: Account) {
    return account.startsWith('user:') && this.balance(money, account) < 0;
  }
}

function check({ amount, from, to }: Transfer) {
  if (!Number.isSafeInteger(amount) || amount <= 0) {
    throw new Error(`An amount in whole kuruş, above zero, is needed: ${amount}`);
  }
  if (from === to) throw new Error(`Money cannot move from ${from} to itself`);
}

/** Lira, as requests and answers carry them, in kuruş and back. */
export const toKurus = (lira: number): number => Math.round(lira * 100);
export const toLira = (kurus: number): number => kurus / 100;
