/*
 * Turns the checkout's choices and an order's status code into event parameters and labels. A
 * scheduled date passes through wallClockDate before its day and its hour are read, so both labels
 * rest on the same clock time.
 */
import type { PaymentConfig } from '#/features/checkout/data/paymentChoice';
import { OrderModeEnum, OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { calculateDaysBetween, parseScheduleTime, wallClockDate } from '#/services/format/date';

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
 * Only a distance of exactly one day gives 'Tomorrow'. Any other distance gives 'Today', so the
 * label fits orders for these two days.
 */
export const handleScheduleOrderDay = (date: Date): 'Today' | 'Tomorrow' =>
  calculateDaysBetween(date) === 1 ? 'Tomorrow' : 'Today';

export const getHoursFromDate = (date: Date): string => parseScheduleTime(date, true);

/**
 * The name is looked up by its number: 11 gives 'RestaurantPreparedOrderSmartBox'. Comparing with
 * undefined lets a status of 0 be looked up too.
 */
export const getOrderStatusText = (status?: number): string =>
  (status !== undefined && OrderStatusCodeEnum[status]) || 'Unknown Status';
