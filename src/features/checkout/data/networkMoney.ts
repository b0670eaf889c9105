import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isRecord } from '#/services/http/answerShape';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { isNetworkRefusal } from '../rules/networkFault';
import type { SavedCard } from './card';
import type { ConfirmedPayment, PaymentTerms } from './confirmedPayment';
import type { PaymentBody } from './paymentChoice';

// The card network takes the money before there is an order. What it has taken, or may have taken, is noted on the phone,
// since the app may end before the order goes out: nobody pays twice.

/** How long people wait for the card network before they may go on without its answer, in milliseconds. */
export const NETWORK_PATIENCE = 10_000;

/** The network gives back within a day what no order has used. In milliseconds. */
export const GIVEN_BACK_AFTER = 24 * 60 * 60_000;

/** The network was asked for money, and nobody knows whether it has taken it. */
interface OpenQuestion {
  at: number;
  /** The channel of the order that the money is for. It stands here where the network is known to have taken it. */
  paidIn?: SalesChannelId;
}

const isOpenQuestion = (value: unknown): value is OpenQuestion =>
  isRecord(value) && 'at' in value && typeof value.at === 'number';

const openQuestion = keptForUser(StorageKeyEnum.NetworkAskedAt, isOpenQuestion, GIVEN_BACK_AFTER);

/** Notes that the network is being asked for money, until it says yes or no. */
export function noteNetworkQuestion(answer: Promise<unknown>): void {
  const earlier = openQuestion.read();
  const at = Date.now();
  openQuestion.write({ at });
  const endNote = (left?: OpenQuestion) => {
    if (openQuestion.read()?.at !== at) return;
    if (left) openQuestion.write(left);
    else openQuestion.forget();
  };
  answer.then(
    () => endNote(),
    // A no is one to this question alone: the answer to an earlier one may have got lost.
    (error) => isNetworkRefusal(error) && endNote(earlier),
  );
}

export const isNetworkAnswerMissing = (): boolean =>
  Date.now() - (openQuestion.read()?.at ?? 0) < GIVEN_BACK_AFTER;

export const forgetNetworkQuestion = (): void => openQuestion.forget();

/** What the network has taken, from which card, and for what. */
type NetworkPayment = ConfirmedPayment & { at: number; card: SavedCard };

const isNetworkPayment = (value: unknown): value is NetworkPayment =>
  isRecord(value) &&
  'at' in value &&
  'payment' in value &&
  isRecord(value.payment) &&
  'card' in value &&
  isRecord(value.card);

const networkPayment = keptForUser(
  StorageKeyEnum.PaidAtNetwork,
  isNetworkPayment,
  GIVEN_BACK_AFTER,
);

export const readNetworkPayment = (): ConfirmedPayment | undefined => networkPayment.read();

export const forgetNetworkPayment = (): void => networkPayment.forget();

export function keepNetworkPayment(terms: PaymentTerms, payment: PaymentBody, card: SavedCard) {
  networkPayment.write({ ...terms, payment, card, at: Date.now() });
}

/** The card from which the network has taken exactly this amount already, for an order that is still to come. */
export function readPaidCard({
  amount,
  salesChannelId,
}: Omit<PaymentTerms, 'chosen'>): SavedCard | undefined {
  const paid = networkPayment.read();
  return paid?.amount === amount && paid?.salesChannelId === salesChannelId
    ? paid?.card
    : undefined;
}

/** An order of this channel has been placed, and has used what the network has taken for it. */
export function forgetNetworkMoneyOf(salesChannelId: string | undefined): void {
  if (networkPayment.read()?.salesChannelId === salesChannelId) networkPayment.forget();
  const paidIn = openQuestion.read()?.paidIn;
  if (paidIn && paidIn === salesChannelId) openQuestion.forget();
}

/**
 * For a sign-out, after which neither card nor token stays on the phone. That there is a payment is enough to ask people
 * about it when they are back.
 */
export function forgetCardOfNetworkPayment(): void {
  const paid = networkPayment.read();
  if (!paid) return;
  openQuestion.write({ at: paid.at, paidIn: paid.salesChannelId });
  networkPayment.forget();
}
