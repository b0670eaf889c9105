import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { prepareUserInfoParamsForEvents, userTeamName } from '#/analytics/parameters/user';
import type { ProfileTeam, UserProfile } from '#/features/auth/data/profile';
import { tagEngagementEvent } from '#/platform/engagement';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

export const goWalletEventForFirebase = (
  merchant: Merchant,
  location: string,
  isLoggedIn?: boolean,
): void =>
  logEvent('go_wallet', { ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn), location });

// The user's data

// The closing mark belongs to the name by which the service knows the page.
const INFORMATION_PAGE = 'Information Page”';

const userParameters = (merchant: Merchant, profile: UserProfile, teams?: ProfileTeam[]) => ({
  ...prepareChannelInfoParamsForEvents(merchant, undefined, INFORMATION_PAGE),
  ...prepareUserInfoParamsForEvents(profile, userTeamName(teams, profile.teamId)),
});

export const userInformationPageViewEvent = (
  merchant: Merchant,
  profile: UserProfile,
  teams?: ProfileTeam[],
): void => fullstoryEvent('user_information_page_view', userParameters(merchant, profile, teams));

/** Names the fields that were sent with another value than the form had at first. */
export function userInformationUpdatedViewEvent(
  merchant: Merchant,
  profile: UserProfile,
  sent: object,
  initial: object,
  teams?: ProfileTeam[],
): void {
  const before = new Map(Object.entries(initial));
  fullstoryEvent('user_information_updated', {
    ...userParameters(merchant, profile, teams),
    updated_information: Object.entries(sent)
      .filter(([name, value]) => ![undefined, null, before.get(name)].includes(value))
      .map(([name]) => name),
  });
}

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
