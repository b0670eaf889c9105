import { useEffect, useRef, useState } from 'react';

import { useIsPlaceSought } from '#/features/address/data/placeSearch';
import { useAddress } from '#/features/address/useAddress';
import { inTime } from '#/platform/inTime';

import { isBlacklistedForAddress } from '../navigation/linkGuards';

/** Nobody looks at the veil for longer, in milliseconds. */
const LONGEST_WAIT = 20_000;

interface PlaceForLinks {
  isReadyFor: (link: string) => boolean;
  /** Resolves when the place is known that the link needs, or when it is clear that there is none. */
  waitFor: (link: string) => Promise<void>;
}

/** A link to a restaurant may come before the app knows where people are. */
export function usePlaceForLinks(): PlaceForLinks {
  const isSought = useIsPlaceSought();
  const { deliveryLocation, pickupAddressData } = useAddress();

  const isReady = useRef<PlaceForLinks['isReadyFor']>(() => false);
  const waiting = useRef(new Map<() => void, string>());
  useEffect(() => {
    isReady.current = (link) => {
      const place = link.includes('Pickup') ? pickupAddressData : deliveryLocation;
      return !isSought || place !== undefined || !isBlacklistedForAddress(link);
    };
    waiting.current.forEach((link, goOn) => {
      if (!isReady.current(link)) return;
      waiting.current.delete(goOn);
      goOn();
    });
  });

  const [place] = useState(() => ({
    isReadyFor: (link: string) => isReady.current(link),
    waitFor: (link: string) =>
      inTime(new Promise<void>((goOn) => waiting.current.set(goOn, link)), LONGEST_WAIT).catch(
        () => undefined,
      ),
  }));
  return place;
}
