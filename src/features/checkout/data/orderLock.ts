import { newUuid } from '#/platform/uuid';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isRecord } from '#/services/http/answerShape';
import { clientState } from '#/services/query/clientState';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { underWay } from '#/services/underWay';

import { isNetworkRefusal } from '../rules/networkFault';

/** How long the card network may take to answer before people may choose to order anew, in milliseconds. */
export const PATIENCE = 10_000;

/** The network gives back within a day what no order has used. In milliseconds. */
export const GIVEN_BACK_AFTER = 24 * 60 * 60_000;

interface Question {
  at: number;
  /** Where it is known to have taken money for an order of this channel. */
  paidIn?: SalesChannelId;
}

const isQuestion = (value: unknown): value is Question =>
  isRecord(value) && 'at' in value && typeof value.at === 'number';

/** When the card network was asked for money, as long as it has said neither yes nor no. */
const networkAskedAt = keptForUser(StorageKeyEnum.NetworkAskedAt, isQuestion, GIVEN_BACK_AFTER);

/** The order that is being made. Its payment is in doubt while the network doesn't say whether it has the money. */
const holder = clientState<{ ticket: string; isInDoubt?: boolean } | null>(
  ['order-under-way'],
  null,
);

/**
 * Lets one order at a time through, in the whole app, from the press to the order's end and by way of the bank's page
 * as well: leaving the checkout and coming back opens no way for a second one. What is started meanwhile doesn't run,
 * but for one thing: it takes over from an order whose payment is in doubt. Ask people before.
 */
export async function oneOrder(work: () => Promise<void>): Promise<void> {
  if (holder.read() && !isPaymentInDoubt()) return;
  const ticket = newUuid();
  holder.write({ ticket });
  networkAskedAt.forget();
  try {
    await underWay(work);
  } finally {
    // Signing out has taken it away, or another order: they may hold one of their own.
    if (holder.read()?.ticket === ticket) holder.write(null);
  }
}

/** Returns what tells whether the order of now is still the one that is being made. */
export function markOrder(): () => boolean {
  const ticket = holder.read()?.ticket;
  return () => ticket !== undefined && holder.read()?.ticket === ticket;
}

/** Waits for the card network on behalf of the order of now, whose payment is in doubt when it takes too long. */
export function doubtWithout(answer: Promise<unknown>): void {
  const isItsTurn = markOrder();
  const tell = (isInDoubt: boolean) => {
    if (isItsTurn()) holder.change((now) => now && { ...now, isInDoubt });
  };
  const timer = setTimeout(() => tell(true), PATIENCE);
  const endDoubt = () => {
    clearTimeout(timer);
    tell(false);
  };
  answer.then(endDoubt, endDoubt);
}

/**
 * Notes on the phone that the network is being asked for money, until it says yes or no: the app may end before, and an
 * answer can get lost.
 */
export function noteUntil(answer: Promise<unknown>): void {
  const earlier = networkAskedAt.read();
  const at = Date.now();
  networkAskedAt.write({ at });
  const endNote = (left?: Question) => {
    if (networkAskedAt.read()?.at !== at) return;
    if (left) networkAskedAt.write(left);
    else networkAskedAt.forget();
  };
  answer.then(
    () => endNote(),
    // A no is one to this question alone: the answer to an earlier one may have got lost.
    (error) => isNetworkRefusal(error) && endNote(earlier),
  );
}

/** Nobody knows whether the network has taken money for the last order: also for one before the app's last end. */
export function isPaymentInDoubt(): boolean {
  const order = holder.read();
  if (order) return order.isInDoubt === true;
  return Date.now() - (networkAskedAt.read()?.at ?? 0) < GIVEN_BACK_AFTER;
}

/** The network has taken money for an order that is still to come, and nothing more of it stays on the phone. */
export const noteOpenPayment = (at: number, paidIn: SalesChannelId): void =>
  networkAskedAt.write({ at, paidIn });

/** An order of this channel has been placed. */
export function forgetOpenPayment(salesChannelId: SalesChannelId): void {
  const paidIn = networkAskedAt.read()?.paidIn;
  if (paidIn && paidIn === salesChannelId) networkAskedAt.forget();
}

/** Its basket has become an order already: no other one goes out for it, whatever the card network says. */
export const callOffOrder = (): void => holder.write(null);

export const isOrderUnderWay = (): boolean => holder.read() !== null;

export function useIsOrderUnderWay(): boolean {
  const order = holder.useValue();
  return order !== null && !order.isInDoubt;
}
