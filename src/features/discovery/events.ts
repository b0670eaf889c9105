import type { NavigationState } from '@react-navigation/native';

import { adjustEventForRestaurantSelected } from '#/analytics/adjust';
import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareRestaurantParamsWithRestaurantType } from '#/analytics/parameters/restaurant';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { Store, StoreBrand } from './data/store';
import { formatMerchantName } from './rules/restaurantTexts';

/** A restaurant was opened from a list. The selection type says from which one. */
export function restaurantSelectedEvent(
  merchant: Merchant,
  store: Store | undefined,
  isLoggedIn: boolean | undefined,
  index: number | undefined,
  selectionType: string | undefined,
  page: string | undefined,
  userId?: string,
): void {
  fullstoryEvent('restaurant_selected', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    ...prepareRestaurantParamsWithRestaurantType(store, index, selectionType, true),
  });
  logEvent('restaurant_selected', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
    ...prepareRestaurantParamsWithRestaurantType(store, index, selectionType),
    selection_type: selectionType,
  });
  adjustEventForRestaurantSelected(userId);
}

/** One event for each restaurant that a list shows. */
export function restaurantViewEvent(
  merchant: Merchant,
  stores: Store[] | undefined,
  isLoggedIn?: boolean,
  category?: string,
): void {
  stores?.forEach((store, index) =>
    logEvent('restaurant_view', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
      ...prepareRestaurantParamsWithRestaurantType(store, index, category),
    }),
  );
}

export const listViewChangedEvent = (
  merchant: Merchant,
  view: 'Card-Based View' | 'List View',
  page: string,
): void =>
  fullstoryEvent('list_view_changed', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    clicked_icon: view,
  });

export const filterIconClickEvent = (merchant: Merchant, page: string): void =>
  fullstoryEvent('filter_icon_click', prepareChannelInfoParamsForEvents(merchant, undefined, page));

export function restaurantHeartIconClickEvent(
  merchant: Merchant,
  navigationState: Pick<NavigationState, 'routes' | 'index'>,
  isFavorite: boolean,
  brandInfo?: Pick<StoreBrand, 'brandName'>,
): void {
  const page = formatMerchantName(merchant, navigationState);
  fullstoryEvent('restaurant_heart_icon_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    fav_heart_isFavorite: isFavorite,
  });
  tagEngagementEvent('favorite_restaurant', { channel: merchant, name: brandInfo?.brandName });
}

export function kitchenListingPageViewEvent(
  merchant: Merchant,
  restaurantCount: number | undefined,
  kitchenName: string | undefined,
): void {
  fullstoryEvent('kitchen_listing_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, 'Kitchen listing Page'),
    kitchen_name: kitchenName,
    restaurant_count: restaurantCount,
  });
  tagEngagementEvent('category_click', { category: kitchenName });
}
