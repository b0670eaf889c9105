import { APP_SCHEME } from '#/platform/appScheme';
import { findFocusedRoute } from '@react-navigation/native';

import type { Position } from '#/platform/position.types';
import { attempt } from '#/platform/attempt';
import { env } from '#/services/env';

import { decoded, pathOf, stateOfPath } from './linking';
import { AllowedLinkEnum, type LinkedPage, linkRules } from './linkTable';

/** What decides whether a link may open its page. */
export interface LinkConditions {
  isLoggedIn: boolean;
  /** Absent while it is not known yet. */
  isLocationPermissionGranted?: boolean;
  location?: Position;
}

const nothing = { rule: undefined, parameters: {} };

/** The page that a link opens. Its text may be spelt in many ways, and hold any word that somebody searches for. */
function pageOf(link: string) {
  const state = attempt(() => stateOfPath(pathOf(link)));
  const page = state && findFocusedRoute(state);
  if (!page || !isLinked(page.name)) return nothing;
  return { rule: linkRules[page.name], parameters: { ...page.params } };
}

const isLinked = (name: string): name is LinkedPage => name in linkRules;

function audienceOf(link: string) {
  const { rule, parameters } = pageOf(link);
  return typeof rule?.audience === 'function' ? rule.audience(parameters) : rule?.audience;
}

export const isBlacklistedForNonLogin = (link: string): boolean => audienceOf(link) === 'users';
export const isBlacklistedForLogin = (link: string): boolean => audienceOf(link) === 'guests';
export const isBlacklistedForAddress = (link: string): boolean =>
  pageOf(link).rule?.needsPlace === true;

/** Whether a link is about take-away, which has a place of its own. */
export const isAboutPickup = (link: string): boolean => decoded(link).includes('Pickup');

/** Whether the link of a message that arrives while the app is in use is followed at all. */
export function checkAllowedLink(link: string): boolean {
  const path = attempt(() => pathOf(link));
  return Object.values(AllowedLinkEnum).some((page) => path?.match(/[^/?]+/)?.[0] === page);
}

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
    (needsLocation && !isLocationPermissionGranted && isAboutPickup(link));
  return isClosed ? `${env.APP_PREFIX_URL || APP_SCHEME}*` : link;
}
