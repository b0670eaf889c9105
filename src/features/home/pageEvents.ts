import { fullstoryEvent, fullstoryPageEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { quietly } from '#/platform/attempt';
import { logEvent } from '#/platform/eventAnalytics';
import type { EventParameters } from '#/platform/eventParameters';
import type { Position } from '#/platform/position.types';
import type { Merchant } from '#/services/channel/merchant';

import type { WidgetPage } from './data/widgetPage';

const PAGE = 'Home Page';

export interface Place {
  city?: string;
  district?: string;
  neighbourhood?: string;
}

export const whereabouts = (position?: Position, place?: Place) => ({
  user_city: place?.city,
  user_district: place?.district,
  user_neighbourhood: place?.neighbourhood,
  user_lat_long: position,
});

export const homePageViewEvent = quietly(
  (
    merchant: Merchant,
    isLoggedIn: boolean | undefined,
    restaurantCount: number | undefined,
    isPermitted: boolean | undefined,
    position: Position | undefined,
    place: Place | undefined,
    page: WidgetPage | undefined,
  ) =>
    fullstoryEvent('home_page_view', {
      ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PAGE),
      ...whereabouts(position, place),
      user_location_permission: isPermitted,
      restaurant_view: Boolean(restaurantCount),
      empty_screen_view: false,
      restaurant_view_status: Boolean(page?.widgets?.length),
    }),
);

export const searchBarClickEvent = (merchant: Merchant): void =>
  fullstoryPageEvent('search_bar_click', merchant, PAGE);

export const emptListingViewEvent = (
  merchant: Merchant,
  position: Position | undefined,
  isLoggedIn: boolean | undefined,
  isPermitted: boolean | undefined,
  place: Place,
): void =>
  toBoth('empty_listing_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, PAGE),
    ...whereabouts(position, place),
    user_location_permission: isPermitted,
  });

export const newAddressSelectButtonClickEvent = (): void =>
  toBoth('new_address_select_button_click');

function toBoth(name: string, parameters: EventParameters = {}) {
  fullstoryEvent(name, parameters);
  logEvent(name, parameters);
}
