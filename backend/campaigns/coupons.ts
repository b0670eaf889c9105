import type { Coupon } from '../../src/features/campaigns/data/coupon';
import { CouponTypeEnums } from '../../src/services/enums/campaignEnums';
import { type Clock, dayOf } from '../core/clock';
import type { Terms } from './terms';

/** A coupon as the operator hands it out. Every user who adds the code gets one of their own. */
export interface CouponOffer extends Terms {
  id: string;
  code: string;
  /** The campaign that stands behind it. */
  campaignCode: string;
  title: string;
  description: string;
  /** Without one it never ends. */
  expireDate?: string;
  /** How many orders it serves. */
  uses: number;
  /** Given at once, in kuruş. Such a coupon serves no order. */
  loyaltyMoney?: number;
}

interface HeldCoupon extends CouponOffer {
  usesLeft: number;
}

/** Which coupon codes exist, and who holds which. */
export class Coupons {
  private readonly offers: CouponOffer[] = [];
  /** By user, then by code, how often the coupon can still be used. */
  private readonly usesLeft = new Map<string, Map<string, number>>();

  constructor(private readonly clock: Clock) {}

  offer(...offers: CouponOffer[]): void {
    this.offers.push(...offers);
  }

  find(code: string): CouponOffer | undefined {
    return this.offers.find((one) => one.code === code);
  }

  isExpired({ expireDate }: CouponOffer): boolean {
    return expireDate !== undefined && expireDate < dayOf(this.clock.now());
  }

  /** Everybody can add a code once: one that is used up does not come back. */
  wasGiven(userId: string, code: string): boolean {
    return this.usesLeft.get(userId)?.has(code) ?? false;
  }

  give(userId: string, code: string): void {
    const uses = this.find(code)?.uses;
    if (uses === undefined || this.wasGiven(userId, code)) return;
    const held = this.usesLeft.get(userId) ?? new Map<string, number>();
    this.usesLeft.set(userId, held.set(code, uses));
  }

  /** What the user can still use. */
  heldBy(userId: string | undefined): HeldCoupon[] {
    const held = userId === undefined ? undefined : this.usesLeft.get(userId);
    return this.offers
      .map((offer) => ({ ...offer, usesLeft: held?.get(offer.code) ?? 0 }))
      .filter((coupon) => coupon.usesLeft > 0 && !this.isExpired(coupon));
  }

  /** An order has used the coupon. */
  use(userId: string, code: string): void {
    this.count(userId, code, -1);
  }

  /** That order was cancelled. */
  giveBack(userId: string, code: string): void {
    this.count(userId, code, 1);
  }

  private count(userId: string, code: string, change: number): void {
    const held = this.usesLeft.get(userId);
    const left = held?.get(code);
    if (left !== undefined) held?.set(code, Math.max(0, left + change));
  }
}

/** Any number but that of a fixed amount, and not 0, which hides the discount. */
const PERCENT = 3;

export function couponRecord(coupon: HeldCoupon): Coupon {
  const { discount } = coupon;
  return {
    id: coupon.id,
    couponCode: coupon.code,
    title: coupon.title,
    description: coupon.description,
    expireDate: coupon.expireDate,
    amount: discount.kind === 'lira' ? discount.amount : discount.percent,
    discountType: discount.kind === 'lira' ? CouponTypeEnums.DISCOUNT : PERCENT,
    salesChannelIds: coupon.salesChannelIds,
    brandIds: coupon.brands.map(({ brandId }) => brandId),
    productIds: coupon.brands.flatMap(({ productIds }) => productIds),
    usageCount: coupon.usesLeft,
    couponUsageType: 'Unique',
  };
}
