import { fetchAfterFailure, isBasketGone } from '#/features/basket/data/basket';
import { GET_BASKET_KEY } from '#/features/basket/data/basketKeyFactory';
import type { Order } from '#/features/orders/data/order';
import { fetchLatestOrders } from '#/features/orders/data/orderLists';
import { onReturnToApp } from '#/platform/appActivity';
import { onConnectionBack } from '#/platform/connection';
import { inTime } from '#/platform/inTime';
import { MerchantChannelEnum } from '#/services/channel/merchant';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import type { Finding } from '#/services/http/outcome';
import { queryClient } from '#/services/query/queryClient';
import { forThisSession, perSession } from '#/services/session/currentSession';

import {
  channelsInDoubt,
  forgetSentOrder,
  isOrderInDoubt,
  mayStillBePlaced,
  readOrderInDoubt,
  type SentOrder,
} from './data/sentOrders';
import { settleLateOrder } from './lateOrder';

// The search for orders of which nobody knows whether they were placed. The basket alone doesn't tell: while it is there,
// the back end may still be at the order, and people may have emptied it themselves. The list of orders does.

/** How long people wait for a look at the orders, in milliseconds. It goes on without them. */
const LOOK_PATIENCE = 5000;

/**
 * Looks once for the channel's order in doubt, and tells people if it was placed. Gives "unknown" where no answer comes
 * within `patience`, in milliseconds.
 */
export const lookForOrder = (
  salesChannelId: SalesChannelId,
  patience = LOOK_PATIENCE,
): Promise<Finding> =>
  inTime(findAndTell(salesChannelId), patience).catch((): Finding => 'unknown');

/**
 * Begins the search for an order that `noteMissingAnswer` has put in doubt. It returns after one look at the basket and the
 * orders, so that people can order again, and goes on searching.
 */
export async function searchAfterMissingAnswer(salesChannelId: SalesChannelId): Promise<void> {
  if (!isOrderInDoubt(salesChannelId)) return;
  searchInBackground(salesChannelId);
  await fetchAfterFailure(salesChannelId);
  await lookForOrder(salesChannelId);
}

/**
 * Begins a search now, and each time that people come back to the app or the connection returns. Each answer without a
 * basket brings one more look. Returns what ends the watch.
 */
export function watchOrdersInDoubt(): () => void {
  const searchAll = () => channelsInDoubt().forEach(searchInBackground);
  searchAll();
  const listeners = [
    onConnectionBack(searchAll),
    onReturnToApp(searchAll),
    queryClient.getQueryCache().subscribe((event) => {
      if (event.type !== 'updated' || event.action.type !== 'success') return;
      const [, kind, salesChannelId] = event.query.queryKey;
      // Who has written the basket may ask for it anew at once: then it isn't known yet.
      if (kind === GET_BASKET_KEY)
        queueMicrotask(() => lookIfBasketIsGone(salesChannelId as SalesChannelId));
    }),
  ];
  return () => listeners.forEach((stop) => stop());
}

/** Looks once for the order if its basket is gone. */
function lookIfBasketIsGone(salesChannelId: SalesChannelId) {
  if (isOrderInDoubt(salesChannelId) && isBasketGone(salesChannelId))
    void findAndTell(salesChannelId);
}

/** Each channel's running search. A new one takes over. */
const searches = perSession(() => new Map<SalesChannelId, object>());

/** How long a search rests between two looks, in milliseconds: while the back end may be at the order, and after that. */
const PAUSE = { soon: 2000, later: 10_000 };

/** Searches for the channel's order in doubt, if there is one, in place of a running search. */
export function searchInBackground(salesChannelId: SalesChannelId): void {
  if (!isOrderInDoubt(salesChannelId)) return;
  // It fails when somebody signs in meanwhile: the search is over then.
  void search(salesChannelId).catch(() => undefined);
}

/**
 * Looks until the order is found. An answer without it ends the search, too: at once if a later try was placed, else once
 * the back end can't be at the order any more, and then it stays in doubt. While no answer comes, the search goes on.
 */
async function search(salesChannelId: SalesChannelId): Promise<void> {
  const running = searches();
  const mine = {};
  running.set(salesChannelId, mine);
  while (running.get(salesChannelId) === mine) {
    const isEarly = mayStillBePlaced(salesChannelId);
    const finding = await forThisSession(findAndTell(salesChannelId));
    if (finding === 'found' || (finding === 'not found' && !isEarly)) return;
    const pause = isEarly ? PAUSE.soon : PAUSE.later;
    await forThisSession(new Promise((resolve) => setTimeout(resolve, pause)));
  }
}

/** For each channel, how people were last told of a late order. Looks that run side by side wait for the same. */
const tellings = perSession(() => new Map<SalesChannelId, Promise<void>>());

/** Returns a check: whether a late order has been found since this call. */
export function lateOrderCheck(salesChannelId: SalesChannelId): () => boolean {
  const told = tellings();
  const last = told.get(salesChannelId);
  return () => told.get(salesChannelId) !== last;
}

/**
 * Looks once for the order in doubt, and tells people if it was placed. Forgets it if it isn't listed and a later try was
 * placed. Gives "found" also where another look has told them since this one began.
 */
async function findAndTell(salesChannelId: SalesChannelId): Promise<Finding> {
  const told = tellings();
  const isToldNow = lateOrderCheck(salesChannelId);
  const order = readOrderInDoubt(salesChannelId);
  const record = order && (await findRecordOf(order).catch(() => undefined));
  // Another look may have settled it meanwhile, or another order may have gone out.
  if (order && readOrderInDoubt(salesChannelId)?.sentAt === order.sentAt) {
    if (record) told.set(salesChannelId, settleLateOrder(order, record));
    else if (record === null && order.isLaterTryPlaced) forgetSentOrder(salesChannelId);
  }
  await told.get(salesChannelId);
  if (isToldNow()) return 'found';
  return record === undefined && isOrderInDoubt(salesChannelId) ? 'unknown' : 'not found';
}

/** How far the phone's clock may be off, in milliseconds. */
const CLOCK_FAULT = 15 * 60_000;

/**
 * Finds the order's record among the user's latest by `preOrderId`. Else a recent record counts if the back end has said
 * that the basket is ordered (another phone was faster), or if the basket is gone and the record has no `preOrderId`.
 * Neither counts after several tries of which the last was placed. Null: there is none.
 */
async function findRecordOf({
  salesChannelId,
  merchant,
  preOrderIds,
  sentAt,
  isBasketOrdered,
  isLaterTryPlaced,
}: SentOrder): Promise<Order | null> {
  const orders = await fetchLatestOrders(MerchantChannelEnum[merchant]);
  const isOfBasket = ({ preOrderId, createdAt = '' }: Order) =>
    // The basket is gone because of the later try.
    !isLaterTryPlaced &&
    (isBasketOrdered || (!preOrderId && isBasketGone(salesChannelId))) &&
    Date.parse(createdAt) > sentAt - CLOCK_FAULT;
  return (
    orders.find(({ preOrderId = '' }) => preOrderIds.includes(preOrderId)) ??
    orders.find(isOfBasket) ??
    null
  );
}
