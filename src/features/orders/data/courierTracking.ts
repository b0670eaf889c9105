import { joinPath } from '#/services/endpoints/apiPath';
import { OrderEndpointEnum } from '#/services/endpoints/endpoints';
import { isRecord } from '#/services/http/answerShape';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { clientState } from '#/services/query/clientState';

import { orderKeyFactory } from './orderKeyFactory';

/** Where the courier of an order is on the way from the restaurant to the address. */
export interface CourierTrackingInfo {
  isDelivered?: boolean;
  isAtAddress?: boolean;
  carrierLatitude?: number;
  carrierLongitude?: number;
  deliveryLatitude?: number;
  deliveryLongitude?: number;
  storeLatitude?: number;
  storeLongitude?: number;
}

const POLL_INTERVAL = 5000;

/** Where the courier is, asked for again and again while the app is in view. */
export const useGetCourierTracking = (orderId: string, enabled: boolean) =>
  useFetchByQuery<CourierTrackingInfo>({
    queryKey: orderKeyFactory.getCourierTracking(orderId),
    path: joinPath(OrderEndpointEnum.courierTracking, orderId),
    accepts: isRecord,
    enabled,
    refetchInterval: POLL_INTERVAL,
    refetchIntervalInBackground: false,
    refetchOnWindowFocus: 'always',
  });

const isCourierDone = clientState<boolean>(['courierButtonstatus'], false);
const deliveredOrderId = clientState<string | null>(['courierButtonstatus', 'orderId'], null);

/** The courier has delivered this order: nobody needs to look for them any more. */
export function hideCourierButton(orderId: string): void {
  deliveredOrderId.write(orderId);
  isCourierDone.write(true);
}

/** Whether the button that shows the courier is hidden for an order. Other orders keep theirs. */
export function useGetCourierTrackingButtonStatus(orderId: string | undefined): boolean {
  const isDone = isCourierDone.useValue();
  const delivered = deliveredOrderId.useValue();
  return isDone && delivered === orderId;
}
