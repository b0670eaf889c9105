import type { Money } from './ledger';

/** A user's wallet account: one number for lira, one for loyalty money, and how well the user is known. */
export interface Wallet {
  userId: string;
  numbers: Record<Money, string>;
  /** The verification level: 10 phone, 20 identity form, 30 money from the user's own bank account. */
  level: number;
}

export class Wallets {
  private readonly byUser = new Map<string, Wallet>();
  private nextNumber = 7_000_001;

  /** Opens both wallets. Whoever has them keeps them as they are. */
  open(userId: string, level = 10): Wallet {
    const opened = this.byUser.get(userId);
    if (opened) return opened;

    const wallet: Wallet = {
      userId,
      numbers: { Wallet: String(this.nextNumber++), VeskoMoney: String(this.nextNumber++) },
      level,
    };
    this.byUser.set(userId, wallet);
    return wallet;
  }

  find(userId: string): Wallet | undefined {
    return this.byUser.get(userId);
  }

  /** Whose e-money wallet has this number. */
  findByNumber(number: string): Wallet | undefined {
    return [...this.byUser.values()].find(({ numbers }) => numbers.Wallet === number);
  }

  close(userId: string): void {
    this.byUser.delete(userId);
  }
}
