import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { logEvent } from '#/platform/eventAnalytics';
import { prepareCampaignPromotionBadgeForEvent } from '#/analytics/parameters/promotion';
import { tagEngagementEvent } from '#/platform/engagement';
import { type Merchant } from '#/services/channel/merchant';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';
import { calculateDaysBetween } from '#/services/format/date';

import type { Campaign } from './data/campaign';

// Taking an offer away again

export const removePromotionEvent = (
  promotionType: 'Campaign' | 'Coupon',
  merchant: Merchant,
  page: string,
): void =>
  fullstoryEvent('remove_promotion', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    promotion_type: promotionType,
  });

export const campaignRemoveEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  page: string,
  name: string | undefined,
): void =>
  logEvent('campaing_remove', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    name,
  });

// Looking at campaigns and opening them

/** A list of campaigns has come; its first one stands for them. */
export function viewPromotionEvent(
  campaign: Campaign | undefined,
  merchant: Merchant,
  isLoggedIn?: boolean,
  restaurantId?: string,
  restaurantName?: string,
): void {
  const { headerName, imageUri } = campaign?.campaignInfo ?? {};
  logEvent('view_promotion', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'campaigns page'),
    campaing_index: 1,
    restaurant_id: restaurantId,
    restaurant_name: restaurantName,
    campaing_marked: '',
    items: [
      {
        promotion_id: campaign?.id,
        promotion_name: headerName,
        creative_name: imageUri,
        creative_slot: '',
        location_id: '',
        campaing_marked: marksOf(campaign),
      },
    ],
  });
  tagEngagementEvent('campaign_page_view');
  tagEngagementEvent('campaigns_page_listed', { source_page: merchant });
  tagEngagementEvent('campaigns_visited', {
    name: headerName,
    brand_id: campaign?.brandProducts?.[0]?.brandId,
    end_date: campaign?.campaignSchedule?.[0]?.endDate,
  });
}

/** From so many days before its end a campaign is marked as ending. */
const LAST_DAYS = 10;

function marksOf(campaign?: Campaign): string {
  const endDate = campaign?.campaignSchedule?.[0]?.endDate;
  const daysLeft = endDate ? calculateDaysBetween(endDate) : Infinity;
  const marks = [
    campaign?.deliveryInfo && MerchantNameForEvents.Delivery,
    campaign?.pickupInfo && MerchantNameForEvents.Pickup,
    campaign?.isUserSpecialCampaign && 'Sana Özel',
    daysLeft <= LAST_DAYS && `Son ${daysLeft} Gün`,
  ];
  return marks.filter(Boolean).join(' | ');
}

export function promotionClickForCampaign(
  campaign: Campaign,
  isFoundBySearch: boolean,
  index: number | undefined,
  merchant: Merchant,
  qrSalesChannelId?: string,
  searchKey?: string,
): void {
  const info = campaign.campaignInfo;
  fullstoryEvent('promotion_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, 'Campaigns Page'),
    promotion_type: 'Kampanya',
    promotion_name: info?.headerName,
    promotion_id: campaign.id,
    promotion_marked: prepareCampaignPromotionBadgeForEvent(campaign, qrSalesChannelId),
    campaign_person: info?.personCount || 0,
    campaign_price_per_person: info?.pricePerPerson || '',
    campaign_special_to_restaurant: campaign.deliveryInfo?.storeSpecific,
    clicked_button: 'Görsel',
    clicked_by_search: isFoundBySearch,
    search_key: searchKey,
    promotion_index: index,
  });
}

/** The way from the ladder of rewards to the campaign behind it. */
export const gEarnAsYouEatClickEvent = (
  orderCount: number,
  stepCount: number,
  merchant: Merchant,
  page: string,
): void =>
  fullstoryEvent('g_earnasyoueat_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    earnasyoueat_order_count: orderCount,
    earnasyoueat_step_count: stepCount,
    clicked_button: 'İncele',
  });
