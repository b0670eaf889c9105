import { Label } from '#/ui/Text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

import type { Coupon } from '../data/coupon';
import { discountOfCoupon } from '../rules/discountOfCoupon';

/** What a coupon takes off. */
export function DiscountLine({ coupon }: { coupon: Coupon }) {
  const { themeColor } = useTheme();
  const discount = discountOfCoupon(coupon);
  return discount && <Label color={themeColor}>{discount}</Label>;
}
