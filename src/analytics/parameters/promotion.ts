/*
 * Turns a campaign or a coupon into the badge labels for events. A campaign gives only the labels
 * that apply to it, while a coupon gives one entry for each of its channels, in the channels'
 * order.
 */
import type { Campaign } from '#/features/campaigns/data/campaign';
import type { Coupon } from '#/features/campaigns/data/coupon';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';

export function prepareCampaignPromotionBadgeForEvent(
  campaign?: Campaign,
  qrSalesChannelId?: string,
): string[] {
  const { isUserSpecialCampaign, deliveryInfo, pickupInfo, salesChannelIds } = campaign ?? {};
  const isStoreSpecific =
    pickupInfo?.storeSpecific === true || deliveryInfo?.storeSpecific === true;
  // The order here is the order of the result: a personal campaign with delivery alone gives 'Sana
  // Özel' and then the delivery label. Without a campaign nothing applies and the list is empty.
  const badges: [label: string, applies: boolean][] = [
    ['Sana Özel', isUserSpecialCampaign === true],
    [MerchantNameForEvents.Delivery, Boolean(deliveryInfo)],
    [MerchantNameForEvents.Pickup, Boolean(pickupInfo)],
    ['Restorana Özel', isStoreSpecific],
    ['QR', salesChannelIds?.some((id) => id === qrSalesChannelId) ?? false],
  ];
  return badges.filter(([, applies]) => applies).map(([label]) => label);
}

/** A label for each of the coupon's channels; one that is neither of the two has an empty one. */
export const prepareCouponPromotionBadgeForEvent = (
  coupon?: Coupon,
  deliverySalesChannelId?: string,
  pickupSalesChannelId?: string,
): string[] | undefined =>
  coupon?.salesChannelIds?.map((id) => {
    if (id === deliverySalesChannelId) return MerchantNameForEvents.Delivery;
    return id === pickupSalesChannelId ? MerchantNameForEvents.Pickup : '';
  });
