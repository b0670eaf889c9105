import type { StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import type { ItemOption } from '#/features/restaurant/data/product';
import type { StoreStatus } from '#/services/enums/orderEnums';
import type { ResponseResult } from '#/services/enums/responseResult';

/** What every cart call answers with: the whole basket of one channel. The app never works out its sums. */
export interface Cart {
  /** Absent while the user has no basket in the channel. */
  cart?: CartBlock;
  /** Before discounts. */
  totalAmount?: number;
  discount?: number;
  /** What is to be paid. */
  discountedAmount?: number;
  /** The lines alone. */
  amount?: number;
  responseResult?: ResponseResult;
  storeSwitchCartType?: StoreSwitchCartType;
  /** Offers to move the basket: to home delivery, and to take-away. */
  dvCartConversionFeatureText?: string;
  pkCartConversionFeatureText?: string;
}

export interface CartBlock {
  /** The lines, all of one store. */
  items?: CartItem[];
  campaign?: CartCampaign;
  bestOffers?: BestOffer[];
  totalAmount?: number;
  serviceFee?: number;
  userId?: string;
  couponCode?: string;
}

export interface CartItem {
  itemId: string;
  productId: string;
  productName?: string;
  productImage?: string;
  quantity: number;
  price?: number;
  /** The whole line. */
  amount?: number;
  discountedAmount?: number;
  discount?: number;
  /** Of one unit. */
  discountedPrice?: number;
  itemOptions?: ItemOption[];
  storeId: string;
  brandId?: string;
  storeInfo?: CartStoreInfo;
  /** False for a product that is not on public sale: alone in a basket, it needs no minimum amount. */
  isEnableForPublicSale?: boolean;
  isPackagedProduct?: boolean;
}

/** The store as a basket line carries it. The first line's stands for the whole basket. */
export interface CartStoreInfo {
  id?: string;
  name?: string;
  brandName?: string;
  brandId?: string;
  brandInfo?: { brandName?: string };
  companyInfo?: { logo?: string; image?: string };
  contactInfo?: { address?: string };
  deliveryInfo?: { minimumBasketAmount?: number };
  distanceInMeters?: number | string;
  status?: StoreStatus;
  isActive?: boolean;
  isFavorite?: boolean;
  isScheduledOrderAvailable?: boolean;
  storeShifts?: { plan?: { slots?: StoreShift[] } };
  paymentMethods?: StorePaymentMethod[];
  serviceFeeAmount?: number;
  financialInfo?: { taxInfo?: { taxNumber?: string } };
}

/** A period in which the store is open. */
export interface StoreShift {
  begin: string;
  end: string;
}

export interface CartCampaign {
  isApplied?: boolean;
  campaignName?: string;
  /** In percent. */
  rate?: number;
  amount?: number;
  campaignCode?: string;
  campaignId?: string;
}

/** A campaign or coupon that fits the basket. */
export interface BestOffer {
  campaignCode?: string;
  couponCodes?: string[];
  isCouponCampaign?: boolean;
  /** This offer is applied. */
  selectedOffer?: boolean;
  campaignDescription?: string;
  discountAmount?: number;
  /** Shown when there is no amount. */
  discountPercent?: number;
}

/** To which other channel the store would take the basket. */
export enum StoreSwitchCartType {
  Off = 0,
  Delivery = 1,
  Pickup = 2,
  DeliveryPickup = 3,
}
