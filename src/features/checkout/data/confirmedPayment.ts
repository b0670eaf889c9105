import { clientState } from '#/services/query/clientState';

import type { BalanceShares } from '../rules/amounts';
import { forgetNetworkMoneyOf, forgetNetworkPayment, readNetworkPayment } from './networkMoney';
import type { PaymentBody } from './paymentChoice';

/** What a payment was confirmed for. Anything else is a new payment. */
export interface PaymentTerms {
  salesChannelId?: string;
  /** In lira. */
  amount?: number;
  /** As the checkout has chosen it. */
  chosen: PaymentBody;
  /** What the balances were to pay of the amount, in kuruş. Left out where they pay nothing. */
  balances?: BalanceShares;
}

/** With `payment` the order goes out, in place of what was chosen. */
export type ConfirmedPayment = PaymentTerms & { payment: PaymentBody };

/**
 * What the bank or a meal card's provider has agreed to, until an order has used it or was refused. No money has moved for
 * it yet, and it may know a typed card: it ends with the app.
 */
const confirmedPayment = clientState<ConfirmedPayment | null>(['confirmed-payment'], null);

export const keepConfirmedPayment = (terms: PaymentTerms, payment: PaymentBody): void =>
  confirmedPayment.write({ ...terms, payment });

/**
 * With what an order on these terms is paid, where the bank, a meal card's provider or the card network has said yes
 * already. As long as nobody knows what became of an order, the next press sends it with the same payment.
 */
export const readConfirmedPayment = (terms: PaymentTerms): PaymentBody | undefined =>
  [confirmedPayment.read(), readNetworkPayment()].find(
    (confirmed) => confirmed && textOf(confirmed) === textOf(terms),
  )?.payment;

const textOf = ({ salesChannelId, amount, chosen, balances }: PaymentTerms) =>
  JSON.stringify([salesChannelId, amount, chosen, balances]);

/**
 * An order with this payment was placed or refused. What the network has taken stays good for its own order when another
 * one was paid in another way.
 */
export function forgetConfirmedPayment(used: PaymentBody): void {
  confirmedPayment.write(null);
  if (used.payByMasterpass) forgetNetworkPayment();
}

/** An order of this channel has been placed, however it was paid. */
export function forgetPaymentsOfChannel(salesChannelId: string | undefined): void {
  if (confirmedPayment.read()?.salesChannelId === salesChannelId) confirmedPayment.write(null);
  forgetNetworkMoneyOf(salesChannelId);
}
