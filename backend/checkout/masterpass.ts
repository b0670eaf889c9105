import { randomUUID } from 'node:crypto';

interface Payment {
  userId: string;
  /** In whole kuruş. */
  amount: number;
}

interface OpenPayment extends Payment {
  token: string;
  orderNo: string;
  /** The network has taken the money. */
  isTaken: boolean;
}

const TOKEN = 'mp-';

/**
 * What this back end has agreed with the card network. Each payment has a reference, for one user and one
 * amount. The app pays at the network, and the order comes back with the reference:
 *
 *     if (!world.masterpass.take(referenceId, { userId, amount })) refuse(400, 'PaymentFail');
 */
export class Masterpass {
  private readonly payments = new Map<string, OpenPayment>();
  private nextOrderNo = 1;
  /** All that the network has ever taken from its cards, in whole kuruş, whether an order has used it or not. */
  readonly takings: number[] = [];

  open(payment: Payment) {
    const referenceId = randomUUID();
    const token = randomUUID();
    const orderNo = String(this.nextOrderNo++);
    this.payments.set(referenceId, { ...payment, token, orderNo, isTaken: false });
    return { token, orderNo, referenceId };
  }

  /** With it the app speaks to the network in a user's name. */
  tokenFor = (userId: string): string => `${TOKEN}${userId}`;

  userOf = (token: string): string | undefined =>
    token.startsWith(TOKEN) ? token.slice(TOKEN.length) : undefined;

  /** For the network, which knows a payment by its token. */
  findByToken(token: string): OpenPayment | undefined {
    return [...this.payments.values()].find((payment) => payment.token === token);
  }

  takeMoney(payment: OpenPayment): void {
    payment.isTaken = true;
    this.takings.push(payment.amount);
  }

  isOpen(referenceId: string, userId: string): boolean {
    return this.payments.get(referenceId)?.userId === userId;
  }

  /** Whether the network has taken exactly this. A reference pays once. */
  take(referenceId: string, { userId, amount }: Payment): boolean {
    const payment = this.payments.get(referenceId);
    if (!payment?.isTaken || payment.userId !== userId || payment.amount !== amount) return false;
    return this.payments.delete(referenceId);
  }
}
