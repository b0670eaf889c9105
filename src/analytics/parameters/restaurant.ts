/*
 * Builds the restaurant fields of events from three sources: a store in a list, a store's detail
 * and an order. The first two each have a common set of fields and a wrapper that adds more when
 * the full set is asked for; an order has a single, complete set. All three take the open state,
 * the scheduled orders and the marks from the same helpers at the end, so a change there reaches
 * every event. Each source may be undefined: the fields are still there, with fallbacks or
 * undefined as values.
 */
import type { Store } from '#/features/discovery/data/store';
import type { Order, OrderStore } from '#/features/orders/data/order';
import type { StoreDetail } from '#/features/restaurant/data/storeDetail';
import { RestaurantMarkedForEvent } from '#/services/enums/eventEnums';
import { StoreStatus } from '#/services/enums/orderEnums';

interface Marks {
  /**
   * These three flags are optional, so a store, a store's detail and an order can all be handed to
   * the same helper.
   */
  isNewRestaurant?: boolean;
  isPopular?: boolean;
  isQROrderAvailable?: boolean;
}

/** An order, with what only some answers say about its restaurant. */
type OrderWithRestaurant = Order & Marks & { storeInfo?: OrderStore & { status?: number } };

/** The paged answer with the campaigns of one restaurant. */
export interface StoreCampaigns {
  pages?: unknown[];
}

/**
 * Without a store the position and the category are still passed on, the status is 'Close', and
 * the stars and the distance are 0. Kitchens are joined with a comma and a space, and one without
 * a name leaves an empty place between the commas.
 */
export const getCommonRestaurantParamsForAll = (
  store?: Store,
  index?: number,
  categoryName?: string,
) => ({
  restaurant_id: store?.id,
  restaurant_name: store?.name,
  brand_name: store?.brandInfo?.brandName,
  restaurant_index: index,
  restaurant_category_name: categoryName,
  restaurant_kitchen_name: (store?.commerceAreas ?? []).map(({ name }) => name ?? '').join(', '),
  restaurant_min_amount: store?.minimumBasketAmount,
  restaurant_status: openOrClose(store?.status),
  restaurant_scheduled_order: takesScheduledOrders(store?.status),
  restaurant_stars: store?.averagePoint || 0,
  restaurant_favorited: store?.isFavorite,
  restaurant_marked: marksOf(store),
  restaurant_delivery_time: store?.averageDeliveryTime,
  restaurant_distance: decimal(store?.distanceInMeters),
  restaurant_lat_long: store && { latitude: store.latitude, longitude: store.longitude },
});

/**
 * Spreading a false or undefined flag adds nothing, so without it the extra keys are absent rather
 * than undefined. The review count goes through Number, where a text that is no number gives NaN
 * and then 0.
 */
export const prepareRestaurantParamsWithRestaurantType = (
  store?: Store,
  index?: number,
  categoryName?: string,
  isFull?: boolean,
) => ({
  ...getCommonRestaurantParamsForAll(store, index, categoryName),
  ...(isFull && {
    restaurant_vp_earning: Boolean(store?.brandInfo?.veskoParamEarnings),
    restaurant_vp_amount: store?.brandInfo?.veskoParamEarningsValue ?? 0,
    restaurant_qr_available: store?.isQROrderAvailable ?? false,
    restaurant_delivery_fee: store?.serviceFeeAmount ?? 0,
    number_of_reviews: Number(store?.totalComment) || 0,
  }),
});

/**
 * An empty category becomes undefined here, while a missing promotion becomes an empty text. The
 * delivery time is turned into a text, unlike in the fields for a list.
 */
export const getCommonRestaurantDetailParamsForAll = (
  store?: StoreDetail,
  categoryName?: string,
  campaigns?: StoreCampaigns,
  couponCode?: string,
) => ({
  restaurant_id: store?.id,
  restaurant_name: store?.name,
  brand_name: store?.brandInfo?.brandName,
  restaurant_category_name: categoryName || undefined,
  restaurant_min_amount: store?.deliveryInfo?.minimumBasketAmount,
  restaurant_status: openOrClose(store?.status),
  restaurant_scheduled_order: takesScheduledOrders(store?.status),
  restaurant_stars: store?.averagePoint ?? 0,
  restaurant_favorited: store?.isFavorite,
  restaurant_marked: marksOf(store),
  restaurant_delivery_time: store?.deliveryInfo?.averageDeliveryTime?.toString(),
  restaurant_distance: decimal(store?.distanceInMeters),
  restaurant_qr_available: store?.isQROrderAvailable,
  restaurant_promotions: getRestaurantPromotionType(campaigns, couponCode) ?? '',
});

/**
 * Unlike the full set for a list, the bonus amount and the delivery fee have no fallback to 0 and
 * stay undefined when the detail lacks them.
 */
export const prepareRestaurantParamsWithRestaurantDetail = (
  store?: StoreDetail,
  categoryName?: string,
  isFull?: boolean,
  campaigns?: StoreCampaigns,
  couponCode?: string,
) => ({
  ...getCommonRestaurantDetailParamsForAll(store, categoryName, campaigns, couponCode),
  ...(isFull && {
    restaurant_vp_earning: Boolean(store?.brandBonusEarningInfo?.bonusEarningValue),
    restaurant_vp_amount: store?.brandBonusEarningInfo?.bonusEarningValue,
    restaurant_qr_available: store?.isQROrderAvailable,
    restaurant_delivery_fee: store?.serviceFeeAmount,
    number_of_reviews: store?.totalComment ?? 0,
  }),
});

/**
 * The marks and the QR field are read from the order itself, the rest of the restaurant's state
 * from its store. The distance is passed on as it is, without the conversion that the other two
 * sources get. The review field takes the first comment value that isn't empty or zero, and
 * otherwise 0.
 */
export const prepareRestaurantParamsWithOrderType = (
  order?: OrderWithRestaurant,
  index?: number,
  categoryName?: string | null,
) => ({
  restaurant_name: order?.storeInfo?.name,
  brand_name: order?.brandInfo?.b2BInfo?.brandName,
  restaurant_id: order?.storeInfo?.id,
  restaurant_index: index,
  restaurant_category_name: categoryName,
  restaurant_kitchen_name: null,
  restaurant_marked: marksOf(order),
  restaurant_min_amount: order?.storeInfo?.deliveryInfo?.minimumBasketAmount,
  restaurant_status: openOrClose(order?.storeInfo?.status),
  restaurant_scheduled_order: takesScheduledOrders(order?.storeInfo?.status),
  restaurant_vp_earning: Boolean(order?.paymentInfo?.earnedBonus),
  restaurant_vp_amount: order?.paymentInfo?.earnedBonus,
  restaurant_qr_available: order?.isQROrderAvailable,
  restaurant_stars: order?.storeInfo?.averagePoint ?? 0,
  restaurant_favorited: order?.storeInfo?.isFavorite,
  restaurant_delivery_time: order?.storeInfo?.deliveryInfo?.averageDeliveryTime,
  restaurant_delivery_fee: order?.paymentInfo?.serviceFee,
  restaurant_distance: order?.storeInfo?.distanceInMeters,
  number_of_reviews: order?.pointInfo?.comment || order?.pointInfoV2?.comment || 0,
});

/**
 * Both kinds have to be tested first, or a restaurant with campaigns and a coupon would be told as
 * 'Campaign' alone. Missing pages, an empty list of pages and an empty code count as none.
 */
export function getRestaurantPromotionType(campaigns?: StoreCampaigns, couponCode?: string) {
  const hasCampaigns = Boolean(campaigns?.pages?.length);
  if (hasCampaigns && couponCode) return 'Campaign and Coupon';
  if (hasCampaigns) return 'Campaign';
  return couponCode ? 'Coupon' : undefined;
}

/**
 * The element type admits undefined so that a missing status can be looked up directly; it is
 * found in neither list.
 */
const OPEN: (number | undefined)[] = [
  StoreStatus.ActiveSalesPassiveScheduledOrder,
  StoreStatus.ActiveSales_ActiveScheduledOrder,
];
/**
 * Overlaps with the open states on purpose of the lookup: a store with passive sales and active
 * scheduled orders is 'Close' and still takes scheduled orders.
 */
const SCHEDULED: (number | undefined)[] = [
  StoreStatus.ActiveSales_ActiveScheduledOrder,
  StoreStatus.PassiveSales_ActiveScheduledOrder,
];

const openOrClose = (status?: number) => (OPEN.includes(status) ? 'Open' : 'Close');

const takesScheduledOrders = (status?: number) => SCHEDULED.includes(status);

/**
 * The filter has to come before the join, which would otherwise write a false flag out as 'false'.
 * A new, popular restaurant gives two marks with a comma and no space between them; one without
 * marks gives an empty text.
 */
const marksOf = (restaurant?: Marks) =>
  [
    restaurant?.isNewRestaurant && RestaurantMarkedForEvent.newRestaurant,
    restaurant?.isPopular && RestaurantMarkedForEvent.popular,
    restaurant?.isQROrderAvailable && RestaurantMarkedForEvent.QrOrderAvailable,
  ]
    .filter(Boolean)
    .join(',');

/**
 * Reads the number at the start of a text, so '12.5 km' gives 12.5. A missing value becomes the
 * text 'undefined', which parses to NaN and ends as 0.
 */
const decimal = (value?: number | string) => parseFloat(String(value)) || 0;
