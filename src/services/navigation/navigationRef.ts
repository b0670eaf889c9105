import {
  CommonActions,
  createNavigationContainerRef,
  getFocusedRouteNameFromRoute,
  StackActions,
} from '@react-navigation/native';

import type { RootStackParamList, RouteName } from '#/app/navigation/routeParameters';

/** The way to the navigator for code outside screens. Without a mounted navigator every call does nothing. */
export const navigationRef = createNavigationContainerRef<RootStackParamList>();

/** The name of the route in front, or the empty text while there is no navigator. */
export function currentRouteName(): string {
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  if (!route) return '';
  // Tabs that are just opening don't have the tab yet that they were opened with.
  return getFocusedRouteNameFromRoute(route) ?? route.name;
}

/** Tells the page in front from all others, also from another one of the same name. */
export const currentPageKey = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/** The route of the root stack in front: for a tab, the one that holds the tabs. */
export function currentRootRoute(): RouteName | undefined {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state?.routes[state.index]?.name as RouteName | undefined;
}

/** Unsets one parameter of a route that lies in the root stack; the lowest one, where there are several. */
export function clearScreenParams(routeName: RouteName, parameter: string): void {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getRootState()?.routes.find(({ name }) => name === routeName);
  if (!route) return;
  navigationRef.dispatch({
    ...CommonActions.setParams({ [parameter]: undefined }),
    source: route.key,
  });
}

/** Takes pages out of the stack, wherever they lie in it. The others stay as they are. */
export const dropRoutes = (...names: RouteName[]): void =>
  keepRoutes(({ name }) => !(names as string[]).includes(name));

/** The same for single pages, by their keys. One that has gone already is no matter. */
export const dropPages = (...keys: (string | undefined)[]): void =>
  keepRoutes(({ key }) => !keys.includes(key));

function keepRoutes(isKept: (route: { name: string; key: string }) => boolean): void {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = state?.routes.filter(isKept) ?? [];
  if (!state || routes.length === state.routes.length) return;
  navigationRef.resetRoot(
    routes.length > 0
      ? { ...state, routes, index: routes.length - 1 }
      : { routes: [{ name: 'Split' }] },
  );
}

/** Opens a page above all others, also above one of the same name. Gives its key, for `dropPages`. */
export function openAbove<Name extends RouteName>(
  name: Name,
  params: RootStackParamList[Name],
): string | undefined {
  if (!navigationRef.isReady()) return undefined;
  navigationRef.dispatch(StackActions.push(name, params));
  return navigationRef.getRootState()?.routes.at(-1)?.key;
}
