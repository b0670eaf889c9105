import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

export const goWalletEventForFirebase = (
  merchant: Merchant,
  location: string,
  isLoggedIn?: boolean,
): void =>
  logEvent('go_wallet', { ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn), location });

// The help centre

export const helpCenterPageViewEvent = (merchant: Merchant, isLoggedIn?: boolean): void =>
  fullstoryEvent(
    'help_center_page_view',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Help Center Page'),
  );

/** Every page with a way to live support reports it under its own name. */
export const liveSupportClickEvent = (merchant: Merchant, page: string, isLoggedIn?: boolean) =>
  fullstoryEvent(
    'live_support_click',
    prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
  );

/** The service knows this press by the name of another one. */
export const insiderHelpCenter = (type: string): void =>
  tagEngagementEvent('referral_invite_friend_button_click', { type });

export const favoriteRestaurantsPageViewEvent = (
  merchant: Merchant,
  favourites: unknown[] | undefined,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('favorite_restaurants_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, 'Favorite Restaurants Page'),
    user_has_favorite_restaurant: Boolean(favourites?.length),
    restaurant_count: favourites?.length,
  });

export const liveSupportPageViewEvent = (merchant: Merchant): void =>
  fullstoryEvent(
    'live_support_page_view',
    prepareChannelInfoParamsForEvents(merchant, undefined, 'Live Support Page'),
  );
