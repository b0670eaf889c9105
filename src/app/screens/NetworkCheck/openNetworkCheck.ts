import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';

/** Covers the page in front while there is no connection. Phones may report one loss several times. */
export function openNetworkCheck(): void {
  if (!navigationRef.isReady() || currentRouteName() === 'NetworkCheck') return;
  navigationRef.navigate('NetworkCheck');
}
