/*
 * Builds the small labels shown on campaigns and coupons. Each helper gives a badge, or false or
 * undefined where it doesn't apply; the exported functions line these up and `present` drops the
 * gaps. The order in each array is the order of the result, so moving an entry moves its badge.
 */
import { translate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Campaign } from '../data/campaign';
import type { Coupon } from '../data/coupon';
import { lastDaysOfCampaign, lastDaysOfCoupon } from './daysLeft';

export interface OfferBadge {
  label: string;
  variant: 'primary' | 'secondary' | 'success';
}

type Maybe = OfferBadge | false | undefined;
/**
 * Compares with both empty values explicitly so that the type narrows to `OfferBadge`; a plain
 * `filter(Boolean)` would drop the same entries but keep the wider type.
 */
const present = (badges: Maybe[]) =>
  badges.filter((badge) => badge !== undefined && badge !== false);

/**
 * `Boolean` turns a missing or empty id into false, which `Maybe` allows; the bare `&&` could give
 * an empty text.
 */
const qr = (campaign: Campaign, qrSalesChannelId?: string): Maybe =>
  Boolean(qrSalesChannelId && campaign.salesChannelIds?.includes(qrSalesChannelId)) && {
    label: translate('campaign.qr'),
    variant: 'secondary',
  };

/**
 * Only Pickup gets the secondary look; any other merchant, Split included, gets the primary one.
 */
const lastDays = (label: string | undefined, merchant: Merchant): Maybe =>
  label !== undefined && {
    label,
    variant: merchant === MerchantEnum.Pickup ? 'secondary' : 'primary',
  };

const delivery = (): OfferBadge => ({
  label: translate('header.name.delivery'),
  variant: 'primary',
});
const pickup = (): OfferBadge => ({ label: translate('header.name.pickup'), variant: 'secondary' });

/** Whether a campaign counts only in some restaurants of a channel, or of any while none is chosen. */
export function isStoreSpecific(
  { deliveryInfo, pickupInfo }: Campaign,
  merchant: Merchant,
): boolean {
  // Split stands for no chosen channel and so counts as both: a campaign limited to some stores
  // for pickup only is specific under Split and Pickup, but not under Delivery.
  const isForDelivery = merchant === MerchantEnum.Delivery || merchant === MerchantEnum.Split;
  const isForPickup = merchant === MerchantEnum.Pickup || merchant === MerchantEnum.Split;
  return Boolean(
    (isForDelivery && deliveryInfo?.storeSpecific) || (isForPickup && pickupInfo?.storeSpecific),
  );
}

/** What a list says of a campaign. Without the QR channel's id it doesn't name that channel. */
export function badgesInList(
  campaign: Campaign,
  merchant: Merchant,
  qrSalesChannelId?: string,
): OfferBadge[] {
  // In a list the channel badges appear only under Split, whereas a campaign's own page shows them
  // under any merchant.
  const isSplit = merchant === MerchantEnum.Split;
  return present([
    campaign.isUserSpecialCampaign && {
      label: translate('campaign.userSpeacialBadge'),
      variant: 'success',
    },
    qr(campaign, qrSalesChannelId),
    lastDays(lastDaysOfCampaign(campaign.campaignSchedule?.[0]?.endDate), merchant),
    isSplit && campaign.deliveryInfo && delivery(),
    isSplit && campaign.pickupInfo && pickup(),
    isStoreSpecific(campaign, merchant) && {
      label: translate('restaurantDetail.specialCampaignsText'),
      variant: 'success',
    },
  ]);
}

/** What a campaign's own page says. */
export const badgesOnPage = (
  campaign: Campaign,
  merchant: Merchant,
  qrSalesChannelId?: string,
): OfferBadge[] =>
  present([
    qr(campaign, qrSalesChannelId),
    campaign.isUserSpecialCampaign && {
      label: translate('campaign.badge.specialForYou'),
      variant: 'success',
    },
    lastDays(lastDaysOfCampaign(campaign.campaignSchedule?.[0]?.endDate), merchant),
    campaign.deliveryInfo && delivery(),
    campaign.pickupInfo && pickup(),
    isStoreSpecific(campaign, merchant) && {
      label: translate('campaign.badge.specialForRestaurant'),
      variant: 'success',
    },
  ]);

interface ChannelIds {
  deliverySalesChannelId: string;
  pickupSalesChannelId: string;
}

/** Where a coupon counts; said only while no channel is chosen. */
export function channelBadgesOfCoupon(
  { salesChannelIds = [] }: Coupon,
  merchant: Merchant,
  ids: ChannelIds,
): OfferBadge[] {
  if (merchant !== MerchantEnum.Split) return [];
  // Badges follow the order of the coupon's channel ids. An id that is neither delivery nor pickup
  // gives false and drops out, so a coupon for other channels alone has no badge here.
  return present(
    salesChannelIds.map((id) => {
      if (id === ids.deliverySalesChannelId) return delivery();
      return id === ids.pickupSalesChannelId && pickup();
    }),
  );
}

/**
 * The days left come first, then the channels, which are missing unless the merchant is Split.
 */
export const badgesOfCoupon = (coupon: Coupon, merchant: Merchant, ids: ChannelIds): OfferBadge[] =>
  present([
    lastDays(lastDaysOfCoupon(coupon.expireDate), merchant),
    ...channelBadgesOfCoupon(coupon, merchant, ids),
  ]);
