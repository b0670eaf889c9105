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
import { tellOfLateOrder } from './lateOrder';

// The search for orders of which nobody knows whether they were placed. A basket that is still there proves nothing: the back
// end may still be at the order, or people may have begun another basket. So an order stays in doubt until it stands among
// the user's orders, or a later one was placed and the next look at them doesn't find it.

/** How long people wait for a look at the orders, in milliseconds. It goes on without them. */
const LOOK_PATIENCE = 5000;

/**
 * Looks for the channel's order in doubt. Where it is found, people have been told by the time the promise ends. Without a
 * word from the back end within the patience, in milliseconds, it is "unknown".
 */
export const lookForOrder = (
  salesChannelId: SalesChannelId,
  patience = LOOK_PATIENCE,
): Promise<Finding> =>
  inTime(findAndTell(salesChannelId), patience).catch((): Finding => 'unknown');

/**
 * When an order's answer is missing: people wait for one look at the basket and the orders. After that they may order again,
 * and the search goes on in the background.
 */
export async function searchAfterMissingAnswer(salesChannelId: SalesChannelId): Promise<void> {
  if (!isOrderInDoubt(salesChannelId)) return;
  searchInBackground(salesChannelId);
  await fetchAfterFailure(salesChannelId);
  await lookForOrder(salesChannelId);
}

/**
 * Searches as long as the app runs: when it starts, when people come back to it, when the connection does, and when a basket
 * is gone. Returns what ends that.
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
      // Whoever has written this entry may ask for it anew at once.
      if (kind === GET_BASKET_KEY)
        queueMicrotask(() => lookIfBasketIsGone(salesChannelId as SalesChannelId));
    }),
  ];
  return () => listeners.forEach((stop) => stop());
}

/** The order's record may come later than the basket goes: then the next answer without a basket looks again. */
function lookIfBasketIsGone(salesChannelId: SalesChannelId) {
  if (isOrderInDoubt(salesChannelId) && isBasketGone(salesChannelId))
    void findAndTell(salesChannelId);
}

/** Each channel's running search. A new one takes over. */
const searches = perSession(() => new Map<SalesChannelId, object>());

/** How long a search rests between two looks, in milliseconds: while the back end may be at the order, and after that. */
const PAUSE = { soon: 2000, later: 10_000 };

/** Who signs in meanwhile calls it off. */
export function searchInBackground(salesChannelId: SalesChannelId): void {
  if (isOrderInDoubt(salesChannelId)) void search(salesChannelId).catch(() => undefined);
}

/** Looks until the order is found, or until a look without it once the back end can't be at it any more. */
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

/** How people are being told of each channel's last late order. Several looks at once may wait for the same. */
const tellings = perSession(() => new Map<SalesChannelId, Promise<void>>());

/** Returns what tells whether people have been told of a late order since. */
export function markLateOrders(salesChannelId: SalesChannelId): () => boolean {
  const running = tellings();
  const last = running.get(salesChannelId);
  return () => running.get(salesChannelId) !== last;
}

/** Looks once for the order in doubt, and tells people when it was placed. */
async function findAndTell(salesChannelId: SalesChannelId): Promise<Finding> {
  const running = tellings();
  const isTold = markLateOrders(salesChannelId);
  const order = readOrderInDoubt(salesChannelId);
  const record = order && (await findRecordOf(order).catch(() => undefined));
  // Another look may have settled it meanwhile, or another order may have gone out.
  if (order && readOrderInDoubt(salesChannelId)?.sentAt === order.sentAt) {
    if (record) running.set(salesChannelId, tellOfLateOrder(order, record));
    else if (record === null && order.isLaterTryPlaced) forgetSentOrder(salesChannelId);
  }
  await running.get(salesChannelId);
  if (isTold()) return 'found';
  return record === undefined && isOrderInDoubt(salesChannelId) ? 'unknown' : 'not found';
}

/** How far the phone's clock may be off, in milliseconds. */
const CLOCK_FAULT = 15 * 60_000;

/**
 * Finds the order among the user's latest, or the one that another phone has made of its basket. Null: there is none.
 *
 * Where records don't name their `preOrderId`, a new order counts only if the basket is gone as well. That alone proves
 * nothing: people may have emptied it, or chosen an address that it doesn't fit.
 */
async function findRecordOf({
  salesChannelId,
  merchant,
  preOrderIds,
  sentAt,
  isBasketTaken,
  isLaterTryPlaced,
}: SentOrder): Promise<Order | null> {
  const orders = await fetchLatestOrders(MerchantChannelEnum[merchant]);
  const isOfBasket = ({ preOrderId, createdAt = '' }: Order) =>
    // The later try has taken the basket with it.
    !isLaterTryPlaced &&
    (isBasketTaken || (!preOrderId && isBasketGone(salesChannelId))) &&
    Date.parse(createdAt) > sentAt - CLOCK_FAULT;
  return (
    orders.find(({ preOrderId = '' }) => preOrderIds.includes(preOrderId)) ??
    orders.find(isOfBasket) ??
    null
  );
}
