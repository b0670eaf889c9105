import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { env } from '#/services/env';
import type { HeaderParams } from '#/ui/Header/headerParams';

import { APP_SCHEME } from './linkGuards';
import { linkTable } from './linkTable';
import type { RootStackParamList, TabParameters } from './routeParameters';

/**
 * How the navigation library reads links. It follows none by itself: each passes the app's guards first, or
 * is opened by a screen that knows it.
 */
export const linking = (): LinkingOptions<RootStackParamList> => options;

/** Where a path leads, as a state of the navigator. */
export function stateOfPath(path: string): PartialState<NavigationState> | undefined {
  const { state, target } = read(path);
  if (!target?.params) return state;

  const allowed = Object.entries(target.params).filter(([name]) => !isDress(name));
  // What the table itself names may be anything, a kitchen's title for one.
  const named = read(path.replace(/\?.*$/, '')).target?.params;
  Object.assign(target, { params: { ...Object.fromEntries(allowed), ...named } });
  return state;
}

function read(path: string) {
  const state = getStateFromPath(path, linkTable);
  return { state, target: state && findFocusedRoute(state) };
}

const options: LinkingOptions<RootStackParamList> = {
  prefixes: [APP_SCHEME, env.APP_PREFIX_URL, env.WEB_SITE_URL],
  // A browser's address bar would lead past the guards too.
  enabled: false,
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  config: linkTable,
  getStateFromPath: stateOfPath,
};

/** Screens dress their header and tab, and hand over functions; a text from outside would break them. */
const isDress = (name: string) => /^on[A-Z]/.test(name) || Object.hasOwn(DRESS, name);

const DRESS: Record<Exclude<keyof HeaderParams | keyof TabParameters, `on${string}`>, true> = {
  isDefaultHeader: true,
  themeColor: true,
  centered: true,
  isBack: true,
  backIconSource: true,
  backIconColor: true,
  backIconBadgeCount: true,
  title: true,
  middleIcon: true,
  isLogo: true,
  isSearchInput: true,
  searchInputText: true,
  searchInputPlaceholder: true,
  actions: true,
  middleRight: true,
  isBottomSearch: true,
  bottomSearchText: true,
  bottomLeftActions: true,
  bottomRightActions: true,
  bottomMiddle: true,
  label: true,
  focusedIcon: true,
  unFocusedIcon: true,
  badgeCount: true,
};
