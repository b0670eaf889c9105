import { APP_SCHEME } from '#/platform/appScheme';
import { findFocusedRoute } from '@react-navigation/native';

import type { Position } from '#/platform/position.types';
import { attempt } from '#/platform/attempt';
import { env } from '#/services/env';

import { decoded, pathOf, stateOfPath } from './linking';
import { linkTable } from './linkTable';

/** What decides whether a link may open its page. */
export interface LinkConditions {
  isLoggedIn: boolean;
  /** Absent while it is not known yet. */
  isLocationPermissionGranted?: boolean;
  location?: Position;
}

/** A link belongs to a list when the path of the page that it opens contains one of the list's values. */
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

const isOn = (list: LinkList) => (link: string) => {
  const page = pageOf(link);
  return Object.values(list).some((value) => page.includes(value));
};

export const isBlacklistedForNonLogin = isOn(NonLoginBlacklistEnum);
export const isBlacklistedForLogin = isOn(LoginBlacklistEnum);
export const isBlacklistedForAddress = isOn(AddressBlacklistEnum);

/** Whether the link of a message that arrives while the app is in use is followed at all. */
export const checkAllowedLink = isOn(AllowedLinkEnum);

/**
 * The path of the page that a link opens, as the link table has it, with the flags that the link sets. The
 * link's own text may be spelt in many ways, and hold any word that somebody searches for.
 */
function pageOf(link: string): string {
  const state = attempt(() => stateOfPath(pathOf(link)));
  const page = state && findFocusedRoute(state);
  const flags: Partial<Record<string, unknown>> = { ...page?.params };
  return (patterns[page?.name ?? ''] ?? '').replace(/:(\w+)\??/g, (_, name) =>
    flags[name] === 'true' ? 'true' : '',
  );
}

interface Screens {
  [name: string]: string | { path?: string; screens?: Screens } | undefined;
}

const patternsOf = (screens: Screens, parent = ''): [string, string][] =>
  Object.entries(screens).flatMap(([name, entry]) => {
    const { path = '', screens: inner = {} } = typeof entry === 'object' ? entry : { path: entry };
    const pattern = parent ? `${parent}/${path}` : path;
    return [[name, pattern], ...patternsOf(inner, pattern)];
  });

const patterns: Partial<Record<string, string>> = Object.fromEntries(patternsOf(linkTable.screens));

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
    (needsLocation && !isLocationPermissionGranted && decoded(link).includes('Pickup'));
  return isClosed ? `${env.APP_PREFIX_URL || APP_SCHEME}*` : link;
}
