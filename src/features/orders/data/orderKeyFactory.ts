import type { ChannelNumbers } from '#/services/channel/merchant';
import { RESTAURANT_KEY } from '#/services/query/sharedKeys';

export const ORDER_KEY = 'ORDER';
export const ORDER_ACTIVE_KEY = 'ORDER_ACTIVE';
export const ORDER_PREVIOUS_KEY = 'ORDER_PREVIOUS';
export const ORDER_PREVIOUS_PAGINATION_KEY = 'ORDER_PREVIOUS_PAGINATION_KEY';
export const ORDER_DETAIL_KEY = 'ORDER_DETAIL';
const ORDER_LAST_KEY = 'ORDER_LAST';
export const GET_ORDER_DELIVERY_POINT_TEMPLATE_KEY = 'GET_ORDER_DELIVERY_POINT_TEMPLATE';
export const GET_ORDER_PICK_UP_POINT_TEMPLATE_KEY = 'GET_ORDER_PICK_UP_POINT_TEMPLATE';
export const SAVE_ORDER_DELIVERY_POINT_INFO_KEY = 'SAVE_ORDER_DELIVERY_POINT_INFO';
export const SAVE_ORDER_PICK_UP_POINT_INFO_KEY = 'SAVE_ORDER_PICK_UP_POINT_INFO';
export const REPEAT_ORDER_KEY = 'REPEAT_ORDER';
export const CANCEL_ORDER_KEY = 'CANCEL_ORDER_KEY';
export const GET_COURIER_TRACKING_KEY = 'GET_COURIER_TRACKING';

const ORDER_DETAILS = [RESTAURANT_KEY, ORDER_KEY, ORDER_DETAIL_KEY];

/** Where order answers lie in the cache. */
export const orderKeyFactory = {
  all: [ORDER_KEY],
  getActiveOrders: (channelNumbers: ChannelNumbers) => [
    ORDER_KEY,
    ORDER_ACTIVE_KEY,
    channelNumbers,
  ],
  getPreviousOrders: (channelNumbers: ChannelNumbers) => [
    ORDER_KEY,
    ORDER_PREVIOUS_KEY,
    channelNumbers,
  ],
  getPreviousOrdersInfiniteScroll: (channelNumbers: ChannelNumbers) => [
    ORDER_KEY,
    ORDER_PREVIOUS_PAGINATION_KEY,
    channelNumbers,
  ],

  /**
   * Order pages lie among the restaurants: a new favourite is written into open ones too. Invalidating all
   * orders does not reach them.
   */
  allOrderDetails: ORDER_DETAILS,
  getOrderDetail: ({ id, merchant }: { id: string; merchant: string }) => [
    ...ORDER_DETAILS,
    merchant,
    id,
  ],

  getLastOrder: (storeId: string | undefined, filter: string) => [
    ORDER_KEY,
    ORDER_LAST_KEY,
    storeId,
    filter,
  ],
  getCourierTracking: (orderId: string) => [ORDER_KEY, GET_COURIER_TRACKING_KEY, orderId],
  getOrderDeliveryPointTemplate: () => [ORDER_KEY, GET_ORDER_DELIVERY_POINT_TEMPLATE_KEY],
  getOrderPickUpPointTemplate: () => [ORDER_KEY, GET_ORDER_PICK_UP_POINT_TEMPLATE_KEY],
  saveOrderDeliveryPointInfo: () => [ORDER_KEY, SAVE_ORDER_DELIVERY_POINT_INFO_KEY],
  saveOrderPickUpPointInfo: () => [ORDER_KEY, SAVE_ORDER_PICK_UP_POINT_INFO_KEY],
  repeatOrder: () => [ORDER_KEY, REPEAT_ORDER_KEY],
  cancelOrder: () => [ORDER_KEY, CANCEL_ORDER_KEY],
};
