import {
  findFocusedRoute,
  getStateFromPath,
  type LinkingOptions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import { APP_SCHEME } from '#/platform/appScheme';
import { attempt } from '#/platform/attempt';
import { env } from '#/services/env';

import { linkTable, queryParameters } from './linkTable';
import type { RootStackParamList } from './routeParameters';

/**
 * How the navigation library reads links. It follows none by itself: each passes the app's guards first, or
 * is opened by a screen that knows it.
 */
export const linking = (): LinkingOptions<RootStackParamList> => options;

const prefixes = () => [APP_SCHEME, env.APP_PREFIX_URL, env.WEB_SITE_URL].filter(Boolean);

/** Whether an address is for the app's pages. Phones also hand over those by which other services come back. */
export function isOwnLink(link: string): boolean {
  const address = attempt(() => new URL(link).href);
  return prefixes().some((prefix) => address?.startsWith(prefix));
}

/** Links of the app's own scheme carry the first part of their path where others have the host. */
export function pathOf(link: string): string {
  const { origin, host, pathname, search } = new URL(link);
  return (origin === 'null' ? host : '') + pathname + search;
}

/** A link or path as the navigation library reads it. */
export const decoded = (text: string): string => attempt(() => decodeURIComponent(text)) ?? text;

/** Where a path leads, as a state of the navigator. */
export function stateOfPath(path: string): PartialState<NavigationState> | undefined {
  const { state, target } = read(path);
  if (!target?.params) return state;

  const allowed: Partial<Record<string, string[]>> = queryParameters;
  const asked = Object.entries(target.params).filter(([name]) =>
    allowed[target.name]?.includes(name),
  );
  const inPath = read(path.replace(/\?.*$/, '')).target?.params;
  Object.assign(target, { params: { ...Object.fromEntries(asked), ...inPath } });
  return state;
}

function read(path: string) {
  const state = getStateFromPath(path, linkTable);
  return { state, target: state && findFocusedRoute(state) };
}

const options: LinkingOptions<RootStackParamList> = {
  prefixes: prefixes(),
  // A browser's address bar would lead past the guards too.
  enabled: false,
  getInitialURL: () => null,
  subscribe: () => () => undefined,
  config: linkTable,
  getStateFromPath: stateOfPath,
};
