import type { CartBlock } from '#/features/basket/data/cart';
import type { SalesChannelId } from '#/services/channel/salesChannel';
import { OrderEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import { orderKeyFactory } from './orderKeyFactory';

/** What the user has agreed to stands true; the request is then sent again as a whole. */
export interface RepeatOrderRequest {
  orderId?: string;
  /** The order's own. */
  channel?: SalesChannelId;
  isDeleteCartApprove: boolean;
  isLocationDistanceConfirmed: boolean;
  isScheduledOrderApprove: boolean;
  /** For take-away orders, once a position is known. */
  latitude?: number;
  longitude?: number;
}

export interface RepeatOrderResult {
  responseResult?: ResponseResult;
  cart?: CartBlock;
}

export const useRepeatOrderMutation = () =>
  useFetchByMutation<RepeatOrderResult, RepeatOrderRequest>({
    mutationKey: orderKeyFactory.repeatOrder(),
    method: RequestMethodEnum.POST,
    path: OrderEndpointEnum.repeatOrder,
  });
