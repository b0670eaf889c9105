import { newUuid } from '#/platform/uuid';
import type { Merchant } from '#/services/channel/merchant';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isListOfRecords } from '#/services/http/answerShape';
import { perSession } from '#/services/session/currentSession';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import type { AddOrderRequest } from './addOrder';

/**
 * An order that has gone out and whose outcome nobody knows yet. People may have tried more than once to order the basket.
 * Each channel has a basket of its own, and so one such order.
 */
export interface SentOrder {
  salesChannelId?: string;
  merchant: Merchant;
  /** Of each try without an outcome. The placed order's record names its own, as a rule. */
  preOrderIds: string[];
  /** When the last try went out. */
  sentAt: number;
  /** The back end says that the basket is an order already. After several tries that may speak of an earlier one. */
  isBasketOrdered?: boolean;
  /** A later try has been placed: these are forgotten if the next look at the orders doesn't find them. */
  isLaterTryPlaced?: boolean;
  /** The session that still waits for the last try's answer: for that long the order isn't in doubt. */
  awaitedIn?: string;
}

/** New for each session and each start of the app: nobody waits for what was sent under an older one. */
const thisSession = perSession(newUuid);

const isListOfOrders = (value: unknown): value is SentOrder[] =>
  isListOfRecords(value) &&
  value.every((one) => 'sentAt' in one && 'preOrderIds' in one && Array.isArray(one.preOrderIds));

/** How long an order without an outcome is remembered, in milliseconds. */
const DAY = 24 * 60 * 60_000;

/** On the phone, since the app or the session may end before the answer comes. */
const sentOrders = keptForUser(StorageKeyEnum.SentOrder, isListOfOrders, DAY);

const readAll = (): SentOrder[] =>
  (sentOrders.read() ?? []).filter(({ sentAt }) => Date.now() - sentAt < DAY);

const readSentOrder = (salesChannelId: SalesChannelId) =>
  readAll().find((order) => order.salesChannelId === salesChannelId);

const withoutChannel = (salesChannelId: SalesChannelId) =>
  readAll().filter((order) => order.salesChannelId !== salesChannelId);

const keepSentOrder = (order: SentOrder) =>
  sentOrders.write([...withoutChannel(order.salesChannelId), order]);

export const forgetSentOrder = (salesChannelId: SalesChannelId): void =>
  sentOrders.write(withoutChannel(salesChannelId));

/**
 * Notes that a try to order the channel's basket goes out, beside earlier ones without an outcome. None of them is in doubt
 * while this one's answer is awaited.
 */
export const noteSentOrder = (
  { salesChannelId, preOrderId }: AddOrderRequest['order'],
  merchant: Merchant,
): void =>
  keepSentOrder({
    salesChannelId,
    merchant,
    preOrderIds: [...(readSentOrder(salesChannelId)?.preOrderIds ?? []), preOrderId],
    sentAt: Date.now(),
    awaitedIn: thisSession(),
  });

/**
 * Notes that the answer to the last try hasn't come, or says nothing: from now on the order is in doubt. After several
 * tries `isBasketOrdered` doesn't count.
 */
export function noteMissingAnswer(salesChannelId: SalesChannelId, isBasketOrdered: boolean): void {
  const order = readSentOrder(salesChannelId);
  if (!order) return;
  const isOnlyTry = order.preOrderIds.length === 1;
  keepSentOrder({ ...order, awaitedIn: undefined, isBasketOrdered: isBasketOrdered && isOnlyTry });
}

/**
 * Takes a try off the notes, since the back end has said whether it was placed. Earlier tries are in doubt again: the back
 * end may still be at them, or have placed them with an earlier basket.
 */
export function settleTry(
  { salesChannelId, preOrderId }: AddOrderRequest['order'],
  outcome: 'placed' | 'not placed',
): void {
  const order = readSentOrder(salesChannelId);
  const preOrderIds = order?.preOrderIds.filter((id) => id !== preOrderId) ?? [];
  if (!order || preOrderIds.length === 0) return forgetSentOrder(salesChannelId);
  const isLaterTryPlaced = outcome === 'placed';
  keepSentOrder({ ...order, preOrderIds, awaitedIn: undefined, isLaterTryPlaced });
}

/** The channel's order without an outcome, unless its answer is still awaited. */
export function readOrderInDoubt(salesChannelId: SalesChannelId): SentOrder | undefined {
  const order = readSentOrder(salesChannelId);
  return order?.awaitedIn === thisSession() ? undefined : order;
}

export const isOrderInDoubt = (salesChannelId: SalesChannelId): boolean =>
  readOrderInDoubt(salesChannelId) !== undefined;

export const channelsInDoubt = (): SalesChannelId[] =>
  readAll()
    .map(({ salesChannelId }) => salesChannelId)
    .filter(isOrderInDoubt);

/** How long after it has gone out the back end may still place an order, in milliseconds. */
const AT_WORK = 60_000;

/** Whether the back end may still be at the order in doubt. */
export const mayStillBePlaced = (salesChannelId: SalesChannelId): boolean =>
  // The phone's clock may have been put back since.
  Math.abs(Date.now() - (readOrderInDoubt(salesChannelId)?.sentAt ?? 0)) < AT_WORK;
