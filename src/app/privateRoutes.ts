import { currentRootRoute } from '#/services/navigation/navigationRef';

import { routeTable } from './navigation/routeTable';

/** No picture of such a page may leave the phone, and nothing may interrupt it. */
export function isOnPrivateRoute(): boolean {
  const route = currentRootRoute();
  return route !== undefined && routeTable[route].isPrivate;
}
