import { clientState } from '#/services/query/clientState';

import type { PaymentBody } from './paymentChoice';

/** What a payment was confirmed for. Anything else is a new payment. */
export interface PaymentTerms {
  salesChannelId?: string;
  /** In lira. */
  amount?: number;
  /** As the checkout has chosen it. */
  chosen: PaymentBody;
}

/**
 * What the bank, the card network or a meal card's provider has agreed to, until an order has used it or was refused.
 * As long as nobody knows what became of an order, the next press sends it with the same payment: nobody pays twice.
 */
const confirmedPayment = clientState<(PaymentTerms & { payment: PaymentBody }) | null>(
  ['confirmed-payment'],
  null,
);

export const keepConfirmedPayment = (terms: PaymentTerms, payment: PaymentBody): void =>
  confirmedPayment.write({ ...terms, payment });

export const forgetConfirmedPayment = (): void => confirmedPayment.write(null);

export function readConfirmedPayment(terms: PaymentTerms): PaymentBody | undefined {
  const { payment, ...agreed } = confirmedPayment.read() ?? {};
  return textOf(agreed) === textOf(terms) ? payment : undefined;
}

const textOf = ({ salesChannelId, amount, chosen }: Partial<PaymentTerms>) =>
  JSON.stringify([salesChannelId, amount, chosen]);
