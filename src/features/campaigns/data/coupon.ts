/** A coupon that the user holds. Any field may be missing. */
export interface Coupon {
  id?: string | number;
  /** What carts and orders name it by. */
  couponCode?: string;
  title?: string;
  description?: string;
  /** The last day on which it can be used. */
  expireDate?: string;
  amount?: number;
  /** `CouponTypeEnums.DISCOUNT`: the amount is lira. Anything else: per cent. */
  discountType?: number;
  salesChannelIds?: string[];
  brandIds?: string[];
  productIds?: string[];
  usageCount?: number;
  /** "Unique": the coupon can be used `usageCount` times. */
  couponUsageType?: string;
}

/** The first member says how a coupon's discount reads, the second marks a new coupon of loyalty money. */
export enum CouponTypeEnums {
  DISCOUNT = 1,
  VP = 2,
}

/** What comes back when a user adds a code. */
export interface AddedCoupon {
  couponCode?: string;
  title?: string;
  /** No restaurant near the user takes it. */
  showTooltip?: boolean;
  couponType?: CouponTypeEnums;
}
