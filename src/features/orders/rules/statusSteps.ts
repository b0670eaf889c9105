import type { TextKey } from '#/i18n/translate';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';

/** A step of an order's way, in the order in which the customer sees them. */
interface StatusStep {
  status: OrderStatusCodeEnum;
  textKey: TextKey;
}

const received: StatusStep = {
  status: OrderStatusCodeEnum.OrderReceived,
  textKey: 'orderDetail.statusOrderReceivedShort',
};
const preparing: StatusStep = {
  status: OrderStatusCodeEnum.OrderPreparing,
  textKey: 'orderDetail.statusOrderProcessingShort',
};
const onTheWay: StatusStep = {
  status: OrderStatusCodeEnum.OrderOnTheWay,
  textKey: 'orderDetail.statusOrderOnWayShort',
};
const inTheBox: StatusStep = {
  status: OrderStatusCodeEnum.RestaurantPreparedOrder,
  textKey: 'orderDetail.statusOrderPrepared',
};
const delivered: StatusStep = {
  status: OrderStatusCodeEnum.Delivered,
  textKey: 'orderDetail.statusOrderDeliveredShort',
};

export const stepDeliveryTextKeys = [received, preparing, onTheWay, delivered];
export const stepPickupTextKeys = [received, preparing, delivered];
/** For orders that wait in a box which the customer opens. */
export const stepPickupSmartBoxTextKeys = [received, preparing, inTheBox, delivered];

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
