import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isRecord } from '#/services/http/answerShape';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { isNetworkRefusal } from '../rules/networkFault';
import type { SavedCard } from './card';
import type { ConfirmedPayment, PaymentTerms } from './confirmedPayment';
import type { PaymentBody } from './paymentChoice';

// The card network takes the money before there is an order. What it has taken, or may have taken, is noted on the phone,
// since the app may end before the order goes out: nobody pays twice without being asked.

/** How long people wait for the card network before they may go on without its answer, in milliseconds. */
export const NETWORK_PATIENCE = 10_000;

/** The network gives back within a day what no order has used. In milliseconds. */
const GIVEN_BACK_AFTER = 24 * 60 * 60_000;

/** Money that the network has taken, or may have, without anything on the phone with which to order for it. */
interface OpenPayment {
  at: number;
  /** The channel of the order that it is for, where the network has certainly taken it. */
  paidIn?: SalesChannelId;
}

const isOpenPayment = (value: unknown): value is OpenPayment =>
  isRecord(value) && 'at' in value && typeof value.at === 'number';

const openPayment = keptForUser(StorageKeyEnum.NetworkAskedAt, isOpenPayment, GIVEN_BACK_AFTER);

/** Notes that the network is being asked for money, until it answers. If its answer gets lost, the note stays. */
export function noteNetworkQuestion(answer: Promise<unknown>): void {
  const earlier = openPayment.read();
  const at = Date.now();
  openPayment.write({ at });
  const endNote = (left?: OpenPayment) => {
    if (openPayment.read()?.at !== at) return;
    if (left) openPayment.write(left);
    else openPayment.forget();
  };
  answer.then(
    () => endNote(),
    // A no speaks of this question alone. An earlier one may still be open.
    (error) => isNetworkRefusal(error) && endNote(earlier),
  );
}

/** Whether the network may have taken money for which the phone has no token to order with. */
export const hasOpenPayment = (): boolean =>
  Date.now() - (openPayment.read()?.at ?? 0) < GIVEN_BACK_AFTER;

export const forgetOpenPayment = (): void => openPayment.forget();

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
}: Pick<PaymentTerms, 'amount' | 'salesChannelId'>): SavedCard | undefined {
  const paid = networkPayment.read();
  return paid?.amount === amount && paid?.salesChannelId === salesChannelId
    ? paid?.card
    : undefined;
}

/** After an order of this channel was placed: forgets what the network has taken for it. */
export function forgetNetworkMoneyOf(salesChannelId: SalesChannelId): void {
  if (networkPayment.read()?.salesChannelId === salesChannelId) networkPayment.forget();
  const paidIn = openPayment.read()?.paidIn;
  if (paidIn && paidIn === salesChannelId) openPayment.forget();
}

/**
 * For a sign-out: forgets the card and the token of what the network has taken. That it has taken money stays noted, so
 * that people are asked before they pay again.
 */
export function forgetDetailsOfNetworkPayment(): void {
  const paid = networkPayment.read();
  if (!paid) return;
  openPayment.write({ at: paid.at, paidIn: paid.salesChannelId });
  networkPayment.forget();
}
