/** How a take-away or QR order is served. */
export const OrderModeEnum = { EatIn: '0', TakeAway: '1' } as const;

/** Which of its two ways of selling a store offers now: at once, and at a chosen time. */
export enum StoreStatus {
  ActiveSalesPassiveScheduledOrder = 1,
  ActiveSales_ActiveScheduledOrder = 2,
  PassiveSales_PassiveScheduledOrder = 3,
  PassiveSales_ActiveScheduledOrder = 4,
}

export enum OrderParameterType {
  Active = 0,
  Last = 1,
  Chatbot = 2,
  BlackList = 3,
  Widget = 4,
}

export enum OrderStatusCodeEnum {
  OrderReceived = 1,
  OrderAwaitingConfirmation = 2,
  OrderPreparing = 3,
  OrderOnTheWay = 4,
  OrderCancelled = 5,
  OrderReturned = 6,
  Delivered = 7,
  OrderForwardedToRestaurant = 8,
  RestaurantPreparedOrder = 9,
  CourierReceivedOrder = 10,
  RestaurantPreparedOrderSmartBox = 11,
}

/**
 * What the main button of a repeat-order question does. The first three name the field that the repeated
 * request sets to true.
 */
export const ActionTypeEnum = {
  DeleteCart: 'isDeleteCartApprove',
  LocationDistance: 'isLocationDistanceConfirmed',
  ScheduledOrder: 'isScheduledOrderApprove',
  MyAddress: 'isMyAddress',
} as const;

export const OrderChannelCodeEnum = { Delivery: 'Delivery', Pickup: 'Pickup', Qr: 'QR' } as const;

/** Only couriers of the app's own fleet can be followed on the map. */
export const CourierTypeEnum = { morvanta: 'Morvanta' } as const;
