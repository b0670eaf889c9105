import { fetchAfterFailure } from '#/features/basket/data/basket';
import { translate } from '#/i18n/translate';
import { joinPath } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { OrderChannelCodeEnum } from '#/services/enums/orderEnums';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { queryClient } from '#/services/query/queryClient';
import { showToast } from '#/ui/Toast/showToast';

import type { Order, OrderRating } from './order';
import { orderKeyFactory } from './orderKeyFactory';
import type { RepeatOrderRequest, RepeatOrderResult } from './repeatOrder';

interface CancelOrderResult {
  isSuccess?: boolean;
}

/** The answer is the rated order. Without an `orderId` in it, the rating was refused. */
export const useOrderDeliveryPointInfoMutation = (orderId: string) =>
  useFetchByMutation<Order | null, OrderRating>({
    mutationKey: orderKeyFactory.saveOrderDeliveryPointInfo(),
    method: RequestMethodEnum.PUT,
    path: joinPath(OrderEndpointEnum.saveDeliveryPoint, orderId),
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
  });

export const useRepeatOrderMutation = () =>
  useFetchByMutation<RepeatOrderResult, RepeatOrderRequest>({
    mutationKey: orderKeyFactory.repeatOrder(),
    method: RequestMethodEnum.POST,
    path: OrderEndpointEnum.repeatOrder,
    // The basket may have been filled all the same.
    onError: (_error, { channel }) => fetchAfterFailure(channel),
  });

/**
 * A cancel can be answered and still have failed: `isSuccess` tells. And when the answer gets lost, the order may
 * be cancelled all the same: it is asked for again.
 */
export const useCancelOrderMutation = (onComplete?: (result?: CancelOrderResult | null) => void) =>
  useFetchByMutation<CancelOrderResult | null | undefined, { orderId?: string; channel?: string }>({
    mutationKey: orderKeyFactory.cancelOrder(),
    method: RequestMethodEnum.PUT,
    path: OrderEndpointEnum.cancelOrder,
    onSuccess: ({ data }) => onComplete?.(data),
    onError: () => {
      showToast({ text: translate('orderDetail.cancelOrderError') });
      void queryClient.invalidateQueries({ queryKey: orderKeyFactory.all });
      void queryClient.invalidateQueries({ queryKey: orderKeyFactory.allOrderDetails });
    },
  });
