import type { ItemOption } from '#/features/restaurant/data/product';
import type { MerchantType } from '#/services/channel/merchant';
import type { AddressTypeEnum } from '#/services/enums/addressType';
import type { OrderStatusCodeEnum } from '#/services/enums/orderEnums';

/** An order as lists, its own page and a rating give it. Any field may be missing; amounts are lira. */
export interface Order {
  /** The record's id. Requests name an order by `orderId`. */
  id?: string;
  orderId?: string;
  /** The short number that take-away customers are called by. */
  orderNumber?: string | number;
  createdAt?: string;
  isScheduled?: boolean;
  /** A wall-clock time written as if it were UTC. */
  scheduledOrderDate?: string;
  /** Only a scheduled order can be cancelled, and only while this is true. */
  isCancelable?: boolean;
  isRepeatableOrder?: boolean;
  /** The user has rated it; the rating is `pointInfoV2`. */
  isPointedV2?: boolean;
  pointInfoV2?: OrderRating;
  /** What remains of the earlier way of rating. */
  pointInfo?: { comment?: string };
  isQrOrder?: boolean;
  /** Waits in a box that the user opens with a code. */
  smartBox?: boolean;
  /** 0: eaten at the restaurant, 1: packed. */
  orderMode?: number;
  orderNote?: string;
  dontPressDoorbell?: boolean;
  contactlessDelivery?: boolean;
  /** The id that the app gave the order before it was placed. */
  preOrderId?: string;
  salesChannelCode?: MerchantType;
  salesChannelName?: string;
  salesChannelId?: string;
  statusInfo?: OrderStatusInfo;
  storeInfo?: OrderStore;
  brandInfo?: { b2BInfo?: { brandName?: string; brandLogo?: string; brandImage?: string } };
  paymentInfo?: OrderPaymentInfo;
  basketInfo?: OrderBasket;
  userInfo?: OrderDeliveryAddress;
  /** "Morvanta" is the app's own fleet: its couriers can be followed. */
  courierInfo?: { courierType?: string };
}

export interface OrderStatusInfo {
  status?: OrderStatusCodeEnum;
  /** Shown as it comes. */
  description?: string;
}

export interface OrderStore {
  id?: string;
  name?: string;
  address?: string;
  averagePoint?: number;
  isFavorite?: boolean;
  distanceInMeters?: number;
  brandName?: string;
  deliveryInfo?: { minimumBasketAmount?: number; averageDeliveryTime?: number };
  b2BInfo?: { storeId?: string; storeName?: string };
}

export interface OrderPaymentInfo {
  /** What was paid. */
  totalAmount?: number;
  /** The basket before discounts. */
  originalAmount?: number;
  serviceFee?: number | string;
  /** Loyalty money earned with the order. */
  earnedBonus?: number | string;
  paymentTypeName?: string;
  paymentType?: string;
  payments?: OrderPayment[];
}

export interface OrderPayment {
  paymentTypeName?: string;
  amount?: number;
  /** "Offline": paid at the door. */
  b2BInfo?: { paymentTypeGroupNameCode?: string };
}

export interface OrderBasket {
  items?: OrderItem[];
  campaign?: {
    campaignId?: string;
    campaignName?: string;
    amount?: number;
    isApplied?: boolean;
  };
  serviceFee?: number;
  couponCode?: string;
}

export interface OrderItem {
  productId?: string;
  productName?: string;
  quantity?: number;
  /** The line's price, and what it was reduced to. */
  amount?: number;
  discountedPrice?: number;
  price?: number;
  discount?: number;
  productImage?: string;
  itemOptions?: ItemOption[];
}

export interface OrderDeliveryAddress {
  latitude?: number;
  longitude?: number;
  addressName?: string;
  openAddress?: string;
  addressType?: AddressTypeEnum;
  isLoyalUser?: boolean;
}

export interface OrderRating {
  comment?: string;
  pointInfoV2Detail?: RatingQuestion[];
}

export interface RatingQuestion {
  code?: string;
  /** Stands above the stars. */
  title?: string;
  /** Stands above the complaints to choose from, which are the `details`. */
  question?: string;
  details?: string[];
  /** 1 to 5 stars; 0 until the user has given any. */
  point?: number;
  pointInfoV2SubDetail?: { name: string; isSelected: true }[];
}

/** Where the courier of an order is on the way from the restaurant to the address. */
export interface CourierTrackingInfo {
  isDelivered?: boolean;
  isAtAddress?: boolean;
  carrierLatitude?: number;
  carrierLongitude?: number;
  deliveryLatitude?: number;
  deliveryLongitude?: number;
  storeLatitude?: number;
  storeLongitude?: number;
}
