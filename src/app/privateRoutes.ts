import { useSyncExternalStore } from 'react';

import { currentRootRoute, navigationRef } from '#/services/navigation/navigationRef';

import { routeTable } from './navigation/routeTable';

/** No picture of such a page may leave the phone, and nothing may interrupt it. */
export function isOnPrivateRoute(): boolean {
  const route = currentRootRoute();
  return route !== undefined && routeTable[route].isPrivate !== false;
}

export const useIsOnPrivateRoute = (): boolean =>
  useSyncExternalStore(onNavigation, isOnPrivateRoute, isOnPrivateRoute);

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);
