import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Campaign } from '../data/campaign';
import type { Coupon } from '../data/coupon';

/** The channel in which a campaign is best looked at. Take-away stands in for what counts at the restaurant. */
export function channelOfCampaign(
  { deliveryInfo, pickupInfo, salesChannelIds }: Campaign,
  qrSalesChannelId: string,
): Merchant | undefined {
  if (deliveryInfo) return MerchantEnum.Delivery;
  const isForPickup = pickupInfo || salesChannelIds?.includes(qrSalesChannelId);
  return isForPickup ? MerchantEnum.Pickup : undefined;
}

interface ChannelIds {
  deliverySalesChannelId: string;
  pickupSalesChannelId: string;
}

/** The channel in which a coupon can be used. */
export function channelOfCoupon(
  { salesChannelIds = [] }: Coupon,
  { deliverySalesChannelId, pickupSalesChannelId }: ChannelIds,
): { merchant: Merchant; salesChannelId: string } | undefined {
  if (salesChannelIds.includes(deliverySalesChannelId)) {
    return { merchant: MerchantEnum.Delivery, salesChannelId: deliverySalesChannelId };
  }
  return salesChannelIds.includes(pickupSalesChannelId)
    ? { merchant: MerchantEnum.Pickup, salesChannelId: pickupSalesChannelId }
    : undefined;
}
