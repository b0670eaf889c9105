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

/** Most events of these pages say where they come from, and nothing else. */
const plainEvent = (name: string, page: string) => (merchant: Merchant, isLoggedIn?: boolean) =>
  fullstoryEvent(name, prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page));

// The account

const ACCOUNT_PAGE = 'Account Page';

export const profilePageEvent = plainEvent('profile_page_view', ACCOUNT_PAGE);

export function profileItemClickEvent(
  merchant: Merchant,
  item: string,
  isLoggedIn?: boolean,
): void {
  fullstoryEvent('profile_item_click', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, ACCOUNT_PAGE),
    clicked_profile_item: item,
  });
  logEvent('profile_page_clicks', { ...prepareChannelInfoParamsForEvents(merchant), name: item });
  tagEngagementEvent('user_information');
}

export function helpCenterClickEvent(merchant: Merchant, isLoggedIn?: boolean): void {
  plainEvent('help_center_click', ACCOUNT_PAGE)(merchant, isLoggedIn);
  tagEngagementEvent('help_center_click');
}

// The settings

const SETTINGS_PAGE = 'Settings Page';

export const settingsPageViewEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  profile?: UserProfile,
  isRewardCenterOpen?: boolean,
): void =>
  fullstoryEvent('settings_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, SETTINGS_PAGE),
    sms_permission: profile?.isSmsPermitted,
    user_email_verified: profile?.isEmailVerified,
    email_permission: profile?.isEmailPermitted,
    notification_permission: profile?.isPushNotificationPermitted,
    gamification_icon_permission: isRewardCenterOpen,
  });

export const permissionClickEvent = (
  merchant: Merchant,
  permission: string,
  isPermitted: boolean,
): void =>
  fullstoryEvent('permission_click', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, SETTINGS_PAGE),
    clicked_permission: permission,
    permission_verified: isPermitted,
  });

export const goUserInformationButtonViewEvent = plainEvent(
  'go_user_information_button_view',
  SETTINGS_PAGE,
);
export const goUserInformationButtonClickEvent = plainEvent(
  'go_user_information_button_click',
  SETTINGS_PAGE,
);
export const logoutButtonClickEvent = plainEvent('logout_button_click', SETTINGS_PAGE);
export const deleteAccountButtonClickEvent = plainEvent(
  'delete_account_button_click',
  SETTINGS_PAGE,
);
export const accountDeletedEvent = plainEvent('account_deleted', SETTINGS_PAGE);

// Saved cards

const CARDS_PAGE = 'Registered Cards Page';

export const registeredCardsPageViewEvent = (merchant: Merchant, cards: unknown[]): void =>
  fullstoryEvent('registered_cards_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, CARDS_PAGE),
    cardpage_has_card: cards.length > 0,
    card_count: cards.length,
  });

export const addNewCardButtonClickEvent = plainEvent(
  'add_new_card_button_click',
  'My Saved Cards Page',
);
export const deleteCardIconClick = plainEvent('delete_card_icon_click', CARDS_PAGE);
export const cardDeletedEvent = plainEvent('card_deleted', CARDS_PAGE);
export const insiderSavedCreditCardsPage = (): void => tagEngagementEvent('saved_credit_cards');

// Inviting friends

const REFERRAL_PAGE = 'Referral Page';

export function referralPageViewEvent(merchant: Merchant, earned?: number): void {
  fullstoryEvent('referral_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, REFERRAL_PAGE),
    earned_vp_amount: earned ?? 0,
  });
  tagEngagementEvent('referral_invite_friend_button_click');
}

export function referralCodeCoppiedEvent(merchant: Merchant): void {
  plainEvent('referral_code_coppied', REFERRAL_PAGE)(merchant);
  tagEngagementEvent('referral_code_sharing_button');
}

export function inviteFriendClickEvent(merchant: Merchant, isLoggedIn?: boolean): void {
  logEvent('invite_friend', prepareChannelInfoParamsForEvents(merchant, isLoggedIn, REFERRAL_PAGE));
  plainEvent('refferral_code_send_click', REFERRAL_PAGE)(merchant, isLoggedIn);
}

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

export const helpCenterPageViewEvent = plainEvent('help_center_page_view', 'Help Center Page');

/** Every page with a way to live support reports it under its own name. */
export const liveSupportClickEvent = (merchant: Merchant, page: string, isLoggedIn?: boolean) =>
  plainEvent('live_support_click', page)(merchant, isLoggedIn);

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

export const liveSupportPageViewEvent = plainEvent('live_support_page_view', 'Live Support Page');

// Paying by QR code

const QR_PAGE = 'QR Page';

export const qrPageViewEvent = (
  merchant: Merchant,
  isScanner: boolean,
  isLoggedIn?: boolean,
): void =>
  fullstoryEvent('qr_page_view', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, QR_PAGE),
    eventSpecialParams: { qr_type: isScanner ? 'QR ile Okut' : 'QR Üret' },
  });

export function qrGeneratedEvent(merchant: Merchant, code?: string): void {
  fullstoryEvent('qr_generated', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, QR_PAGE),
    eventSpecialParams: { qr_id: code },
  });
  logEvent('qr_generated', { ...prepareChannelInfoParamsForEvents(merchant), qr_id: code });
}

export const regenerateQrButtonClickEvent = plainEvent('regenerate_qr_button_click', QR_PAGE);
