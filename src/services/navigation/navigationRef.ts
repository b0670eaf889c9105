import {
  CommonActions,
  createNavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';

/** The way to the navigator for code outside screens. Without a mounted navigator every call does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The name of the route in front, or the empty text while there is no navigator. */
export const currentRouteName = (): string =>
  navigationRef.isReady() ? (navigationRef.getCurrentRoute()?.name ?? '') : '';

/** Unsets one parameter of a route that lies in the root stack; the lowest one, where there are several. */
export function clearScreenParams(routeName: string, parameter: string): void {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getRootState()?.routes.find(({ name }) => name === routeName);
  if (!route) return;
  navigationRef.dispatch({
    ...CommonActions.setParams({ [parameter]: undefined }),
    source: route.key,
  });
}
