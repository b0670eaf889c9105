import { useIsFocused } from '@react-navigation/native';
import { hashKey } from '@tanstack/react-query';
import { useState } from 'react';

import type { Position } from '#/platform/position.types';
import { useBasketQuery } from '#/features/basket/data/basket';
import { useBasketSummaryQuery } from '#/features/basket/data/basketSummary';
import {
  useSelectCampaignCode,
  useSelectCouponCode,
} from '#/features/campaigns/data/selectedOffer';
import { useAuthContext } from '#/services/session/auth.context';

/**
 * The basket beneath a restaurant's menu. Once somebody has looked at its lines, this page asks for it no more after
 * they have left: the pages in front keep it as it is, until the lines are opened again.
 */
export function useRestaurantBasket(channel: string | undefined, location?: Position) {
  const { isLoggedIn = false } = useAuthContext();
  const isFocused = useIsFocused();
  const campaignId = useSelectCampaignCode() || undefined;
  const couponCode = useSelectCouponCode() || undefined;
  const [areLinesOpened, setAreLinesOpened] = useState(false);
  const [isPaused, setIsPaused] = useState(false);

  const [wasFocused, setWasFocused] = useState(isFocused);
  if (wasFocused !== isFocused) {
    setWasFocused(isFocused);
    if (areLinesOpened) setIsPaused(true);
    if (isFocused) setAreLinesOpened(false);
  }

  const terms = useInFront(isFocused, { ...location, campaignId, couponCode });
  const basket = useBasketQuery(
    { channel, isElServiceRequest: areLinesOpened, ...terms },
    isLoggedIn && !isPaused,
  );
  const { data: basketSummary } = useBasketSummaryQuery({ channel }, false);

  const openLines = () => {
    setAreLinesOpened(true);
    setIsPaused(false);
  };
  return { basket, basketSummary, openLines };
}

/** What the pages above choose is theirs to ask with: until this one is in front again, the last value stays. */
function useInFront<T extends object>(isFocused: boolean, now: T): T {
  const [kept, setKept] = useState(now);
  if (!isFocused || hashKey([kept]) === hashKey([now])) return kept;
  setKept(now);
  return now;
}
