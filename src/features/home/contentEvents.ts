import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareCampaignPromotionBadgeForEvent } from '#/analytics/parameters/promotion';
import type { Campaign } from '#/features/campaigns/data/campaign';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

export function userProfileIconClickEvent(page: string, merchant: Merchant): void {
  fullstoryPageEvent('user_profile_icon_click', merchant, page);
  tagEngagementEvent('account_clicked');
}

export const viewInformationEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  page: string,
  text: string | undefined,
): void =>
  fullstoryEvent('view_information', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    information_content: text,
  });

// Kitchens

export const kitchenItemClickEvent = (
  page: string,
  merchant: Merchant,
  name: string | undefined,
  index: number,
  count: number | undefined,
): void =>
  fullstoryEvent('kitchen_item_click', {
    kitchen_name: name,
    kitchen_index: index,
    kitchen_count: count,
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
  });

export const kitchedSelectedEventForFirebase = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  name: string | undefined,
  index: number,
): void =>
  logEvent('kitchen_selected', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    kitchen_name: name,
    kitchen_index: index,
  });

// Restaurants

/** The link to the whole list beside some of its restaurants. */
export const restaurantCategoryAllClickEvent = (
  merchant: Merchant,
  page: string,
  category: string | undefined,
): void =>
  fullstoryEvent('restaurant_category_all_click', {
    category_name: category,
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
  });

export const exploreRestaurantsFromMapViewEvent = (page: string): void =>
  fullstoryEvent('explore_restaurants_from_map_view', { page });

export const exploreRestaurantFromMapClickEvent = (page: string, button: string): void =>
  fullstoryEvent('explore_restaurants_from_map_click', { page, clicked_button: button });

// Campaigns

export const featuredPromotionClickEvent = quietly(
  (
    campaign: Campaign | undefined,
    page: string,
    merchant: Merchant,
    isLoggedIn: boolean | undefined,
    index: number,
    qrSalesChannelId?: string,
  ) => {
    const info = campaign?.campaignInfo;
    fullstoryEvent('featured_promotion_click', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
      promotion_type: 'Kampanya',
      brand_id: campaign?.brandProducts?.[0]?.brandId,
      promotion_marked: prepareCampaignPromotionBadgeForEvent(campaign, qrSalesChannelId),
      promotion_name: info?.headerName,
      promotion_id: campaign?.id,
      campaign_person: info?.personCount ?? 0,
      campaign_price_per_person: info?.pricePerPerson ?? 0,
      campaign_special_to_restaurant: info?.segmentType !== 'All',
      promotion_special_to_person: campaign?.isUserSpecialCampaign,
      promotion_index: index,
    });
  },
);

export function promotionsAllClickEvent(
  page: string,
  merchant: Merchant,
  isLoggedIn?: boolean,
): void {
  fullstoryEvent(
    'promotions_all_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
  );
  tagEngagementEvent('campaign_type_page_all');
}

export const searchEventForFirebase = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  searchText: string,
): void =>
  logEvent('search', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    searched_term: searchText,
    location: 'Anasayfa',
  });
