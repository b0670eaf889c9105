import { randomUUID } from 'node:crypto';

interface Payment {
  userId: string;
  /** In whole kuruş. */
  amount: number;
}

/**
 * What this back end has agreed with the card network. Each payment has a reference, for one user and one
 * amount, and the order comes back with it:
 *
 *     if (!world.masterpass.take(referenceId, { userId, amount })) refuse(400, 'PaymentFail');
 */
export class Masterpass {
  private readonly payments = new Map<string, Payment>();
  private nextOrderNo = 1;

  open(payment: Payment) {
    const referenceId = randomUUID();
    this.payments.set(referenceId, payment);
    return { token: randomUUID(), orderNo: String(this.nextOrderNo++), referenceId };
  }

  isOpen(referenceId: string, userId: string): boolean {
    return this.payments.get(referenceId)?.userId === userId;
  }

  /** A reference pays once. */
  take(referenceId: string, { userId, amount }: Payment): boolean {
    const payment = this.payments.get(referenceId);
    if (payment?.userId !== userId || payment.amount !== amount) return false;
    return this.payments.delete(referenceId);
  }
}
