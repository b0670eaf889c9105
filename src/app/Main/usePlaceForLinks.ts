import { useEffect, useRef, useState } from 'react';

import { useIsPlaceSought } from '#/features/address/data/placeSearch';
import { useAddress } from '#/features/address/useAddress';
import { inTime } from '#/platform/inTime';
import type { Position } from '#/platform/position.types';

import { isAboutPickup, isBlacklistedForAddress } from '../navigation/linkGuards';

/** Nobody looks at the veil for longer, in milliseconds. */
const LONGEST_WAIT = 10_000;

interface PlaceForLinks {
  /** Where the link's orders go, whichever channel the app is in. */
  placeOf: (link: string) => Position | undefined;
  isReadyFor: (link: string) => boolean;
  /**
   * Resolves when the place is known that the link needs, or when it is clear that there is none: to whether the link is
   * still to be followed. Another one that waits takes its turn.
   */
  waitFor: (link: string) => Promise<boolean>;
}

/** A link to a restaurant may come before the app knows where people are. */
export function usePlaceForLinks(): PlaceForLinks {
  const isSought = useIsPlaceSought();
  const { deliveryLocation, pickupAddressData } = useAddress();

  const placeOf = useRef<PlaceForLinks['placeOf']>(() => undefined);
  const isReady = useRef<PlaceForLinks['isReadyFor']>(() => false);
  const waiting = useRef<{ link: string; end: (isWanted: boolean) => void }>(undefined);
  useEffect(() => {
    placeOf.current = (link) =>
      isAboutPickup(link) ? pickupAddressData?.location : deliveryLocation;
    isReady.current = (link) =>
      !isSought || placeOf.current(link) !== undefined || !isBlacklistedForAddress(link);
    if (waiting.current && isReady.current(waiting.current.link)) waiting.current.end(true);
  });

  const [place] = useState(() => ({
    placeOf: (link: string) => placeOf.current(link),
    isReadyFor: (link: string) => isReady.current(link),
    waitFor: (link: string) => {
      waiting.current?.end(false);
      const turn = new Promise<boolean>((end) => (waiting.current = { link, end }));
      return inTime(turn, LONGEST_WAIT).catch(() => true);
    },
  }));
  return place;
}
