import type { SalesChannelId } from '#/services/channel/salesChannel';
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

/** The order goes out with `payment` in place of `chosen`. */
export type ConfirmedPayment = PaymentTerms & { payment: PaymentBody };

/**
 * What the bank or a meal card's provider has agreed to, until an order has used it or was refused. It ends with the app:
 * it may hold a typed card, and no money has moved yet.
 */
const confirmedPayment = clientState<ConfirmedPayment | null>(['confirmed-payment'], null);

export const keepConfirmedPayment = (terms: PaymentTerms, payment: PaymentBody): void =>
  confirmedPayment.write({ ...terms, payment });

/**
 * The payment that the bank, a meal card's provider or the card network has agreed to already, for exactly these terms: the
 * next try to order uses it again.
 */
export const readConfirmedPayment = (terms: PaymentTerms): PaymentBody | undefined =>
  [confirmedPayment.read(), readNetworkPayment()].find(
    (confirmed) => confirmed && textOf(confirmed) === textOf(terms),
  )?.payment;

/** A card of the network names the channel in which it was chosen first. Only the order's own counts. */
const textOf = ({ salesChannelId, amount, chosen, balances }: PaymentTerms) => {
  const networkCard = chosen.payByMasterpass?.token;
  return JSON.stringify([salesChannelId, amount, networkCard ?? chosen, balances]);
};

/**
 * After the back end has answered an order: forgets the confirmed payments, but what the network has taken only if this
 * order used it.
 */
export function forgetPaymentsAfterOrder(used: PaymentBody): void {
  confirmedPayment.write(null);
  if (used.payByMasterpass) forgetNetworkPayment();
}

/** After an order of this channel was placed, however it was paid: forgets what was confirmed or taken for it. */
export function forgetPaymentsOfChannel(salesChannelId: SalesChannelId): void {
  if (confirmedPayment.read()?.salesChannelId === salesChannelId) confirmedPayment.write(null);
  forgetNetworkMoneyOf(salesChannelId);
}
