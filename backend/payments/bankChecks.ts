import { randomUUID } from 'node:crypto';

import { bankPage } from './bankPage';

/** What the bank asks about. A confirmation holds for exactly this user and this amount. */
export interface CheckedPayment {
  userId: string;
  /** In whole kuruş; 0 when only the card itself is checked. */
  amount: number;
}

/** What a payment's first answer sends to the app: the bank's page, and the id to come back with. */
export interface BankStep {
  invoiceId: string;
  /** An HTML page. */
  base64: string;
}

/** "used": this confirmation has paid for something already, as when the app sends a request twice. */
export type BankVerdict = 'confirmed' | 'refused' | 'used';

interface Check {
  payment: CheckedPayment;
  /** Only the page knows it: who merely has the invoice's id cannot confirm. */
  secret: string;
  state: 'open' | 'confirmed' | 'used';
}

/**
 * The bank's confirmations. The first request gets a page, the second one comes back with its invoice's id:
 *
 *     const payment = { userId: session.userId, amount: 12550 };
 *     if (!invoiceId) return { data: [world.bankChecks.open(payment, origin)] };
 *     if (world.bankChecks.take(invoiceId, payment) !== 'confirmed') refuse(400, 'PaymentFail');
 */
export class BankChecks {
  private readonly byInvoice = new Map<string, Check>();

  /** The origin is where the caller reaches this back end: the handler's context has it. */
  open(payment: CheckedPayment, origin: string): BankStep {
    const invoiceId = randomUUID();
    const secret = randomUUID();
    this.byInvoice.set(invoiceId, { payment, secret, state: 'open' });
    const page = bankPage(payment.amount, `${origin}/pay/bank/confirm/${invoiceId}/${secret}`);
    return { invoiceId, base64: Buffer.from(page).toString('base64') };
  }

  /** Presses the page's button. Tests without a web view call it with the id alone. */
  confirm(invoiceId: string, secret = this.byInvoice.get(invoiceId)?.secret): boolean {
    const check = this.byInvoice.get(invoiceId);
    if (!check || check.secret !== secret) return false;
    if (check.state === 'open') check.state = 'confirmed';
    return true;
  }

  /** Uses up a confirmation: it pays once. */
  take(invoiceId: string, { userId, amount }: CheckedPayment): BankVerdict {
    const check = this.byInvoice.get(invoiceId);
    if (!check || check.payment.userId !== userId || check.payment.amount !== amount) {
      return 'refused';
    }
    if (check.state === 'open') return 'refused';
    const verdict = check.state;
    check.state = 'used';
    return verdict;
  }
}
