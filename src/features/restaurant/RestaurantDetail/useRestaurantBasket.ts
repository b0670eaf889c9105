import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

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

  const basket = useBasketQuery(
    { channel, isElServiceRequest: areLinesOpened, ...location, campaignId, couponCode },
    isLoggedIn && !isPaused,
  );
  const { data: basketSummary } = useBasketSummaryQuery({ channel }, false);

  // Only after this drawing does the request say that the lines are looked at.
  const askAgain = useEffectEvent(() => void basket.refetch());
  useEffect(() => {
    if (areLinesOpened) askAgain();
  }, [areLinesOpened]);

  const openLines = () => {
    setAreLinesOpened(true);
    setIsPaused(false);
  };
  return { basket, basketSummary, openLines };
}
