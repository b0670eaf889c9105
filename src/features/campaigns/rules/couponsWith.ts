import type { Coupon } from '../data/coupon';

/** The coupons in whose texts the words stand. Capitals don't count, but not in the Turkish way. */
export function couponsWith(words: string, coupons: Coupon[] = []): Coupon[] {
  const wanted = words.toUpperCase();
  return coupons.filter(({ title = '', description = '' }) =>
    `${title.toUpperCase()} ${description.toUpperCase()}`.includes(wanted),
  );
}
