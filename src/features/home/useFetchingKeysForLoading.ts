import { useEffect, useState, useSyncExternalStore } from 'react';

import { GET_USER_GAMIFICATION, SPEND_AND_WIN } from '#/features/campaigns/data/gamification';
import { ORDER_KEY } from '#/features/orders/data/orderKeyFactory';
import { currentRouteName, navigationRef } from '#/services/navigation/navigationRef';
import { useIsAsking } from '#/services/query/useIsAsking';
import { raiseVeil } from '#/ui/Loading/veil';

import { WIDGET_GET } from './data/widgetPage';
import { useAreListsLoading } from './useAreListsLoading';

const ROUTES_WITH_VEIL = ['Split', 'Home'];

/** What else stands above the home's restaurants. */
const BLOCKS: readonly unknown[] = [WIDGET_GET, ORDER_KEY, GET_USER_GAMIFICATION, SPEND_AND_WIN];

/** Nobody goes hungry for a late stamp card: how long the home waits for such blocks alone, in milliseconds. */
const PATIENCE = 4000;

/** An answer has others asked for, a moment later. In milliseconds. */
const MOMENT = 50;

/**
 * Keeps the loading veil over the start and home screens while their lists load, and over no other page. The home
 * can be pressed once nothing will push in above what people see.
 */
export function useFetchingKeysForLoading(): void {
  const route = useSyncExternalStore(onNavigation, currentRouteName);
  const areListsLoading = useAreListsLoading(ROUTES_WITH_VEIL.includes(route));
  const areBlocksToCome = useAreBlocksToCome(route === 'Home');
  const isWaiting = areListsLoading || areBlocksToCome;

  useEffect(() => {
    if (!isWaiting) return;
    const lowerVeil = raiseVeil();
    return () => {
      // Whoever has gone on to another page needn't wait there.
      if (currentRouteName() === route) setTimeout(lowerVeil, MOMENT);
      else lowerVeil();
    };
  }, [isWaiting, route]);
}

/** Whether something is being asked that may bring a new block: not what is only looked up again, or after a failure. */
export function useAreBlocksToCome(isInFront: boolean): boolean {
  const areAsked = useIsAsking(
    ({ queryKey, state }) =>
      isInFront &&
      BLOCKS.includes(queryKey[0]) &&
      state.errorUpdatedAt <= state.dataUpdatedAt &&
      (state.status === 'pending' || state.isInvalidated),
  );
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (!areAsked) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [areAsked]);

  return areAsked && !isLate;
}

const onNavigation = (listener: () => void) => navigationRef.addListener('state', listener);
