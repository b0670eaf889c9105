import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import { currentPageKey, navigationRef } from '#/services/navigation/navigationRef';
import { markSession } from '#/services/session/currentSession';
import { useForAWhile } from '#/services/useForAWhile';

import { noteNewSight } from '../Touchable/strayTaps';
import { Loading } from './Loading';
import { getLoadingRef } from './loadingRef';

/** Whoever waits now. The veil itself doesn't count, and one may begin to wait before the last has ended. */
const waiting = new Set<object>();

/** The veil for which they wait. A new session has one of its own, without those who waited before. */
let veil = getLoadingRef();

/** For waiting that no screen owns. Returns what lowers the veil, unless somebody else still waits. */
export function raiseVeil(): () => void {
  if (veil !== getLoadingRef()) waiting.clear();
  veil = getLoadingRef();
  const owner = {};
  waiting.add(owner);
  Loading.show();
  return () => {
    if (!waiting.delete(owner) || waiting.size > 0) return;
    Loading.hide();
    noteNewSight();
  };
}

/** Keeps the loading veil up while a screen waits, for as long as that screen is in front. */
export function useVeil(isWaiting: boolean): void {
  const isInFront = useIsFocused();
  const isWanted = isWaiting && isInFront;

  useEffect(() => (isWanted ? raiseVeil() : undefined), [isWanted]);
}

/** In milliseconds. */
const PATIENCE = 4000;

/** The same for a page that can be used already: it doesn't wait long for its news, or for what else it shows. */
export const useShortVeil = (isWaiting: boolean): void =>
  useVeil(useForAWhile(isWaiting, PATIENCE));

/**
 * Runs what a press has started behind the loading veil, which comes down in every outcome, and as soon as
 * another page is in front.
 *
 * It doesn't stop a second press: the phone's back key lowers the veil while the work goes on. Who has left, or
 * signed out, has called off what was still to come: the work asks `isStillHere` before each step that can't be
 * undone, and before it leads on to another page.
 *
 *     await behindVeil(async (isStillHere) => {
 *       const balance = await readBalance();
 *       if (isStillHere()) await pay(balance);
 *     });
 */
export async function behindVeil<T>(work: (isStillHere: () => boolean) => Promise<T>): Promise<T> {
  let isHere = true;
  const lowerVeil = raiseVeil();
  const page = currentPageKey();
  const isSameSession = markSession();
  const forgetPages = navigationRef.addListener('state', () => {
    if (currentPageKey() === page) return;
    isHere = false;
    lowerVeil();
    // Work that belongs to an ended session never comes to its end.
    forgetPages();
  });
  try {
    return await work(() => isHere && isSameSession());
  } finally {
    forgetPages();
    lowerVeil();
  }
}
