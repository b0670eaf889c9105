import { useIsFetching } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';

import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';
import { raiseVeil } from '#/ui/Loading/veil';

const ROUTES_WITH_VEIL = ['Split', 'Home'];

/** Keeps the loading veil over the start and home screens while their lists load, and over no other page. */
export function useFetchingKeysForLoading(): void {
  const restaurants = useIsFetching({ queryKey: [RESTAURANT_KEY] });
  const campaigns = useIsFetching({ queryKey: [CAMPAIGNS] });
  const kitchens = useIsFetching({ queryKey: [KITCHEN_KEY] });
  const isInFront = useSyncExternalStore(onNavigation, isRouteWithVeil);
  const isWaiting = isInFront && restaurants + campaigns + kitchens > 0;

  useEffect(() => (isWaiting ? raiseVeil() : undefined), [isWaiting]);
}

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);

const isRouteWithVeil = () => ROUTES_WITH_VEIL.includes(currentRouteName());
