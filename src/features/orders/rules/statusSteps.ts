import type { TextKey } from '#/i18n/translate';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';

/** The steps of an order's way, as the customer sees them. */
export const stepDeliveryTextKeys: TextKey[] = [
  'orderDetail.statusOrderReceivedShort',
  'orderDetail.statusOrderProcessingShort',
  'orderDetail.statusOrderOnWayShort',
  'orderDetail.statusOrderDeliveredShort',
];
export const stepPickupTextKeys: TextKey[] = [
  'orderDetail.statusOrderReceivedShort',
  'orderDetail.statusOrderProcessingShort',
  'orderDetail.statusOrderDeliveredShort',
];
/** For orders that wait in a box which the customer opens. */
export const stepPickupSmartBoxTextKeys: TextKey[] = [
  'orderDetail.statusOrderReceivedShort',
  'orderDetail.statusOrderProcessingShort',
  'orderDetail.statusOrderPrepared',
  'orderDetail.statusOrderDeliveredShort',
];

const positions: Partial<Record<OrderStatusCodeEnum, number>> = {
  [OrderStatusCodeEnum.OrderReceived]: 0,
  [OrderStatusCodeEnum.OrderAwaitingConfirmation]: 0,
  [OrderStatusCodeEnum.OrderForwardedToRestaurant]: 1,
  [OrderStatusCodeEnum.OrderPreparing]: 1,
  [OrderStatusCodeEnum.RestaurantPreparedOrder]: 1,
  [OrderStatusCodeEnum.OrderOnTheWay]: 2,
  [OrderStatusCodeEnum.RestaurantPreparedOrderSmartBox]: 2,
};

/** The position of the step that an order has reached. */
export const getStatusIndex = (status?: OrderStatusCodeEnum): number =>
  (status && positions[status]) ?? 3;
