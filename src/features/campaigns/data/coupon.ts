import type { Position } from '#/platform/position.types';
import { CampaignEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { CouponTypeEnums } from '#/services/enums/campaignEnums';
import { answerQuery, fetchAnswer } from '#/services/http/answerQuery';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { campaignKeyFactory } from './campaignKeyFactory';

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

/** Its row in a list. Several coupons may share an id, and a code may be missing. */
export const keyOfCoupon = ({ couponCode }: Coupon, index: number): string =>
  `${couponCode} ${index}`;

/** What comes back when a user adds a code. */
export interface AddedCoupon {
  couponCode?: string;
  title?: string;
  /** No restaurant near the user takes it. */
  showTooltip?: boolean;
  couponType?: CouponTypeEnums;
}

interface CouponRequest extends Partial<Position> {
  salesChannel?: string;
  couponCodes?: string[];
  /** One coupon by its id. */
  ids?: (string | number)[];
  /** 3: all of the user's; 4: only what `couponCodes` names; 5: the one of `ids`. */
  filterType?: 3 | 4 | 5;
}

const couponList = (request: CouponRequest, fromPage?: string) =>
  answerQuery<Coupon[]>({
    queryKey: campaignKeyFactory.getCoupon(
      request.salesChannel,
      request.couponCodes,
      request.ids?.join(','),
      fromPage,
    ),
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.getAllCoupon,
    params: request,
  });

export const useGetAllCouponQuery = (request: CouponRequest, enabled: boolean, fromPage?: string) =>
  useFetchByQuery({ ...couponList(request, fromPage), enabled });

/** In milliseconds. */
const PATIENCE = 5000;

/** Looks for a code among all coupons that the user holds, wherever they count. Nothing where it can't be had. */
export const findCoupon = async (code: string): Promise<Coupon | undefined> => {
  const held = couponList({ couponCodes: [code], filterType: 3 });
  const coupons = await fetchAnswer(held, PATIENCE).catch(() => undefined);
  return coupons?.find(({ couponCode }) => couponCode === code);
};

interface AddCouponRequest extends Partial<Position> {
  couponCode: string;
  salesChannel?: string;
}

/** Gives the user the coupon with a code. A refusal comes as an answer, too, with its reason. */
export const useAddCouponMutation = () =>
  useFetchByMutation<AddedCoupon[], AddCouponRequest>({
    mutationKey: campaignKeyFactory.all,
    method: RequestMethodEnum.POST,
    path: CampaignEndpointEnum.addCoupon,
  });
