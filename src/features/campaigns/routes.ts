/*
 * Lists the campaign screens and the parameters that each can be opened with. The interface and
 * the table share their keys, so a new screen needs an entry in both. Each screen's module is
 * imported inside a function, which leaves the moment of loading to `lazyScreen`.
 */
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import type { FlagOrText, IdOrText, RouteEntries } from '#/ui/Screen/routes';

import type { CampaignsAndCouponPageName } from './data/campaign';
import type { Coupon } from './data/coupon';

/**
 * Derived from the values of the constant, so a page added there is allowed here without a change.
 */
export type CampaignPage =
  (typeof CampaignsAndCouponPageName)[keyof typeof CampaignsAndCouponPageName];

export interface CampaignList {
  /** Where the lists were opened from: a page's name, or a channel's. */
  fromPage?: string;
  /**
   * Don't test it for truthiness: the text "false" would pass. `convertToBoolean` reads both
   * forms.
   */
  isCoupon?: FlagOrText;
  addCouponOrQr?: string;
  couponCodes?: string[];
  campaignIds?: string[];
  brandId?: string;
  storeId?: string;
  merchant?: string;
}

export interface CampaignsRoutes {
  CampaignsAndCoupons: CampaignList;
  CouponDetail: {
    couponId: IdOrText;
    /** Tells apart those that share an id. */
    couponCode?: string;
    fromPage?: string;
    merchant?: string;
  };
  CampaignDetailCheckout: { campaignId?: IdOrText; fromPage?: string; merchant?: string };
  CampaignSearch: { searchTerm?: string; fromPage?: string; brandId?: string; merchant?: string };
  /**
   * Takes the coupons themselves and not their ids, so the search works on what the opener held.
   */
  CouponSearch: { couponData?: Coupon[] };
}

export const campaignsRoutes: RouteEntries<CampaignsRoutes> = {
  CampaignsAndCoupons: {
    screen: lazyScreen(() => import('./CampaignsAndCoupons/CampaignsAndCoupons')),
    title: 'checkout.delivery.campaignsAndCoupons',
    params: { isDefaultHeader: true },
    isPrivate: false,
  },
  CouponDetail: {
    screen: lazyScreen(() => import('./CouponDetail/CouponDetailScreen')),
    isPrivate: false,
  },
  CampaignDetailCheckout: {
    screen: lazyScreen(() => import('./CampaignDetailCheckout/CampaignDetailCheckoutScreen')),
    title: 'campaigns',
    isPrivate: false,
  },
  CampaignSearch: {
    screen: lazyScreen(() => import('./CampaignSearch/CampaignSearchScreen')),
    isPrivate: false,
  },
  CouponSearch: {
    screen: lazyScreen(() => import('./CouponSearch/CouponSearchScreen')),
    isPrivate: false,
  },
};
