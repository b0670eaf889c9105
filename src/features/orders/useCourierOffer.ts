import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { CourierTypeEnum, OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { useAnswer } from '#/services/http/answerQuery';

import { useGetCourierTrackingButtonStatus } from './data/courierTracking';
import type { Order } from './data/order';

/** What people can learn about a courier: "map" follows them, "limited" says that nobody can. */
type CourierOffer = 'map' | 'limited';

export function useCourierOffer(order: Order): CourierOffer | undefined {
  const settings = useAnswer(appSettings);
  const hasArrived = useGetCourierTrackingButtonStatus(order.orderId);

  if (order.statusInfo?.status !== OrderStatusCodeEnum.OrderOnTheWay || hasArrived)
    return undefined;
  if (order.courierInfo?.courierType !== CourierTypeEnum.morvanta) return 'limited';
  return settings?.delivery?.app?.isCourierTrackingActive ? 'map' : undefined;
}
