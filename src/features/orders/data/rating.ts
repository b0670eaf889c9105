import { type ChannelNumbers, MerchantChannelEnum } from '#/services/channel/merchant';
import { joinPath } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { OrderChannelCodeEnum } from '#/services/enums/orderEnums';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

import type { Order } from './order';
import { orderKeyFactory } from './orderKeyFactory';

export interface OrderRating {
  comment?: string;
  pointInfoV2Detail?: RatingQuestion[];
}

export interface RatingQuestion {
  code?: string;
  /** Stands above the stars; without it, the question does. */
  title?: string;
  /** Stands above the complaints to choose from, which are the `details`. */
  question?: string;
  details?: string[];
  /** 1 to 5 stars; 0 until the user has given any. */
  point?: number;
  pointInfoV2SubDetail?: { name: string; isSelected: true }[];
}

/** The questions of a rating: about a delivery, and about a take-away order. */
export const useOrderDeliveryPointTemplateQuery = (enabled: boolean) =>
  useFetchByQuery<RatingQuestion[]>({
    needs: [],
    queryKey: orderKeyFactory.getOrderDeliveryPointTemplate(),
    path: OrderEndpointEnum.getDeliveryPointTemplate,
    enabled,
  });

export const useOrderPickUpPointTemplateQuery = (enabled: boolean) =>
  useFetchByQuery<RatingQuestion[]>({
    needs: [],
    queryKey: orderKeyFactory.getOrderPickUpPointTemplate(),
    path: OrderEndpointEnum.getPickUpPointTemplate,
    enabled,
  });

/** The answer is the rated order. Without an `orderId` in it, the rating was refused. */
export const useOrderDeliveryPointInfoMutation = (orderId: string) =>
  useFetchByMutation<Order | null, OrderRating>({
    mutationKey: orderKeyFactory.saveOrderDeliveryPointInfo(),
    method: RequestMethodEnum.PUT,
    path: joinPath(OrderEndpointEnum.saveDeliveryPoint, orderId),
    onSettled: () => refreshPastOrders(MerchantChannelEnum.Delivery),
  });

export const useOrderPickUpPointInfoMutation = (
  orderId: string,
  channelCode: string = OrderChannelCodeEnum.Pickup,
) =>
  useFetchByMutation<Order | null, OrderRating>({
    mutationKey: orderKeyFactory.saveOrderPickUpPointInfo(),
    method: RequestMethodEnum.PUT,
    path: joinPath(
      channelCode === OrderChannelCodeEnum.Qr
        ? OrderEndpointEnum.saveQrPoint
        : OrderEndpointEnum.savePickUpPoint,
      orderId,
    ),
    onSettled: () => refreshPastOrders(MerchantChannelEnum.Pickup),
  });

/** The list tells which orders are rated, also after a call whose answer got lost. */
const refreshPastOrders = (channelNumbers: ChannelNumbers) =>
  void refreshAfterChange({
    queryKey: orderKeyFactory.getPreviousOrdersInfiniteScroll(channelNumbers),
  });
