import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { getOrderStatusText } from '#/analytics/parameters/order';
import { prepareRestaurantParamsWithOrderType } from '#/analytics/parameters/restaurant';
import { getDifferenceBetweenTwoDates } from '#/analytics/parameters/tools';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { CourierTrackingInfo } from './data/courierTracking';
import type { Order } from './data/order';

// The orders page

export const myOrdersPageViewEvent = (
  merchant: Merchant,
  hasActiveOrders: boolean,
  hasPreviousOrders: boolean,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('my_orders_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Orders Page'),
    myorders_has_order: hasActiveOrders || hasPreviousOrders,
    myorders_has_active_order: hasActiveOrders,
  });

export const placeOrderButtonClickEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'place_order_button_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Orders Page'),
  );

export const pastOrderClickEvent = (
  merchant: Merchant,
  status: number | undefined,
  channelName: string | undefined,
  page: string,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('past_order_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    order_usage_type: channelName,
    order_status: getOrderStatusText(status),
  });

/** Ordering the same once more, from any page that offers it. */
export function repeatOrderButtonClickEvent(merchant: Merchant, page: string, order?: Order): void {
  const { storeInfo, basketInfo } = order ?? {};
  const brandName = brandOf(order);
  fullstoryEvent('repeat_order_button_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    restaurant_name: storeInfo?.name,
    restaurant_id: storeInfo?.id,
    restaurant_stars: storeInfo?.averagePoint,
    order_delivery_duration: storeInfo?.deliveryInfo?.averageDeliveryTime,
    restaurant_favorited: storeInfo?.isFavorite,
    brand_name: brandName,
  });
  tagEngagementEvent('repeat_order', {
    brand_name: brandName,
    product_name: basketInfo?.items,
    usage_type: merchant,
  });
}

// One order

export const orderDetailPageViewEvent = (
  merchant: Merchant,
  order?: Order,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('order_detail_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Order Detail Page'),
    order_status: order?.statusInfo?.description,
    order_type: orderType(order),
    restaurant_name: order?.storeInfo?.name,
    restaurant_id: order?.storeInfo?.id,
    order_usage_type: order?.salesChannelName,
  });

export const restaurantSelectedEventForOrderScreen = (
  merchant: Merchant,
  order: Order | undefined,
  category: string | null,
  page: string,
  isLoggedIn?: boolean,
  index?: number,
): void =>
  fullstoryEvent('restaurant_selected', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    ...prepareRestaurantParamsWithOrderType(order, index, category),
  });

// The courier

export const courierTrackButtonClickEvent = (
  restaurantName: string | undefined,
  restaurantId: string | undefined,
  merchant: Merchant,
  page: string,
): void =>
  fullstoryEvent('courier_track_button_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    restaurant_name: restaurantName,
    restaurant_id: restaurantId,
  });

export function KuryeTakipClickEventForFirebase(
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  location: string,
): void {
  logEvent('kurye_takip_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    location,
  });
  tagEngagementEvent('coruier_tracking_button');
}

export const courierTrackPageViewEvent = (
  merchant: Merchant,
  courier?: CourierTrackingInfo,
): void =>
  fullstoryEvent('courier_track_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, 'Courier Tracking Page'),
    courier_status: courierStatus(courier),
  });

function courierStatus(courier?: CourierTrackingInfo) {
  if (courier?.isAtAddress) return 'Adreste';
  return courier?.isDelivered ? 'Teslim Edildi' : 'Yola Çıktı';
}

// Rating

export const scoringButtonClickEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  page: string,
): void =>
  fullstoryEvent(
    'scoring_button_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
  );

export function viewScoringButtonClickEvent(merchant: Merchant, isLoggedIn?: boolean): void {
  fullstoryEvent(
    'view_scoring_button_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Orders Page'),
  );
  tagEngagementEvent('rate_order');
}

export const scoredOrderPageViewEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'scored_order_page_view',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Pointed Order Detail Page'),
  );

export const givePointBottomSheetViewEvent = (page: string): void =>
  fullstoryEvent('give_point_bottom_sheet_view', { page });

export const givePointBottomSheetClickEvent = (page: string): void =>
  fullstoryEvent('give_point_bottom_sheet_click', { page });

/** An order has been rated; `feedback` is what the user was told then. */
export const givePointToOrderEvent = quietly(
  (
    merchant: Merchant,
    order: Order | undefined,
    isLoggedIn: boolean | undefined,
    feedback: string | undefined,
  ) => {
    const rating = order?.pointInfoV2;
    const answerTo = (code: string) => rating?.pointInfoV2Detail?.find((one) => one.code === code);
    const complaintsAbout = (code: string) =>
      answerTo(code)?.pointInfoV2SubDetail?.map(({ name }) => name);

    const rates = {
      comment: rating?.comment ?? '',
      service_rate: answerTo('service')?.point,
      taste_rate: answerTo('flavor')?.point,
      delivery_rate: answerTo('delivery')?.point,
    };
    const complaints = {
      suborderpoint_service: complaintsAbout('service'),
      suborderpoint_taste: complaintsAbout('flavor'),
      suborderpoint_delivery: complaintsAbout('delivery'),
    };
    const restaurant = {
      restaurant_id: order?.storeInfo?.id,
      restaurant_name: order?.storeInfo?.name,
    };

    logEvent('restaurant_scoring', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Checkout Page'),
      ...restaurant,
      ...rates,
      complain: Object.values(complaints)
        .flatMap((names) => names ?? [])
        .join(', '),
    });
    fullstoryEvent('give_point_to_order', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      ...restaurant,
      brand_name: brandOf(order),
      restaurant_stars: order?.storeInfo?.averagePoint,
      order_type: orderType(order),
      point_has_comment: Boolean(order?.pointInfo?.comment),
      ...rates,
      ...complaints,
      viewed_toast_message: feedback,
    });
    tagEngagementEvent('restaurant_point', {
      order_id: order?.id,
      s_: merchant,
      service_point: rates.service_rate?.toString(),
      food_point: rates.taste_rate?.toString(),
      delivery_point: rates.delivery_rate?.toString(),
    });
  },
);

// Orders on the start and home pages

export const activeOrdersEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  logEvent('active_orders', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));

export const activeOrderViewEvent = (
  order: Order | undefined,
  merchant: Merchant | undefined,
  page: string,
): void =>
  fullstoryEvent('active_order_view', {
    ...prepareChannelInfoParamsForEvents(merchant ?? order?.salesChannelCode, undefined, page),
    order_status: order?.statusInfo?.description,
    restaurant_name: order?.storeInfo?.name,
    restaurant_id: order?.storeInfo?.id,
  });

export function activeOrderClickEvent(
  merchant: Merchant,
  order: Order | undefined,
  page: string,
  isLoggedIn?: boolean,
): void {
  fullstoryEvent('active_order_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    order_status: order?.statusInfo?.description,
    order_wait_duration: order?.createdAt && `${getDifferenceBetweenTwoDates(order.createdAt)}dk`,
    restaurant_name: order?.storeInfo?.name,
    restaurant_id: order?.storeInfo?.id,
  });
  activeOrdersEvent(merchant, isLoggedIn);
}

export function recentOrdersAllClickEvent(
  merchant: Merchant,
  page: string,
  isLoggedIn?: boolean,
): void {
  fullstoryEvent(
    'recent_orders_all_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
  );
  logEvent('last_orders', prepareChannelInfoParamsForEvents(merchant, isLoggedIn));
}

export const recentOrdersOrderClickEvent = (
  merchant: Merchant,
  page: string,
  order?: Order,
): void =>
  fullstoryEvent('recent_orders_order_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    restaurant_name: order?.storeInfo?.name,
    restaurant_id: order?.storeInfo?.id,
    restaurant_stars: order?.storeInfo?.averagePoint,
    brand_name: brandOf(order),
  });

const brandOf = (order?: Order) => order?.brandInfo?.b2BInfo?.brandName;

const orderType = (order?: Order) => (order?.isScheduled ? 'Preorder' : 'Order');
