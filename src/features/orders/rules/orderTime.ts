import type { TextKey } from '#/i18n/translate';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { parseScheduleDate, parseScheduleTime } from '#/services/format/date';

import type { Order } from '../data/order';

interface OrderTime {
  label: TextKey;
  /** Of an order for later: "3 Mayıs 2027 Pazartesi". */
  date?: string;
  time: string;
}

/** When an order was placed; for one that was planned, when it is due. */
export function orderTimeOf(order: Order): OrderTime {
  const { isScheduled, scheduledOrderDate, createdAt, statusInfo } = order;
  const isOpen = statusInfo?.status === OrderStatusCodeEnum.OrderReceived;
  const label = isScheduled && isOpen ? 'orderDetail.deliveryTime' : 'orderDetail.orderTime';

  if (isScheduled && scheduledOrderDate) {
    return {
      label,
      date: parseScheduleDate(scheduledOrderDate),
      time: parseScheduleTime(scheduledOrderDate),
    };
  }
  return { label, time: createdAt ? parseScheduleTime(createdAt, true) : '' };
}
