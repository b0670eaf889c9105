import {
  fetchAfterFailure,
  fetchBasket,
  isBasketAnswered,
  readBasket,
  setBasketAndBasketSummaryQuery,
} from '#/features/basket/data/basket';
import { GET_BASKET_KEY } from '#/features/basket/data/basketKeyFactory';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { type Order, refreshOrders } from '#/features/orders/data/order';
import { fetchLatestOrders } from '#/features/orders/data/orderLists';
import { refreshBalances } from '#/features/wallet/data/walletList';
import { translate } from '#/i18n/translate';
import { onReturnToApp } from '#/platform/appActivity';
import { onConnectionBack } from '#/platform/connection';
import { inTime } from '#/platform/inTime';
import { newUuid } from '#/platform/uuid';
import {
  currentMerchant,
  type Merchant,
  MerchantChannelEnum,
  MerchantEnum,
} from '#/services/channel/merchant';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isListOfRecords } from '#/services/http/answerShape';
import { leaveForTabs } from '#/services/navigation/leaveForTabs';
import { queryClient } from '#/services/query/queryClient';
import { forThisSession, perSession } from '#/services/session/currentSession';
import { keptForUser } from '#/services/storage/keptForUser';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { showToast } from '#/ui/Toast/showToast';

import type { AddOrderRequest } from './addOrder';
import { isAboutBasket, isAtCheckout } from './checkoutPages';
import { forgetPaymentsIn } from './confirmedPayment';
import { callOffOrder, GIVEN_BACK_AFTER, isOrderUnderWay } from './orderLock';
import { clearAllPaymentState, clearOrderWishes, readPaymentConfig } from './paymentChoice';

/** An order that has gone out, until its answer says what has become of it. Each channel has a basket, and so one of its own. */
interface SentOrder {
  salesChannelId?: string;
  merchant: Merchant;
  /** By which its record names it, and those of the tries before it that are in doubt as well. */
  preOrderIds: string[];
  sentAt: number;
  /** The back end says that its basket has become an order, and no other try of this phone can have been that. */
  isBasketTaken?: boolean;
  /** Another one has been placed since: it is doubted until the next look at the orders. */
  isFollowed?: boolean;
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

const read = (salesChannelId: SalesChannelId) =>
  readAll().find((one) => one.salesChannelId === salesChannelId);
const withoutOne = (salesChannelId: SalesChannelId) =>
  readAll().filter((one) => one.salesChannelId !== salesChannelId);
const keep = (order: SentOrder) => sentOrders.write([...withoutOne(order.salesChannelId), order]);

/** The order of which nobody knows whether it was placed. While its answer is awaited, nobody doubts it. */
function doubted(salesChannelId: SalesChannelId): SentOrder | undefined {
  const order = read(salesChannelId);
  return order?.awaitedIn === thisSession() ? undefined : order;
}

/** As long as a call may take, and the back end may be at it after that. In milliseconds. */
const AT_WORK = 60_000;

/** True: it was placed, and people know. False: it isn't among the orders. Nothing: they were not to be had. */
type Finding = boolean | undefined;

/** How long people wait for a look, in milliseconds. It goes on without them. */
const PATIENCE = 5000;

/**
 * An order of which nobody knows whether it was placed. It may be so even after a look at the basket: the back end can
 * take its time, and people can have emptied the basket, or begun another one. So it stays in doubt until it stands among
 * the orders, or another one has been placed and a look at them after that was in vain.
 */
export const orderInDoubt = {
  isThere: (salesChannelId: SalesChannelId): boolean => doubted(salesChannelId) !== undefined,
  /** The back end may still be at it. The phone's clock may have been put back since. */
  mayBePlaced: (salesChannelId: SalesChannelId): boolean =>
    Math.abs(Date.now() - (doubted(salesChannelId)?.sentAt ?? 0)) < AT_WORK,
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
  begin: async (salesChannelId: SalesChannelId, isBasketTaken = false): Promise<void> => {
    const order = read(salesChannelId);
    if (!order) return;
    const isOnlyTry = order.preOrderIds.length === 1;
    keep({ ...order, awaitedIn: undefined, isBasketTaken: isBasketTaken && isOnlyTry });
    search(salesChannelId);
    await fetchAfterFailure(salesChannelId);
    await orderInDoubt.look(salesChannelId);
  },
  /**
   * The outcome of this request is known. One before it may still be at it, and be what has spent the balance; or it was
   * placed as well, for another basket. Where this one is placed, one more look at the orders is enough.
   */
  noteOutcome: (
    { salesChannelId, preOrderId }: AddOrderRequest['order'],
    isPlaced = false,
  ): void => {
    const order = read(salesChannelId);
    const preOrderIds = order?.preOrderIds.filter((id) => id !== preOrderId) ?? [];
    if (!order || preOrderIds.length === 0) return orderInDoubt.end(salesChannelId);
    keep({ ...order, preOrderIds, awaitedIn: undefined, isFollowed: isPlaced });
    search(salesChannelId);
  },
  end: (salesChannelId: SalesChannelId): void => sentOrders.write(withoutOne(salesChannelId)),
  /**
   * For whoever goes by it, as before another one goes out: whether it was found. By then people have been told. Nothing
   * comes back when nobody could tell in time.
   */
  look: (salesChannelId: SalesChannelId, patience = PATIENCE): Promise<Finding> =>
    inTime(findOrder(salesChannelId), patience).catch(() => undefined),
  /** Returns what tells whether people have been told of an order since. A doubt can end without that, too. */
  markTelling: (salesChannelId: SalesChannelId): (() => boolean) => {
    const running = tellings();
    const last = running.get(salesChannelId);
    return () => running.get(salesChannelId) !== last;
  },
};

/**
 * As long as the app runs: the orders are looked at again when it starts, when people come back to it, when the connection
 * does, and when a basket is gone. Returns what ends that.
 */
export function watchOrdersInDoubt(): () => void {
  const searchAll = () =>
    readAll()
      .filter(({ salesChannelId }) => orderInDoubt.isThere(salesChannelId))
      .forEach(({ salesChannelId }) => search(salesChannelId));
  searchAll();
  const listeners = [
    onConnectionBack(searchAll),
    onReturnToApp(searchAll),
    queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'success') return;
      const [, kind, salesChannelId] = event.query.queryKey;
      // Whoever has written this entry may ask for it anew at once.
      if (kind === GET_BASKET_KEY)
        queueMicrotask(() => lookWithoutBasket(salesChannelId as SalesChannelId));
    }),
  ];
  return () => listeners.forEach((stop) => stop());
}

/** As long as it isn't found, the next look at the basket looks again: its record may take longer. */
function lookWithoutBasket(salesChannelId: SalesChannelId) {
  if (orderInDoubt.isThere(salesChannelId) && isBasketGone(salesChannelId))
    void findOrder(salesChannelId);
}

const isBasketGone = (salesChannelId: SalesChannelId) =>
  isBasketAnswered(salesChannelId) && !readBasket(salesChannelId)?.cart;

/** The search for each channel's order: a new one takes over. */
const searches = perSession(() => new Map<SalesChannelId, object>());

/** How long the search rests between two looks, in milliseconds: while the back end may be at it, and after that. */
const PAUSE = { soon: 2000, later: 10_000 };

/** Who signs in meanwhile calls it off. */
const search = (salesChannelId: SalesChannelId): void =>
  void searchOn(salesChannelId).catch(() => undefined);

/** Until it is found, or the orders were to be had once the back end couldn't be at it any more. */
async function searchOn(salesChannelId: SalesChannelId): Promise<void> {
  const running = searches();
  const mine = {};
  running.set(salesChannelId, mine);
  while (running.get(salesChannelId) === mine) {
    const isEarly = orderInDoubt.mayBePlaced(salesChannelId);
    const finding = await forThisSession(findOrder(salesChannelId));
    if (finding || (finding === false && !isEarly)) return;
    const pause = isEarly ? PAUSE.soon : PAUSE.later;
    await forThisSession(new Promise((resolve) => setTimeout(resolve, pause)));
  }
}

/** How people are being told of each channel's order. Who waits for a look waits for that, whichever look has found it. */
const tellings = perSession(() => new Map<SalesChannelId, Promise<void>>());

/** Tells of the order in doubt once it stands among the user's. */
async function findOrder(salesChannelId: SalesChannelId): Promise<Finding> {
  const running = tellings();
  const isTold = orderInDoubt.markTelling(salesChannelId);
  const order = doubted(salesChannelId);
  const placed = order && (await findPlaced(order).catch(() => undefined));
  // Another look may have settled it, or another order may have gone out meanwhile.
  if (order && doubted(salesChannelId)?.sentAt === order.sentAt) {
    if (placed) running.set(salesChannelId, tellThatOrderIsPlaced(order, placed));
    else if (placed === null && order.isFollowed) orderInDoubt.end(salesChannelId);
  }
  await running.get(salesChannelId);
  if (isTold()) return true;
  return placed === undefined && orderInDoubt.isThere(salesChannelId) ? undefined : false;
}

/** In milliseconds. */
const CLOCK_FAULT = 15 * 60_000;

/**
 * The order's record, or that by which another phone has taken its basket. A basket can also go because it was emptied, or
 * doesn't fit another address: where a record doesn't name its order, only both together tell.
 */
async function findPlaced({
  salesChannelId,
  merchant,
  preOrderIds,
  sentAt,
  isBasketTaken,
  isFollowed,
}: SentOrder): Promise<Order | null> {
  const orders = await fetchLatestOrders(MerchantChannelEnum[merchant]);
  const isOfBasket = ({ preOrderId, createdAt = '' }: Order) =>
    // The one that has been placed since has taken the basket with it.
    !isFollowed &&
    (isBasketTaken || (!preOrderId && isBasketGone(salesChannelId))) &&
    Date.parse(createdAt) > sentAt - CLOCK_FAULT;
  return (
    orders.find(({ preOrderId = '' }) => preOrderIds.includes(preOrderId)) ??
    orders.find(isOfBasket) ??
    null
  );
}

async function tellThatOrderIsPlaced(
  { salesChannelId, merchant, preOrderIds, isFollowed }: SentOrder,
  { preOrderId, orderNote, dontPressDoorbell }: Order,
): Promise<void> {
  orderInDoubt.end(salesChannelId);
  refreshOrders();
  refreshBalances();
  // People's other phone has ordered the basket: what was paid here has bought nothing yet.
  const isFromElsewhere = Boolean(preOrderId) && !preOrderIds.includes(preOrderId ?? '');
  if (!isFromElsewhere) forgetPaymentsIn(salesChannelId);
  const { note, isRingTheBell } = readPaymentConfig().orderNote;
  if (note ? note === orderNote : isRingTheBell && dontPressDoorbell) clearOrderWishes();

  const isGone = isBasketGone(salesChannelId) || !(await fetchBasket(salesChannelId))?.cart;
  // People have begun another one since: what they have chosen is for that.
  if (!isGone)
    return showToast({ text: translate('checkout.order.earlier'), icon: 'check_circle' });

  const current = currentMerchant.read();
  const isForAnother = current !== merchant && current !== MerchantEnum.Split;
  // What people have chosen in another channel is for another order.
  if (!isForAnother) {
    clearAllPaymentState();
    clearSelectedOffers();
  }
  setBasketAndBasketSummaryQuery(salesChannelId);
  // Where it was not to be had, there may be another one.
  void fetchBasket(salesChannelId);
  // Above another channel's checkout it must not sound like the order that is being paid there.
  const isAtAnother = isForAnother && (isAboutBasket() || isAtCheckout());
  const placedHere = isAtAnother ? 'checkout.order.earlier' : 'checkout.cart.success';
  const placedAnyhow = isFollowed ? 'checkout.order.both' : placedHere;
  const text = isFromElsewhere ? 'checkout.order.elsewhere' : placedAnyhow;
  showToast({ text: translate(text), icon: 'check_circle' });
  // A bank's page without an order under way confirms something else.
  const isItsPage = isAboutBasket() || (isOrderUnderWay() && isAtCheckout());
  if (isItsPage && current === merchant) {
    callOffOrder();
    leaveForTabs({ screen: 'Orders', params: { salesChannelId } });
  }
}

/** The basket has become an order, and its offers are used up. */
export function forgetOrderedBasket(salesChannelId: SalesChannelId): void {
  clearSelectedOffers();
  setBasketAndBasketSummaryQuery(salesChannelId);
}
