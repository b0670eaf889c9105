import type { LinkConditions } from '#/analytics/followedLink';
import { env } from '#/services/env';

export const APP_SCHEME = 'morvanta://';

/** A link belongs to a list when it contains one of the list's values anywhere, in the same letter case. */
type LinkList = Record<string, string>;

export const NonLoginBlacklistEnum = {
  PROFILE: 'profile',
  BASKET: 'basket',
  ORDER_DETAIL: 'order-detail',
  FAVORITE: 'favorite-restaurants',
  MY_ADDRESSES: 'myaddresses',
  USER_INFORMATION: 'user-information',
  MY_SAVED_CARDS: 'my-saved-cards',
  SETTINGS: 'settings',
  GENERATE_CODE: 'generate-code',
  CHECKOUT: 'checkout',
  WALLET_QR_CODE: 'wallet-with-qr',
  COURIER_TRACKING: 'courier-tracking',
  ORDER_REVIEW: 'order-review',
  WALLET_QR_ORDER_COMPLETE: 'wallet-qr-order-complete',
  COUPON_ADD: 'campaigns-cupons/true/true',
} as const satisfies LinkList;

export const LoginBlacklistEnum = { LOGIN: 'login' } as const satisfies LinkList;

export const AddressBlacklistEnum = {
  RESTAURANTS: 'restaurants',
  SEARCH_RESTAURANTS: 'search-restaurants',
  RESTAURANT_DETAIL: 'restaurant-detail',
  RESTAURANT_PRODUCTS: 'product-detail',
  FILTER_RESTAURANTS: 'filter-restaurants',
  CHECKOUT: 'checkout',
  HOME: 'home',
  CAMPAIGNS_COUPONS: 'campaigns-cupons',
  WALLET_QR_CODE: 'wallet-with-qr',
  USER_INFORMATION: 'user-information',
  BASKET: 'basket',
  MY_SAVED_CARDS: 'my-saved-cards',
  KITCHEN_LIST_RESTAURANT: 'kitchenlist-restaurants',
} as const satisfies LinkList;

export const AllowedLinkEnum = {
  WALLET_QR_ORDER_COMPLETE: 'wallet-qr-order-complete',
} as const satisfies LinkList;

const isOn = (list: LinkList) => (link: string) =>
  Object.values(list).some((value) => link.includes(value));

export const isBlacklistedForNonLogin = isOn(NonLoginBlacklistEnum);
export const isBlacklistedForLogin = isOn(LoginBlacklistEnum);
export const isBlacklistedForAddress = isOn(AddressBlacklistEnum);

/** Whether the link of a message that arrives while the app is in use is followed at all. */
export const checkAllowedLink = isOn(AllowedLinkEnum);

/** The link itself, or one to the start route where the link is closed to this user. */
export const getInitialURL = async (
  link: string,
  location: LinkConditions['location'],
  isLoggedIn: boolean,
  isLocationPermissionGranted?: boolean,
): Promise<string> =>
  handleBlackListUrlForUserSituations(link, { location, isLoggedIn, isLocationPermissionGranted });

export function handleBlackListUrlForUserSituations(
  link: string,
  { location, isLoggedIn, isLocationPermissionGranted }: LinkConditions,
): string {
  const needsLocation = isBlacklistedForAddress(link);
  const isClosed =
    (!isLoggedIn && isBlacklistedForNonLogin(link)) ||
    (isLoggedIn && isBlacklistedForLogin(link)) ||
    (needsLocation && !location) ||
    (needsLocation && !isLocationPermissionGranted && link.includes('Pickup'));
  return isClosed ? `${env.APP_PREFIX_URL || APP_SCHEME}*` : link;
}
