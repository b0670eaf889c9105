import type { NavigationState } from '@react-navigation/native';

import { adjustEventForRestaurantSelected } from '#/analytics/adjust';
import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareRestaurantParamsWithRestaurantType } from '#/analytics/parameters/restaurant';
import { getCurrentDate } from '#/analytics/parameters/tools';
import type { StorePaymentMethod } from '#/features/checkout/data/paymentMethod';
import { quietly } from '#/platform/attempt';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

import type { RestaurantFilter } from './data/restaurantFilter';
import type { Store, StoreBrand } from './data/store';
import { arrangementForDelivery, arrangementForPickUp } from './rules/filterOptions';
import { formatMerchantName } from './rules/restaurantTexts';

/** A restaurant was opened from a list. The selection type says from which one. */
export const restaurantSelectedEvent = quietly(
  (
    merchant: Merchant,
    store: Store | undefined,
    isLoggedIn: boolean | undefined,
    index: number | undefined,
    selectionType: string | undefined,
    page: string | undefined,
    userId?: string,
  ) => {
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
  },
);

/** One event for each restaurant that a list shows. */
export const restaurantViewEvent = quietly(
  (merchant: Merchant, stores: Store[] | undefined, isLoggedIn?: boolean, category?: string) => {
    stores?.forEach((store, index) =>
      logEvent('restaurant_view', {
        ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn),
        ...prepareRestaurantParamsWithRestaurantType(store, index, category),
      }),
    );
  },
);

export const listViewChangedEvent = (
  merchant: Merchant,
  view: 'Card-Based View' | 'List View',
  page: string,
): void =>
  fullstoryPageEvent('list_view_changed', merchant, page, {
    clicked_icon: view,
  });

export const restaurantHeartIconClickEvent = quietly(
  (
    merchant: Merchant,
    navigationState: Pick<NavigationState, 'routes' | 'index'>,
    isFavorite: boolean,
    brandInfo?: Pick<StoreBrand, 'brandName'>,
  ) => {
    const page = formatMerchantName(merchant, navigationState);
    fullstoryPageEvent('restaurant_heart_icon_click', merchant, page, {
      fav_heart_isFavorite: isFavorite,
    });
    tagEngagementEvent('favorite_restaurant', { channel: merchant, name: brandInfo?.brandName });
  },
);

export function kitchenListingPageViewEvent(
  merchant: Merchant,
  restaurantCount: number | undefined,
  kitchenName: string | undefined,
): void {
  fullstoryPageEvent('kitchen_listing_page_view', merchant, 'Kitchen listing Page', {
    kitchen_name: kitchenName,
    restaurant_count: restaurantCount,
  });
  tagEngagementEvent('category_click', { category: kitchenName });
}

// Lists

export const categoryListingPageViewEvent = (
  page: string,
  merchant: Merchant,
  category: string | undefined,
  restaurantCount: number,
): void =>
  fullstoryPageEvent('category_listing_page_view', merchant, page, {
    category_name: category,
    restaurant_count: restaurantCount,
  });

export const insiderBrandSelected = (brandName: string | undefined, merchant: Merchant): void =>
  tagEngagementEvent('brand_selected', { brand_name: brandName, usage_type: merchant });

export const nearbyRestaurantsBottomSheetViewEvent = (restaurantCount: number): void =>
  fullstoryEvent('nearby_restaurants_bottom_sheet_view', { restaurant_count: restaurantCount });

export const allRestaurantsPageViewEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'all_restaurants_page_view',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Filter Restaurants Page'),
  );

// Search

export const insiderSearchRestaurant = (words: string): void =>
  tagEngagementEvent('search_mainpage', { words, date: getCurrentDate() });

export const searchPageViewEvent = (merchant: Merchant, history?: unknown[]): void =>
  fullstoryPageEvent('search_page_view', merchant, 'Home Page', {
    past_search: Boolean(history?.length),
  });

export const searchResultEvent = (
  merchant: Merchant,
  searchKey: string,
  resultCount: number | undefined,
  isLoggedIn: boolean | undefined,
  searchWay: string,
): void =>
  fullstoryEvent('search_result', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Search Page'),
    search_key: searchKey,
    result_count: resultCount,
    search_result_not_found: resultCount === 0,
    search_way: searchWay,
  });

export const deletePastSearchesEvent = (merchant: Merchant): void =>
  fullstoryPageEvent('delete_past_searches', merchant, 'Search Page');

// Filters

const filterEvent = (name: string) => (merchant: Merchant, page: string | undefined) =>
  fullstoryPageEvent(name, merchant, page);

export const filterIconClickEvent = filterEvent('filter_icon_click');
export const filterPageViewEvent = filterEvent('filter_page_view');
export const filterAgainButtonClickEvent = filterEvent('filter_again_button_click');
export const deleteFilterSelectionEvent = filterEvent('delete_filter_selection');

interface AppliedFilter {
  filter?: RestaurantFilter;
  isLoggedIn?: boolean;
  page: string;
  /** All that the operator offers: events name the chosen ones. */
  paymentMethods?: StorePaymentMethod[];
  restaurants?: Store[];
}

/** What a filter has left. */
export const filterAppliedEvent = quietly(
  (
    merchant: Merchant,
    { filter = {}, isLoggedIn, page, paymentMethods = [], restaurants = [] }: AppliedFilter,
  ) => {
    const arrangements = merchant === 'Pickup' ? arrangementForPickUp : arrangementForDelivery;
    const order = arrangements.find(({ value }) => value === filter.sortBy)?.option;
    const chosen = paymentMethods.filter(({ id }) => filter.paymentMethods?.includes(id));
    const paymentNames = chosen.map(({ name }) => name);
    const amount = filter.minBasketAmount ?? undefined;

    tagEngagementEvent('category_filtered', {
      channel: merchant,
      payment_type: filter.paymentMethods ?? undefined,
      minAmount: amount === undefined ? undefined : String(amount),
    });
    fullstoryEvent('filter_applied', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
      filter_sorting: order ?? 'Varsayılan Sıralama',
      filter_payment_type: paymentNames,
      filter_restaurant_min_amount: amount,
      filter_restaurant_stars: filter.minAveragePoint,
      filter_restaurant_type: filter.commerceAreaId,
      search_result_not_found: restaurants.length === 0,
      result_count: restaurants.length,
    });
    logEvent('filter_apply', {
      filtered_page: page,
      order,
      restaurant_type: filter.commerceAreaId?.join(','),
      payment_type: paymentNames.join(','),
      min_amount: amount,
      stars: filter.minAveragePoint ?? undefined,
    });
  },
);
