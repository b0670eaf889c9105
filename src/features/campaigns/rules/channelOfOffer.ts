import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import { CampaignAndCouponsFromPageEnums as FromPage, type Campaign } from '../data/campaign';
import type { Coupon } from '../data/coupon';

/** Whether a page was opened before a channel was chosen: an offer then brings its own. */
export const isWithoutChannel = (fromPage?: string): boolean =>
  fromPage === FromPage.Split || fromPage === FromPage.ProfileWithoutChannel;

/** The channel in which a campaign is best looked at. Where its list knows QR, take-away stands in for it. */
export function channelOfCampaign(
  { deliveryInfo, pickupInfo, salesChannelIds }: Campaign,
  qrSalesChannelId?: string,
): Merchant | undefined {
  if (deliveryInfo) return MerchantEnum.Delivery;
  const isForQr = qrSalesChannelId !== undefined && salesChannelIds?.includes(qrSalesChannelId);
  return pickupInfo || isForQr ? MerchantEnum.Pickup : undefined;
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
