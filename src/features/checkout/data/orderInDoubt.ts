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
import { currentMerchant, type Merchant, MerchantChannelEnum } from '#/services/channel/merchant';
import { isRecord } from '#/services/http/answerShape';
import { findRecord } from '#/services/http/outcome';
import { leaveForTabs } from '#/services/navigation/leaveForTabs';
import { currentRootRoute } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import {
  getJsonFromStorage,
  removeItemFromStorage,
  setItemToStorage,
} from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';
import { showToast } from '#/ui/Toast/showToast';

import type { AddOrderRequest } from './addOrder';
import { isAtCheckout } from './checkoutPages';
import { forgetConfirmedPayment } from './confirmedPayment';
import { GIVEN_BACK_AFTER, isOrderUnderWay } from './orderLock';
import { clearAllPaymentState } from './paymentChoice';

/** An order that has gone out, until its answer says what has become of it. */
interface SentOrder {
  salesChannelId?: string;
  merchant: Merchant;
  /** By which its record names it, and those of the tries before it that are in doubt as well. */
  preOrderIds: string[];
  sentAt: number;
  /** The run of the app that still waits for the answer: nobody doubts the order by then. */
  awaitedIn?: string;
}

const RUN = newUuid();

/** Noted on the phone before the order goes out: the app may end before the answer. */
const write = (order: SentOrder) =>
  setItemToStorage(StorageKeyEnum.SentOrder, JSON.stringify(order));

function read(): SentOrder | undefined {
  const order = getJsonFromStorage(StorageKeyEnum.SentOrder, isSentOrder);
  return order && Date.now() - order.sentAt < GIVEN_BACK_AFTER ? order : undefined;
}

const isSentOrder = (value: unknown): value is SentOrder =>
  isRecord(value) &&
  'sentAt' in value &&
  'preOrderIds' in value &&
  Array.isArray(value.preOrderIds);

/** The order of which nobody knows whether it was placed. While its answer is awaited, nobody doubts it. */
function doubted(): SentOrder | undefined {
  const order = read();
  return order?.awaitedIn === RUN ? undefined : order;
}

/** The look at the orders that is under way, or was the last. */
let look = Promise.resolve(true);

/**
 * An order of which nobody knows whether it was placed. It may be so even after a look at the basket: the back end can
 * take its time. So it stays in doubt until the next order, or until it is found, whoever looks at the basket by then.
 */
export const orderInDoubt = {
  isThere: (): boolean => doubted() !== undefined,
  /** An order goes out. */
  await: ({ salesChannelId, preOrderId }: AddOrderRequest['order']): void =>
    void write({
      salesChannelId,
      merchant: currentMerchant.read(),
      preOrderIds: [...(read()?.preOrderIds ?? []), preOrderId],
      sentAt: Date.now(),
      awaitedIn: RUN,
    }),
  /**
   * Its answer has not come, or says nothing. People wait for one look at the basket and the orders. After that they may
   * order again, and it is looked for behind their backs.
   */
  begin: async (): Promise<void> => {
    const order = read();
    if (!order) return;
    write({ ...order, awaitedIn: undefined });
    lookOn();
    await fetchAfterFailure(order.salesChannelId);
    await look;
  },
  /** There is no order by this request. One before it may still be at it, and be what has spent the balance. */
  refuse: (preOrderId: string): void => {
    const order = read();
    const preOrderIds = order?.preOrderIds.filter((id) => id !== preOrderId) ?? [];
    if (!order || preOrderIds.length === 0) return orderInDoubt.end();
    write({ ...order, preOrderIds, awaitedIn: undefined });
    lookOn();
  },
  end: (): void => void removeItemFromStorage(StorageKeyEnum.SentOrder),
  /** Its basket is gone, and the orders are being looked at: waits until people have been told. */
  settled: (): Promise<unknown> => look,
};

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  const [, kind, channel] = event.query.queryKey;
  const isAnswer = event.action.manual !== true;
  // Whoever has written this entry may ask for it anew at once.
  if (kind === GET_BASKET_KEY) queueMicrotask(() => settle(channel, isAnswer));
});

function settle(channel: unknown, isAnswer: boolean) {
  const order = doubted();
  if (!order || order.salesChannelId !== channel || !isBasketGone(order)) return;
  // As long as it isn't found, the next look at the basket looks again: its record may take longer.
  if (isAnswer) void findOrder();
  // People have emptied the basket by themselves. It has not become an order.
  else orderInDoubt.end();
}

const isBasketGone = ({ salesChannelId }: SentOrder) =>
  isBasketAnswered(salesChannelId) && !readBasket(salesChannelId)?.cart;

/** Until it is found, or the back end can't be at it any more. Who signs in meanwhile calls it off. */
const lookOn = () => void findRecord(findOrder).catch(() => undefined);

/** Tells of the order in doubt once it stands among the user's, and says whether there is none in doubt any more. */
function findOrder(): Promise<boolean> {
  look = lookAtOrders();
  return look;
}

async function lookAtOrders(): Promise<boolean> {
  const order = doubted();
  const isFound = order && (await isPlaced(order).catch(() => false));
  // Another one may have gone out meanwhile.
  if (isFound && doubted()?.sentAt === order.sentAt) tellThatOrderIsPlaced(order);
  return !orderInDoubt.isThere();
}

/** In milliseconds. */
const PATIENCE = 5000;
const CLOCK_FAULT = 15 * 60_000;

/**
 * A basket can also go because it was emptied on another phone, or doesn't fit another address. Where a record doesn't name
 * its order, only both together tell.
 */
async function isPlaced(order: SentOrder): Promise<boolean> {
  const { merchant, preOrderIds, sentAt } = order;
  const orders = await inTime(fetchLatestOrders(MerchantChannelEnum[merchant]), PATIENCE);
  return orders.some(({ preOrderId, createdAt = '' }) =>
    preOrderId
      ? preOrderIds.includes(preOrderId)
      : isBasketGone(order) && Date.parse(createdAt) > sentAt - CLOCK_FAULT,
  );
}

function tellThatOrderIsPlaced({ salesChannelId, merchant }: SentOrder) {
  orderInDoubt.end();
  forgetConfirmedPayment();
  clearAllPaymentState();
  forgetOrderedBasket(salesChannelId);
  // People may have begun another one since.
  void fetchBasket(salesChannelId);
  showToast({ text: translate('checkout.cart.success'), icon: 'check_circle' });
  // A bank's page without an order under way confirms something else.
  const isItsPage = currentRootRoute() === 'Checkout' || (isOrderUnderWay() && isAtCheckout());
  if (isItsPage && currentMerchant.read() === merchant) {
    leaveForTabs({ screen: 'Orders', params: { salesChannelId } });
  }
}

/** The basket has become an order, and its offers are used up. */
export function forgetOrderedBasket(salesChannelId: string | undefined): void {
  clearSelectedOffers();
  setBasketAndBasketSummaryQuery(salesChannelId);
}
