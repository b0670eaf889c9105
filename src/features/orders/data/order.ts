import type { ItemOption } from '#/features/restaurant/data/product';
import { translate } from '#/i18n/translate';
import { inTime } from '#/platform/inTime';
import type { MerchantType } from '#/services/channel/merchant';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import { joinPath, withQuery } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { AddressTypeEnum } from '#/services/enums/addressType';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { hasNoAnswer, settle } from '#/services/http/answer';
import { isRecord } from '#/services/http/answerShape';
import { answerQuery, fetchAnswer } from '#/services/http/answerQuery';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';
import { untilKnown } from '#/services/query/untilKnown';
import { showToast } from '#/ui/Toast/showToast';

import { orderKeyFactory } from './orderKeyFactory';
import type { OrderRating } from './rating';

/** An order as lists, its own page and a rating give it. Any field may be missing; amounts are lira. */
export interface Order {
  /** The record's id. Requests name an order by `orderId`. */
  id?: string;
  orderId?: string;
  /** The short number that take-away customers are called by. */
  orderNumber?: string | number;
  createdAt?: string;
  isScheduled?: boolean;
  /** A wall-clock time written as if it were UTC. */
  scheduledOrderDate?: string;
  /** Only a scheduled order can be cancelled, and only while this is true. */
  isCancelable?: boolean;
  isRepeatableOrder?: boolean;
  /** The user has rated it; the rating is `pointInfoV2`. */
  isPointedV2?: boolean;
  pointInfoV2?: OrderRating;
  /** What remains of the earlier way of rating. */
  pointInfo?: { comment?: string };
  isQrOrder?: boolean;
  /** Waits in a box that the user opens with a code. */
  smartBox?: boolean;
  /** 0: eaten at the restaurant, 1: packed. */
  orderMode?: number;
  orderNote?: string;
  dontPressDoorbell?: boolean;
  contactlessDelivery?: boolean;
  /** The id that the app gave the order before it was placed. */
  preOrderId?: string;
  salesChannelCode?: MerchantType;
  salesChannelName?: string;
  salesChannelId?: string;
  statusInfo?: OrderStatusInfo;
  storeInfo?: OrderStore;
  brandInfo?: { b2BInfo?: { brandName?: string; brandLogo?: string; brandImage?: string } };
  paymentInfo?: OrderPaymentInfo;
  basketInfo?: OrderBasket;
  userInfo?: OrderDeliveryAddress;
  /** "Morvanta" is the app's own fleet: its couriers can be followed. */
  courierInfo?: { courierType?: string };
}

export interface OrderStatusInfo {
  status?: OrderStatusCodeEnum;
  /** Shown as it comes. */
  description?: string;
}

export interface OrderStore {
  id?: string;
  name?: string;
  address?: string;
  averagePoint?: number;
  isFavorite?: boolean;
  distanceInMeters?: number;
  brandName?: string;
  deliveryInfo?: { minimumBasketAmount?: number; averageDeliveryTime?: number };
  b2BInfo?: { storeId?: string; storeName?: string };
}

interface OrderPaymentInfo {
  /** What was paid. */
  totalAmount?: number;
  /** The basket before discounts. */
  originalAmount?: number;
  serviceFee?: number | string;
  /** Loyalty money earned with the order. */
  earnedBonus?: number | string;
  paymentTypeName?: string;
  paymentType?: string;
  payments?: OrderPayment[];
  b2BInfo?: { paymentMethodName?: string };
}

export interface OrderPayment {
  paymentTypeName?: string;
  amount?: number;
  /** "Offline": paid at the door. */
  b2BInfo?: { paymentTypeGroupNameCode?: string };
}

export interface OrderBasket {
  items?: OrderItem[];
  campaign?: {
    campaignId?: string;
    campaignName?: string;
    amount?: number;
    isApplied?: boolean;
  };
  serviceFee?: number;
  couponCode?: string;
}

export interface OrderItem {
  productId?: string;
  productName?: string;
  quantity?: number;
  /** The line's price, and what it was reduced to. */
  amount?: number;
  discountedPrice?: number;
  price?: number;
  discount?: number;
  productImage?: string;
  itemOptions?: ItemOption[];
}

interface OrderDeliveryAddress {
  latitude?: number;
  longitude?: number;
  addressName?: string;
  openAddress?: string;
  addressType?: AddressTypeEnum;
  isLoyalUser?: boolean;
}

interface OrderRequest {
  id: string;
  /** The channel's name, in any letter case. */
  merchant: string;
  latitude?: number;
  longitude?: number;
}

// The back end wants both names, also while no position is known.
const pathOf = ({ id, merchant, latitude, longitude }: OrderRequest) =>
  withQuery(joinPath(OrderEndpointEnum.orders, merchant, id), {
    Latitude: latitude ?? '',
    Longitude: longitude ?? '',
  });

const orderDetail = (request: OrderRequest) =>
  answerQuery<Order>({
    queryKey: orderKeyFactory.getOrderDetail(request),
    path: pathOf(request),
    accepts: isRecord,
  });

/** Where people can't ask again themselves, it does so after each `retryAfter` milliseconds until the order is there. */
export const useOrderDetailQuery = (request: OrderRequest, retryAfter?: number) =>
  useFetchByQuery({
    ...orderDetail(request),
    refetchInterval: untilKnown(retryAfter),
  });

/** For whoever has reason to think that an order has changed: lists and open pages ask again. */
export function refreshOrders(): void {
  void refreshAfterChange({ queryKey: orderKeyFactory.all });
  void refreshAfterChange({ queryKey: orderKeyFactory.allOrderDetails });
}

interface CancelOrderRequest {
  orderId?: string;
  channel?: SalesChannelId;
}

interface CancelOrderResult {
  isSuccess?: boolean;
}

/** How long a failure waits to be told, in milliseconds. */
const PATIENCE = 5000;

/** For whoever has got no answer: the order as it stands now. Nothing when the back end doesn't tell. */
export const askForOrder = (request: OrderRequest): Promise<Order | undefined> =>
  fetchAnswer(orderDetail(request), PATIENCE).catch(() => undefined);

/** How an order stands now. Nothing when the back end doesn't tell, or no page has shown the order. */
async function askForStatus(orderId: string | undefined): Promise<OrderStatusCodeEnum | undefined> {
  const pages = queryClient
    .getQueryCache()
    .findAll({ queryKey: orderKeyFactory.allOrderDetails })
    .filter(({ queryKey }) => queryKey.at(-1) === orderId);
  const answers = Promise.all(pages.map((page) => page.fetch(undefined, { cancelRefetch: true })));
  const [answer] = await inTime(answers, PATIENCE).catch(() => []);
  return (answer as ApiResponse<Order> | undefined)?.data.statusInfo?.status;
}

/**
 * Returns what cancels an order. That can be answered and still have failed: `isSuccess` tells. When the answer gets lost,
 * the order itself does, as it stands by then.
 */
export function useCancelOrderMutation(onComplete?: (result: CancelOrderResult) => void) {
  const { mutateAsync: send } = useFetchByMutation<CancelOrderResult | null, CancelOrderRequest>({
    mutationKey: orderKeyFactory.cancelOrder(),
    method: RequestMethodEnum.PUT,
    path: OrderEndpointEnum.cancelOrder,
  });

  return async (request: CancelOrderRequest): Promise<void> => {
    const lookAtOrder = async () => {
      const status = await askForStatus(request.orderId);
      return status && { isSuccess: status === OrderStatusCodeEnum.OrderCancelled };
    };
    try {
      const answer = await settle(async () => (await send(request)).data, lookAtOrder);
      // What another phone has cancelled can't be cancelled any more, and is as people want it.
      onComplete?.(answer.isSuccess ? answer : ((await lookAtOrder()) ?? answer));
    } catch (error) {
      const isUnknown = hasNoAnswer(error);
      showToast({
        text: translate(isUnknown ? 'BE.unExpectedError' : 'orderDetail.cancelOrderError'),
      });
      refreshOrders();
    }
  };
}
