import { translate } from '#/i18n/translate';
import { CouponTypeEnums } from '#/services/enums/campaignEnums';

import type { Coupon } from '../data/coupon';

/** "50 TL İndirim" or "%15 İndirim"; nothing where the coupon doesn't tell. */
export function discountOfCoupon({ amount, discountType }: Coupon): string | undefined {
  if (!amount || !discountType) return undefined;
  const isFixed = discountType === CouponTypeEnums.DISCOUNT;
  return translate(isFixed ? 'coupon.fixed.discount' : 'coupon.percent.discount', { amount });
}
