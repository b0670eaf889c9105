import type { AddedCoupon } from '../../src/features/campaigns/data/coupon';
import { CouponTypeEnums } from '../../src/services/enums/campaignEnums';
import { answer, call } from '../core/call';
import { positionFrom } from '../places/distance';
import type { Position } from '../../src/platform/position.types';
import { userAccount } from '../wallet/ledger';
import type { World } from '../world';
import { ONLY_NAMED } from './campaignCalls';
import { type CouponOffer, couponRecord } from './coupons';

const COUPON = 'mv/merchant/api/v1/coupon';

export const couponCalls = [
  call('POST', `${COUPON}/get-coupon/filter`, 'user', ({ world, session, body }) => {
    const ids = body.texts('ids');
    const named = body.texts('couponCodes');
    const channel = body.text('salesChannel');
    return world.coupons
      .heldBy(session.userId)
      .filter(({ id, code, salesChannelIds }) => {
        if (ids.length > 0) return ids.includes(id);
        if (named.includes(code)) return true;
        return (
          body.number('filterType') !== ONLY_NAMED &&
          (!channel || salesChannelIds.includes(channel))
        );
      })
      .map(couponRecord);
  }),

  call('POST', `${COUPON}/create-coupon`, 'user', ({ world, session, body }) => {
    const { userId } = session;
    const coupon = world.coupons.find(body.text('couponCode'));
    if (!coupon) return refused('Kupon kodu bulunamadı.');
    if (world.coupons.isExpired(coupon)) return refused('Bu kuponun süresi dolmuş.');
    if (world.coupons.wasGiven(userId, coupon.code)) return refused('Bu kupon zaten hesabında.');

    world.coupons.give(userId, coupon.code);
    if (coupon.loyaltyMoney) giveLoyaltyMoney(world, userId, coupon, coupon.loyaltyMoney);
    const position = positionFrom(body.number('latitude'), body.number('longitude'));
    const added: AddedCoupon = {
      couponCode: coupon.code,
      title: coupon.title,
      showTooltip: !isUsableAt(world, coupon, position),
      couponType: coupon.loyaltyMoney ? CouponTypeEnums.VP : CouponTypeEnums.DISCOUNT,
    };
    return answer({ isSuccess: true, data: [added] });
  }),
];

/** The app shows the message as it comes. */
const refused = (errorMessage: string) => answer({ isSuccess: false, errorMessage, data: [] });

const giveLoyaltyMoney = (
  { ledger }: World,
  userId: string,
  { code, title }: CouponOffer,
  amount: number,
) =>
  ledger.book(`coupon:${code}:${userId}`, {
    money: 'VeskoMoney',
    from: 'loyalty-program',
    to: userAccount(userId),
    amount,
    type: 'P2BPaymentLYTEarn',
    title,
  });

/** Whether any restaurant that takes the coupon serves the position. */
const isUsableAt = (
  { stores }: World,
  { brands, storeIds, salesChannelIds }: CouponOffer,
  position: Position | undefined,
) =>
  stores.shops.some(
    (shop) =>
      brands.some(({ brandId }) => brandId === shop.brand.id) &&
      (storeIds.length === 0 || storeIds.includes(shop.id)) &&
      salesChannelIds.some((channel) => stores.serves(shop, channel, position)),
  );
