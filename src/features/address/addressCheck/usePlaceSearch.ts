import { useEffect, useEffectEvent, useState } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { logger } from '#/services/logger/logger';

import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { isLookingForPlace, isPlaceSought, markLook } from '../data/placeSearch';
import { useAddress } from '../useAddress';

/** Between the looks, in milliseconds. */
const PAUSES = [2000, 5000, 15_000];

interface Search {
  /** The first look has ended. */
  isOn: boolean;
  /** The back end has not said yet which address counts. */
  hasNoAnswer: boolean;
  askAgain: () => Promise<unknown>;
  locate: () => Promise<unknown>;
  check: () => Promise<unknown>;
}

/** Looks again for a place that is still missing: a phone may need its time, and a call may fail. */
export function usePlaceSearch({ isOn, hasNoAnswer, askAgain, locate, check }: Search): void {
  const isPermitted = useGetLocationPermissionStatus() === true;
  const { deliveryLocation, pickupAddressData } = useAddress();
  const [looks, setLooks] = useState(0);

  const isFound = deliveryLocation && (pickupAddressData || !isPermitted);
  const pause = !isFound && (isPermitted || hasNoAnswer) ? PAUSES[looks] : undefined;
  useEffect(() => isPlaceSought.write(!isOn || pause !== undefined), [isOn, pause]);
  useEffect(() => isLookingForPlace.write(!isOn), [isOn]);

  const look = useEffectEvent(() => {
    const whatIsMissing = deliveryLocation ? locate : check;
    return hasNoAnswer ? askAgain() : whatIsMissing();
  });
  useEffect(() => {
    if (!isOn || pause === undefined) return;
    const timer = setTimeout(() => {
      markLook(look())
        .catch((error) => logger.error('Address check error', String(error)))
        .finally(() => setLooks((count) => count + 1));
    }, pause);
    return () => clearTimeout(timer);
  }, [isOn, pause]);

  useEffect(() => onReturnToApp(() => setLooks(0)), []);
}
