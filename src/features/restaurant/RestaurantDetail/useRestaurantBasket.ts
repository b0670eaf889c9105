import { useIsFocused } from '@react-navigation/native';
import { hashKey } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import type { Position } from '#/platform/position.types';
import { fetchBasket, useBasketQuery } from '#/features/basket/data/basket';
import { basketSummaryOf } from '#/features/basket/data/basketSummary';
import { useChosenOffers } from '#/features/basket/data/selectedOffer';
import { useAnswer } from '#/services/http/answerQuery';
import { useAuthContext } from '#/services/session/auth.context';

/** A basket that could not be had is asked for again after this, in milliseconds. */
const RETRY_AFTER = 5000;

/**
 * The basket beneath a restaurant's menu. Once somebody has looked at its lines, this page asks for it no more after
 * they have left: the pages in front keep it as it is, until the lines are opened again.
 */
export function useRestaurantBasket(salesChannelId: string | undefined, location?: Position) {
  const { isLoggedIn = false } = useAuthContext();
  const isFocused = useIsFocused();
  const offers = useChosenOffers();
  const [lines, setLines] = useState<'unseen' | 'opened' | 'left'>('unseen');
  if (lines === 'opened' && !isFocused) setLines('left');

  const terms = useInFront(isFocused, { ...location, ...offers });
  const basket = useBasketQuery(
    { channel: salesChannelId, isElServiceRequest: lines === 'opened', ...terms },
    isLoggedIn && lines !== 'left',
  );
  const basketSummary = useAnswer(basketSummaryOf({ channel: salesChannelId }));

  // Without its bar a full basket would seem to be gone.
  const { data, isError, errorUpdateCount, isFetching, isFetchedAfterMount } = basket;
  const isUnknown = isFocused && isError && !data;
  useEffect(() => {
    if (!isUnknown) return;
    const timer = setTimeout(() => void fetchBasket(salesChannelId), RETRY_AFTER);
    return () => clearTimeout(timer);
  }, [isUnknown, errorUpdateCount, salesChannelId]);

  /** Nobody waits for another look at what could not be had. */
  const isAwaited = isFetching && (data !== undefined || !isFetchedAfterMount);
  return { basket, basketSummary, isAwaited, openLines: () => setLines('opened') };
}

/** What the pages above choose is theirs to ask with: until this one is in front again, the last value stays. */
function useInFront<T extends object>(isFocused: boolean, now: T): T {
  const [kept, setKept] = useState(now);
  if (!isFocused || hashKey([kept]) === hashKey([now])) return kept;
  setKept(now);
  return now;
}
