import { readBasket, setBasketAndBasketSummaryQuery } from '#/features/basket/data/basket';
import { basketKeyFactory, GET_BASKET_KEY } from '#/features/basket/data/basketKeyFactory';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { fetchLatestOrders } from '#/features/orders/data/orderLists';
import type { Order } from '#/features/orders/data/order';
import { translate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import { newUuid } from '#/platform/uuid';
import { currentMerchant, type Merchant, MerchantChannelEnum } from '#/services/channel/merchant';
import { isRecord } from '#/services/http/answerShape';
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

/** The look at the orders that is under way, or was the last. */
let look: Promise<void> = Promise.resolve();

/**
 * An order of which nobody knows whether it was placed. It may be so even after a look at the basket: the back end can
 * take its time. So it stays in doubt until the next order, or until its basket is gone, whoever looks at that.
 */
export const orderInDoubt = {
  isThere: (): boolean => {
    const order = read();
    return order !== undefined && order.awaitedIn !== RUN;
  },
  /** An order goes out. */
  await: ({ salesChannelId, preOrderId }: AddOrderRequest['order']): void =>
    void write({
      salesChannelId,
      merchant: currentMerchant.read(),
      preOrderIds: [...(read()?.preOrderIds ?? []), preOrderId],
      sentAt: Date.now(),
      awaitedIn: RUN,
    }),
  /** Its answer has not come, or says nothing. */
  begin: (): void => {
    const order = read();
    if (order) write({ ...order, awaitedIn: undefined });
  },
  end: (): void => void removeItemFromStorage(StorageKeyEnum.SentOrder),
  /** Its basket is gone, and the orders are being looked at: waits until people have been told. */
  settled: (): Promise<void> => look,
};

queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success') return;
  const [, kind, channel] = event.query.queryKey;
  const isAnswer = event.action.manual !== true;
  // Whoever has written this entry may ask for it anew at once.
  if (kind === GET_BASKET_KEY) queueMicrotask(() => settle(channel, isAnswer));
});

function settle(channel: unknown, isAnswer: boolean) {
  if (!orderInDoubt.isThere()) return;
  const order = read();
  const queryKey = basketKeyFactory.getBasket(order?.salesChannelId);
  if (!order || order.salesChannelId !== channel || readBasket(order.salesChannelId)?.cart) return;
  if (queryClient.isFetching({ queryKey, exact: true }) > 0) return;
  // People have emptied the basket by themselves. It has not become an order.
  if (!isAnswer) return orderInDoubt.end();
  look = isPlaced(order).then(
    // As long as it isn't there, the next look at the basket looks again: its record may take longer.
    (isIt) => {
      if (isIt && read()?.sentAt === order.sentAt) tellThatOrderIsPlaced(order);
    },
    () => undefined,
  );
}

/** In milliseconds. */
const PATIENCE = 5000;
const CLOCK_FAULT = 15 * 60_000;

/** A basket can also go because it was emptied on another phone, or doesn't fit another address. */
async function isPlaced({ merchant, preOrderIds, sentAt }: SentOrder): Promise<boolean> {
  const isIt = ({ preOrderId, createdAt = '' }: Order) =>
    preOrderId ? preOrderIds.includes(preOrderId) : Date.parse(createdAt) > sentAt - CLOCK_FAULT;
  return (await inTime(fetchLatestOrders(MerchantChannelEnum[merchant]), PATIENCE)).some(isIt);
}

function tellThatOrderIsPlaced({ salesChannelId, merchant }: SentOrder) {
  orderInDoubt.end();
  forgetConfirmedPayment();
  clearAllPaymentState();
  forgetOrderedBasket(salesChannelId);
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
