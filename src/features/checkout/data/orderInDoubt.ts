import {
  fetchAfterFailure,
  fetchBasket,
  isBasketAnswered,
  readBasket,
  setBasketAndBasketSummaryQuery,
} from '#/features/basket/data/basket';
import { GET_BASKET_KEY } from '#/features/basket/data/basketKeyFactory';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { fetchLatestOrders } from '#/features/orders/data/orderLists';
import { translate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { newUuid } from '#/platform/uuid';
import {
  currentMerchant,
  type Merchant,
  MerchantChannelEnum,
  MerchantEnum,
} from '#/services/channel/merchant';
import { isListOfRecords } from '#/services/http/answerShape';
import { findRecord } from '#/services/http/outcome';
import { leaveForTabs } from '#/services/navigation/leaveForTabs';
import { queryClient } from '#/services/query/queryClient';
import { perSession } from '#/services/session/currentSession';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { showToast } from '#/ui/Toast/showToast';

import type { AddOrderRequest } from './addOrder';
import { isAboutBasket, isAtCheckout } from './checkoutPages';
import { forgetPaymentsIn } from './confirmedPayment';
import { callOffOrder, GIVEN_BACK_AFTER, isOrderUnderWay } from './orderLock';
import { clearAllPaymentState } from './paymentChoice';

type Channel = string | undefined;

/** An order that has gone out, until its answer says what has become of it. Each channel has a basket, and so one of its own. */
interface SentOrder {
  salesChannelId?: Channel;
  merchant: Merchant;
  /** By which its record names it, and those of the tries before it that are in doubt as well. */
  preOrderIds: string[];
  sentAt: number;
  /** The session that still waits for the answer: nobody doubts the order by then. */
  awaitedIn?: string;
}

/** Sessions end with the app, too. */
const thisSession = perSession(newUuid);

const isListOfOrders = (value: unknown): value is SentOrder[] =>
  isListOfRecords(value) &&
  value.every((one) => 'sentAt' in one && 'preOrderIds' in one && Array.isArray(one.preOrderIds));

/** Noted on the phone before the order goes out: the app may end before the answer, or the session. */
const sentOrders = keptForUser(StorageKeyEnum.SentOrder, isListOfOrders, GIVEN_BACK_AFTER);

const readAll = (): SentOrder[] =>
  (sentOrders.read() ?? []).filter(({ sentAt }) => Date.now() - sentAt < GIVEN_BACK_AFTER);

const read = (channel: Channel) => readAll().find((one) => one.salesChannelId === channel);
const withoutOne = (channel: Channel) => readAll().filter((one) => one.salesChannelId !== channel);
const keep = (order: SentOrder) => sentOrders.write([...withoutOne(order.salesChannelId), order]);

/** The order of which nobody knows whether it was placed. While its answer is awaited, nobody doubts it. */
function doubted(channel: Channel): SentOrder | undefined {
  const order = read(channel);
  return order?.awaitedIn === thisSession() ? undefined : order;
}

/** As long as a call may take, and the search after it. In milliseconds. */
const AT_WORK = 60_000;

/** The look at each channel's orders that is under way, or was the last. */
const looks = perSession(() => new Map<Channel, Promise<boolean>>());

/**
 * An order of which nobody knows whether it was placed. It may be so even after a look at the basket: the back end can
 * take its time. So it stays in doubt until the next order, or until it is found, whoever looks at the basket by then.
 */
export const orderInDoubt = {
  isThere: (channel: Channel): boolean => doubted(channel) !== undefined,
  /** The back end may still be at it. */
  mayBePlaced: (channel: Channel): boolean =>
    Date.now() - (doubted(channel)?.sentAt ?? 0) < AT_WORK,
  /** An order goes out. */
  await: ({ salesChannelId, preOrderId }: AddOrderRequest['order'], merchant: Merchant): void =>
    keep({
      salesChannelId,
      merchant,
      preOrderIds: [...(read(salesChannelId)?.preOrderIds ?? []), preOrderId],
      sentAt: Date.now(),
      awaitedIn: thisSession(),
    }),
  /**
   * Its answer has not come, or says nothing. People wait for one look at the basket and the orders. After that they may
   * order again, and it is looked for behind their backs.
   */
  begin: async (channel: Channel): Promise<void> => {
    const order = read(channel);
    if (!order) return;
    keep({ ...order, awaitedIn: undefined });
    lookOn(channel);
    await fetchAfterFailure(channel);
    await looks().get(channel);
  },
  /** There is no order by this request. One before it may still be at it, and be what has spent the balance. */
  refuse: ({ salesChannelId, preOrderId }: AddOrderRequest['order']): void => {
    const order = read(salesChannelId);
    const preOrderIds = order?.preOrderIds.filter((id) => id !== preOrderId) ?? [];
    if (!order || preOrderIds.length === 0) return orderInDoubt.end(salesChannelId);
    keep({ ...order, preOrderIds, awaitedIn: undefined });
    lookOn(salesChannelId);
  },
  end: (channel: Channel): void => sentOrders.write(withoutOne(channel)),
  /** Its basket is gone, and the orders are being looked at: waits until people have been told. */
  settled: (channel: Channel): Promise<unknown> => looks().get(channel) ?? Promise.resolve(),
};

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  const [, kind, channel] = event.query.queryKey;
  const isAnswer = event.action.manual !== true;
  // Whoever has written this entry may ask for it anew at once.
  if (kind === GET_BASKET_KEY) queueMicrotask(() => settle(channel as Channel, isAnswer));
});

function settle(channel: Channel, isAnswer: boolean) {
  if (!orderInDoubt.isThere(channel) || !isBasketGone(channel)) return;
  // As long as it isn't found, the next look at the basket looks again: its record may take longer.
  if (isAnswer) void findOrder(channel);
  // People have emptied the basket by themselves. It has not become an order.
  else orderInDoubt.end(channel);
}

const isBasketGone = (channel: Channel) => isBasketAnswered(channel) && !readBasket(channel)?.cart;

/**
 * Until it is found, or the back end can't be at it any more. Who signs in meanwhile calls it off, and so does the next
 * order: where that gets lost as well, one search is for both.
 */
function lookOn(channel: Channel): void {
  const sentAt = read(channel)?.sentAt;
  const look = async () => read(channel)?.sentAt !== sentAt || findOrder(channel);
  void findRecord(look).catch(() => undefined);
}

/** Tells of the order in doubt once it stands among the user's, and says whether there is none in doubt any more. */
function findOrder(channel: Channel): Promise<boolean> {
  const look = lookAtOrders(channel);
  looks().set(channel, look);
  return look;
}

async function lookAtOrders(channel: Channel): Promise<boolean> {
  const order = doubted(channel);
  const isFound = order && (await isPlaced(order).catch(() => false));
  // Another one may have gone out meanwhile.
  if (isFound && doubted(channel)?.sentAt === order.sentAt) tellThatOrderIsPlaced(order);
  return !orderInDoubt.isThere(channel);
}

/** In milliseconds. */
const PATIENCE = 5000;
const CLOCK_FAULT = 15 * 60_000;

/**
 * A basket can also go because it was emptied on another phone, or doesn't fit another address. Where a record doesn't name
 * its order, only both together tell.
 */
async function isPlaced({
  salesChannelId,
  merchant,
  preOrderIds,
  sentAt,
}: SentOrder): Promise<boolean> {
  const orders = await inTime(fetchLatestOrders(MerchantChannelEnum[merchant]), PATIENCE);
  return orders.some(({ preOrderId, createdAt = '' }) =>
    preOrderId
      ? preOrderIds.includes(preOrderId)
      : isBasketGone(salesChannelId) && Date.parse(createdAt) > sentAt - CLOCK_FAULT,
  );
}

function tellThatOrderIsPlaced({ salesChannelId, merchant }: SentOrder) {
  const current = currentMerchant.read();
  orderInDoubt.end(salesChannelId);
  forgetPaymentsIn(salesChannelId);
  // What people have chosen in another channel is for another order.
  if (current === merchant || current === MerchantEnum.Split) {
    clearAllPaymentState();
    clearSelectedOffers();
  }
  setBasketAndBasketSummaryQuery(salesChannelId);
  // People may have begun another one since.
  void fetchBasket(salesChannelId);
  showToast({ text: translate('checkout.cart.success'), icon: 'check_circle' });
  // A bank's page without an order under way confirms something else.
  const isItsPage = isAboutBasket() || (isOrderUnderWay() && isAtCheckout());
  if (isItsPage && current === merchant) {
    callOffOrder();
    leaveForTabs({ screen: 'Orders', params: { salesChannelId } });
  }
}

/** The basket has become an order, and its offers are used up. */
export function forgetOrderedBasket(salesChannelId: string | undefined): void {
  clearSelectedOffers();
  setBasketAndBasketSummaryQuery(salesChannelId);
}
