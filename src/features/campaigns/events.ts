/*
 * Reports what users do with campaigns and coupons, from seeing a list to applying or removing an
 * offer at the checkout. Callers hand over the merchant, often a page name, and the offer; small
 * builders turn these into flat parameters, which go on to `logEvent`, `tagEngagementEvent` or the
 * two Fullstory functions. No state is kept between calls, so a caller has to fire each event at
 * the right moment itself. Event and parameter names leave the app exactly as spelled here, so
 * renaming one starts a new series in the reports.
 */
import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import {
  prepareCampaignPromotionBadgeForEvent,
  prepareCouponPromotionBadgeForEvent,
} from '#/analytics/parameters/promotion';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';
import { MerchantNameForEvents } from '#/services/enums/eventEnums';
import { calculateDaysBetween } from '#/services/format/date';

import type { Campaign } from './data/campaign';
import type { Coupon } from './data/coupon';
import { SHOWN_DAYS } from './rules/daysLeft';

/**
 * Either id may be missing, for instance while the channels aren't known; the ids go on to the
 * badge builder as they are.
 */
export interface ChannelIds {
  deliverySalesChannelId?: string;
  pickupSalesChannelId?: string;
}

/** How offers are told apart by their channels: each has a name, or an empty one. */
export const channelNames = (
  offer: Pick<Campaign, 'salesChannelIds'> | undefined,
  { deliverySalesChannelId, pickupSalesChannelId }: ChannelIds,
) => prepareCouponPromotionBadgeForEvent(offer, deliverySalesChannelId, pickupSalesChannelId);

/**
 * Checks for undefined and not for falsy values: an id of 0 becomes "0", while a missing one stays
 * missing instead of turning into the text "undefined".
 */
export const textOf = (value?: string | number) =>
  value === undefined ? undefined : String(value);

// Lists

const listedCampaign = (campaign?: Campaign) => ({
  promotion_id: campaign?.id,
  promotion_name: campaign?.campaignInfo?.headerName,
  creative_name: campaign?.campaignInfo?.imageUri,
  creative_slot: '',
  location_id: '',
});

/**
 * What viewing and selecting share. `campaing_marked` is empty at this level; the marks of a
 * viewed campaign stand on its entry in `items`.
 */
const campaignListParameters = (merchant: Merchant, isLoggedIn?: boolean) => ({
  ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'campaigns page'),
  campaing_index: 1,
  campaing_marked: '',
});

/**
 * One view sends four messages: one to `logEvent` and three engagement tags. Without a campaign
 * they still go out, with its fields undefined and its marks empty.
 */
export const viewPromotionEvent = quietly(
  (campaign: Campaign | undefined, merchant: Merchant, isLoggedIn?: boolean) => {
    // Takes the end of the first schedule, as the badges of the list do, so that the report and
    // the screen speak of the same day.
    const endDate = campaign?.campaignSchedule?.[0]?.endDate;
    logEvent('view_promotion', {
      ...campaignListParameters(merchant, isLoggedIn),
      items: [{ ...listedCampaign(campaign), campaing_marked: viewMarks(campaign, endDate) }],
    });
    tagEngagementEvent('campaign_page_view');
    tagEngagementEvent('campaigns_page_listed', { source_page: merchant });
    tagEngagementEvent('campaigns_visited', {
      name: campaign?.campaignInfo?.headerName,
      brand_id: campaign?.brandProducts?.[0]?.brandId,
      end_date: endDate,
    });
  },
);

/**
 * Joins the marks that apply in a fixed order. A campaign for the user alone, without channel
 * infos and with 3 days left, gives "Sana Özel | Son 3 Gün".
 */
function viewMarks(campaign?: Campaign, endDate?: string): string {
  // Infinity keeps a campaign without an end date from ever counting as nearly over. With 10 days
  // left the mark appears, with 11 it doesn't, and 0 is written out as "Son 0 Gün".
  const days = endDate === undefined ? Infinity : calculateDaysBetween(endDate);
  const marks = [
    campaign?.deliveryInfo && MerchantNameForEvents.Delivery,
    campaign?.pickupInfo && MerchantNameForEvents.Pickup,
    campaign?.isUserSpecialCampaign && 'Sana Özel',
    days < SHOWN_DAYS && `Son ${days} Gün`,
  ];
  // Marks that don't apply are undefined or false here. Left in, they would add empty places or
  // the word "false" to the text.
  return marks.filter(Boolean).join(' | ');
}

/**
 * Sends the same list parameters and item as a view, but without marks on the item and without
 * engagement tags.
 */
export const selectPromotionEvent = (
  campaign: Campaign | undefined,
  merchant: Merchant,
  isLoggedIn?: boolean,
): void =>
  logEvent('select_promotion', {
    ...campaignListParameters(merchant, isLoggedIn),
    items: [listedCampaign(campaign)],
  });

/**
 * Tells only whether a campaign was handed over, not which one; leaving the argument out reports a
 * user without campaigns.
 */
export const campaignPageViewEvent = (merchant: Merchant, campaign?: Campaign): void =>
  fullstoryEvent('campaigns_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant),
    user_has_campaign: campaign !== undefined,
  });

/**
 * A tap on a campaign's picture in the list. Only the QR channel's id is needed for the marks
 * here, whereas the campaign's own page names its channels by the delivery and pickup ids.
 */
export const promotionClickForCampaign = quietly(
  (
    campaign: Campaign,
    isBySearch: boolean,
    index: number | undefined,
    merchant: Merchant,
    qrSalesChannelId?: string,
    searchKey?: string,
  ) => {
    fullstoryPageEvent('promotion_click', merchant, 'Campaigns Page', {
      promotion_type: 'Kampanya',
      promotion_name: campaign.campaignInfo?.headerName,
      promotion_id: campaign.id,
      promotion_marked: prepareCampaignPromotionBadgeForEvent(campaign, qrSalesChannelId),
      ...personParameters(campaign),
      clicked_button: 'Görsel',
      clicked_by_search: isBySearch,
      search_key: searchKey,
      promotion_index: index,
    });
  },
);

/**
 * `||` also replaces 0 and empty texts, so a price of 0 is sent as ''. The last field stays
 * undefined without `deliveryInfo`, and a store limit in `pickupInfo` doesn't show in it.
 */
const personParameters = ({ campaignInfo, deliveryInfo }: Campaign) => ({
  campaign_person: campaignInfo?.personCount || 0,
  campaign_price_per_person: campaignInfo?.pricePerPerson || '',
  campaign_special_to_restaurant: deliveryInfo?.storeSpecific,
});

export const insiderCampaignSearch = (words: string): void =>
  tagEngagementEvent('serach_campaign', { words });

export const gEarnAsYouEatClickEvent = (
  orderCount: number | undefined,
  stepCount: number | undefined,
  merchant: Merchant,
  page: string,
): void =>
  fullstoryPageEvent('g_earnasyoueat_click', merchant, page, {
    earnasyoueat_order_count: orderCount,
    earnasyoueat_step_count: stepCount,
    clicked_button: 'İncele',
  });

// A campaign's or a coupon's own page

export const campaignDetailPageViewEvent = quietly(
  (
    merchant: Merchant,
    page: string,
    channelIds: ChannelIds,
    campaign: Campaign = {},
    restaurantCount = 0,
  ) => {
    // Callers may leave out the campaign while it is loading; the defaults then give empty fields
    // rather than an error on reading them.
    const { campaignInfo, brandProducts = [], deliveryInfo } = campaign;
    // `brand_ids` has three shapes: an empty array without products, an array with one id for a
    // single product, and the text 'multiple' from two products on. Person count and price go
    // through `Number`, so "4" is sent as 4, and a text that is no number falls back to 0 or ''.
    fullstoryPageEvent('campaign_detail_page_view', merchant, page, {
      promotion_name: campaignInfo?.headerName,
      promotion_id: textOf(campaign.id),
      promotion_marked: channelNames(campaign, channelIds),
      brand_ids:
        brandProducts.length > 1 ? 'multiple' : brandProducts.map(({ brandId }) => brandId),
      campaign_person: Number(campaignInfo?.personCount) || 0,
      campaign_price_per_person: Number(campaignInfo?.pricePerPerson) || '',
      campaign_special_to_restaurant: Boolean(deliveryInfo?.storeSpecific),
      map_viewed: restaurantCount === 0,
    });
  },
);

/**
 * Sends the same name under two tags, with a different parameter in each: `name` and
 * `campaign_name`.
 */
export function insiderCampaignDetailView(name?: string): void {
  tagEngagementEvent('campaign_detail_page_view', { name });
  tagEngagementEvent('campaign_visit', { campaign_name: name });
}

/**
 * The id is turned into text just as in the view of the same page, so that views and map taps can
 * be matched by it.
 */
export const campaignDetailMapPressEvent = (
  merchant: Merchant,
  page: string,
  campaign?: Campaign,
): void =>
  fullstoryPageEvent('campaign_detail_map_click', merchant, page, {
    promotion_name: campaign?.campaignInfo?.headerName,
    promotion_id: textOf(campaign?.id),
  });

/** The main button of a page that was opened for browsing. */
export const promotionButtonClickEvent = quietly(
  (
    merchant: Merchant,
    page: string,
    button: string,
    channelIds: ChannelIds,
    { campaign, coupon }: { campaign?: Campaign; coupon?: Coupon },
  ) => {
    // If both are given, the campaign wins, here and in the name below. Person parameters are
    // added only for a campaign, as a coupon has none of those fields.
    const promotion = campaign ?? coupon;
    // With neither, the tap is still counted, but without merchant, page or button.
    if (!promotion) return fullstoryEvent('promotion_button_click');
    fullstoryPageEvent('promotion_button_click', merchant, page, {
      promotion_name: campaign ? campaign.campaignInfo?.headerName : coupon?.title,
      promotion_id: textOf(promotion.id),
      promotion_marked: channelNames(promotion, channelIds),
      ...(campaign && personParameters(campaign)),
      clicked_button: button,
    });
  },
);

/**
 * Pairs with `campaignRemoveEvent`, which sends the same parameters; change both together to keep
 * them comparable.
 */
export const campaignApplyEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  page: string,
  name: string | undefined,
): void =>
  logEvent('campaing_apply', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    name,
  });

// Choosing for an order

const CHECKOUT_CAMPAIGNS_PAGES: Partial<Record<Merchant, string>> = {
  Delivery: 'Dorvel Checkout Campaigns Page',
  Pickup: 'Pikaro Checkout Campaigns Page',
};

/**
 * Merchants other than Delivery and Pickup have no page name in the table and send an empty one.
 * `hasCampaign` and the count are passed on as given, without a check that they agree.
 */
export const checkoutCampaignsPageViewEvent = (
  hasCampaign: boolean,
  campaignCount: number,
  merchant: Merchant,
): void =>
  fullstoryEvent('checkout_campaigns_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant),
    page: CHECKOUT_CAMPAIGNS_PAGES[merchant] ?? '',
    user_has_campaign: hasCampaign,
    eligible_campaign_count: campaignCount,
  });

/**
 * `type` is sent as it stands by most checkout events; only the apply button puts it into Turkish.
 */
interface Promotion {
  type: 'Campaign' | 'Coupon';
  name?: string;
  id?: string | number;
}

/**
 * `eligible_campaign` is fixed to true and not worked out, so a caller that also lists unusable
 * promotions would report those as eligible.
 */
export const checkoutPromotionItemClickEvent = (
  { type, name, id }: Promotion,
  merchant: Merchant,
  page: string,
): void =>
  fullstoryPageEvent('checkout_promotion_item_click', merchant, page, {
    clicked_promotion: type,
    promotion_name: name,
    promotion_id: textOf(id),
    eligible_campaign: true,
  });

/**
 * Carries no eligibility, and names its page itself, as this view belongs to one page.
 */
export const checkoutPromotionDetailViewEvent = (
  { type, name, id }: Promotion,
  merchant: Merchant,
): void =>
  fullstoryPageEvent('checkout_promotion_detail_view', merchant, 'Checkout Promotion Detail Page', {
    clicked_promotion: type,
    promotion_name: name,
    promotion_id: textOf(id),
  });

/**
 * Sends 'Kampanya' or 'Kupon' under `promotion_type`, while `removePromotionEvent` sends
 * 'Campaign' or 'Coupon' under the same name. A report across both has to map the values.
 */
export const applyPromotionButtonClickEvent = (
  { type, name, id }: Promotion,
  merchant: Merchant,
  page: string,
): void =>
  fullstoryPageEvent('apply_promotion_button_click', merchant, page, {
    promotion_name: name,
    promotion_id: textOf(id),
    promotion_type: type === 'Campaign' ? 'Kampanya' : 'Kupon',
    eligible_campaign: true,
  });

/**
 * Says only which kind of promotion was removed, as no id or name is taken.
 */
export const removePromotionEvent = (
  promotionType: Promotion['type'],
  merchant: Merchant,
  page: string,
): void =>
  fullstoryPageEvent('remove_promotion', merchant, page, {
    promotion_type: promotionType,
  });

/**
 * Unlike `removePromotionEvent`, this goes to `logEvent` and names the campaign.
 */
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
