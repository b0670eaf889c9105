import { fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { AddedCoupon, Coupon } from './data/coupon';
import { type ChannelIds, channelNames, textOf } from './events';

/** The service knows the parameter by this name, dotted capital and all. */
const engagementParameters = (
  id: string | number | undefined,
  name: string | undefined,
  merchant: Merchant,
) => ({ campaign_İd: textOf(id), campaign_name: name, channel: merchant });

// The list

export const viewCouponsEvent = (merchant: Merchant, page: string, coupons?: Coupon[]): void =>
  fullstoryPageEvent('coupons_page_view', merchant, page, {
    user_has_coupon: Boolean(coupons?.length),
    coupon_count: coupons?.length,
  });

export const checkoutCouponsPageViewEvent = (hasCoupon: boolean, merchant: Merchant): void =>
  fullstoryPageEvent('checkout_coupons_page_view', merchant, 'Checkout Coupons Page', {
    user_has_coupon: hasCoupon,
  });

export const promotionClickForCoupon = quietly(
  (coupon: Coupon, index: number, merchant: Merchant, ids: ChannelIds, searchKey?: string) =>
    fullstoryPageEvent('promotion_click', merchant, 'Coupons Page', {
      promotion_type: 'Kupon',
      promotion_name: coupon.title,
      promotion_id: coupon.id,
      brand_id: coupon.brandIds?.[0],
      promotion_marked: channelNames(coupon, ids),
      clicked_button: 'Görsel',
      clicked_by_search: Boolean(searchKey),
      search_key: searchKey,
      promotion_index: index,
    }),
);

export const insiderCouponDetail = ({ id, couponCode }: Coupon, merchant: Merchant): void =>
  tagEngagementEvent('coupon_detail_clicked', engagementParameters(id, couponCode, merchant));

// Adding one

export const addCouponButtonClickEvent = (merchant: Merchant, page: string): void =>
  fullstoryPageEvent('add_coupon_button_click', merchant, page);

export function couponAddedEvent(
  code: string,
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  name: string | undefined,
): void {
  logEvent('coupon_added', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Coupon Page'),
    name,
    code,
  });
  tagEngagementEvent('add_coupon', engagementParameters(code, name, merchant));
}

export const couponAddedEventFullStory = (
  merchant: Merchant,
  page: string,
  added?: AddedCoupon,
): void =>
  fullstoryPageEvent('coupon_added', merchant, page, {
    coupon_code: added?.couponCode,
    coupon_name: added?.title,
  });

// Using one

export const couponDetailPageViewEvent = quietly(
  (merchant: Merchant, page: string, ids: ChannelIds, coupon?: Coupon) =>
    fullstoryPageEvent('coupon_detail_page_view', merchant, page, {
      promotion_name: coupon?.title,
      promotion_id: textOf(coupon?.id),
      promotion_marked: channelNames(coupon, ids),
      brand_ids: coupon?.brandIds,
    }),
);

export const couponChangedEvent = (coupon: Coupon, merchant: Merchant): void =>
  fullstoryPageEvent('coupon_changed', merchant, 'Checkout Page', {
    coupon_name: coupon.title,
    coupon_id: textOf(coupon.id),
  });

export function couponApplyEvent(
  { couponCode = '', title }: Coupon,
  merchant: Merchant,
  isLoggedIn?: boolean,
): void {
  logEvent('coupon_apply', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Coupon Detail Page'),
    name: title,
    code: couponCode,
  });
  tagEngagementEvent('used_coupon', engagementParameters(couponCode, title, merchant));
}

export const couponRemoveEvent = (
  { couponCode = '', title }: Coupon,
  merchant: Merchant,
  isLoggedIn?: boolean,
): void =>
  logEvent('coupon_remove', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Coupon Detail Page'),
    name: title,
    code: couponCode,
  });
