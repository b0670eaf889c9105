import { isRecord } from '#/services/http/answerShape';
import { clientState } from '#/services/query/clientState';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { BalanceShares } from '../rules/amounts';
import type { SavedCard } from './card';
import { forgetOpenPayment, GIVEN_BACK_AFTER, noteOpenPayment } from './orderLock';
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

type ConfirmedPayment = PaymentTerms & { payment: PaymentBody };

/** What the card network has taken, and from which card. */
type PaidAtNetwork = ConfirmedPayment & { at: number; card: SavedCard };

const isPaidAtNetwork = (value: unknown): value is PaidAtNetwork =>
  isRecord(value) &&
  'at' in value &&
  'payment' in value &&
  isRecord(value.payment) &&
  'card' in value &&
  isRecord(value.card);

const paidAtNetwork = keptForUser(StorageKeyEnum.PaidAtNetwork, isPaidAtNetwork, GIVEN_BACK_AFTER);

/**
 * What the bank, the card network or a meal card's provider has agreed to, until an order has used it or was refused.
 * As long as nobody knows what became of an order, the next press sends it with the same payment: nobody pays twice.
 */
const confirmedPayment = clientState<ConfirmedPayment | null>(['confirmed-payment'], null);

/** It waits for the order, and may know a typed card: it ends with the app. */
export const keepConfirmedPayment = (terms: PaymentTerms, payment: PaymentBody): void =>
  confirmedPayment.write({ ...terms, payment });

/** The network has taken the money: that outlives the app. */
export function keepNetworkPayment(terms: PaymentTerms, payment: PaymentBody, card: SavedCard) {
  paidAtNetwork.write({ ...terms, payment, card, at: Date.now() });
}

/**
 * People sign out, and leave neither card nor token on the phone. That there is a payment is enough to ask them when they
 * are back.
 */
export function forgetPaidCard(): void {
  const paid = paidAtNetwork.read();
  if (!paid) return;
  noteOpenPayment(paid.at, paid.salesChannelId);
  paidAtNetwork.forget();
}

/**
 * An order has used it, or was refused. What the network has taken stays good for its own order when another one was
 * paid in another way.
 */
export function forgetConfirmedPayment(used: PaymentBody): void {
  confirmedPayment.write(null);
  if (used.payByMasterpass) paidAtNetwork.forget();
}

/** An order of this channel has been placed, however it was paid. */
export function forgetPaymentsIn(salesChannelId: string | undefined): void {
  if (confirmedPayment.read()?.salesChannelId === salesChannelId) confirmedPayment.write(null);
  if (paidAtNetwork.read()?.salesChannelId === salesChannelId) paidAtNetwork.forget();
  forgetOpenPayment(salesChannelId);
}

export const readConfirmedPayment = (terms: PaymentTerms): PaymentBody | undefined =>
  [confirmedPayment.read(), paidAtNetwork.read()].find(
    (agreed) => agreed && textOf(agreed) === textOf(terms),
  )?.payment;

/** The card from which the network has taken exactly this amount already, for an order that is still to come. */
export function readPaidCard({
  amount,
  salesChannelId,
}: Omit<PaymentTerms, 'chosen'>): SavedCard | undefined {
  const paid = paidAtNetwork.read();
  return paid?.amount === amount && paid?.salesChannelId === salesChannelId
    ? paid?.card
    : undefined;
}

const textOf = ({ salesChannelId, amount, chosen, balances }: Partial<PaymentTerms>) =>
  JSON.stringify([salesChannelId, amount, chosen, balances]);
