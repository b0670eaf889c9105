import { useEffect, useSyncExternalStore } from 'react';

import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { raiseVeil } from '#/ui/Loading/veil';

import { useAreListsLoading } from './useAreListsLoading';

const ROUTES_WITH_VEIL = ['Split', 'Home'];

/** Keeps the loading veil over the start and home screens while their lists load, and over no other page. */
export function useFetchingKeysForLoading(): void {
  const isInFront = useSyncExternalStore(onNavigation, isRouteWithVeil);
  const isWaiting = useAreListsLoading(isInFront);

  useEffect(() => (isWaiting ? raiseVeil() : undefined), [isWaiting]);
}

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

const isRouteWithVeil = () => ROUTES_WITH_VEIL.includes(currentRouteName());
