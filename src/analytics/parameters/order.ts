import type { PaymentConfig } from '#/features/checkout/data/paymentChoice';
import { OrderModeEnum, OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { calculateDaysBetween } from '#/services/format/date';

export function prepareOrderParamsInfo(checkout?: PaymentConfig) {
  const note = checkout?.orderNote;
  const date = checkout?.scheduledOrderDate;
  return {
    order_type: date === undefined ? 'Order' : 'Preorder',
    order_preorder_day: date ? handleScheduleOrderDay(wallClockDate(date)) : '',
    order_preorder_time: date ? getHoursFromDate(wallClockDate(date)) : '',
    order_validation: checkout?.threeDSecure,
    order_contactlessDelivery: note?.isContactlessDelivery,
    order_dontPressDoorbell: note?.isRingTheBell,
    order_dontWantService: note?.isService,
    order_note: note?.note,
    order_has_note: note?.note !== '',
    takeaway_type: checkout?.orderMode === OrderModeEnum.EatIn ? 'Restaurant' : 'Package',
  };
}

/**
 * The moment that a planned order means. Its date is a wall-clock time written as if it were UTC, so reading
 * it as it stands would report every order three hours late.
 */
export function wallClockDate(scheduledOrderDate: string): Date {
  const date = new Date(scheduledOrderDate);
  return new Date(
    date.getUTCFullYear(),
    date.getUTCMonth(),
    date.getUTCDate(),
    date.getUTCHours(),
    date.getUTCMinutes(),
  );
}

export const handleScheduleOrderDay = (date: Date): 'Today' | 'Tomorrow' =>
  calculateDaysBetween(date) === 1 ? 'Tomorrow' : 'Today';

export const getHoursFromDate = (date: Date): string =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

export const getOrderStatusText = (status?: number): string =>
  (status !== undefined && OrderStatusCodeEnum[status]) || 'Unknown Status';
