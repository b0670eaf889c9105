import { useState } from 'react';

import { useWhen } from '#/ui/Screen/useOnChange';

import type { MapRegion, Position } from '#/platform/position.types';
import { useGetBasarsoftLocationQuery } from './data/place';
import { useGetLocationPermissionStatus } from './data/locationPermission';
import { useCurrentPosition } from './useCurrentPosition';

/**
 * A place on the map with what stands there. It goes with the phone, unless `followCurrent` is false, and
 * wherever its owner moves it.
 */
export function useLocation(followCurrent = true) {
  const [location, setLocation] = useState<Position | MapRegion>();
  const isPermitted = useGetLocationPermissionStatus();
  const { currentPosition, getCurrentPosition, getRecentPosition } = useCurrentPosition();
  const { data: locationInfo, refetch } = useGetBasarsoftLocationQuery(
    location?.latitude,
    location?.longitude,
  );

  const [followed, setFollowed] = useState(currentPosition);
  if (currentPosition !== followed) {
    setFollowed(currentPosition);
    if (isPermitted && followCurrent && isElsewhere(currentPosition, location)) {
      setLocation(currentPosition);
    }
  }

  useWhen(isPermitted === true, getRecentPosition);

  return {
    location,
    locationInfo: locationInfo ?? undefined,
    /** For who can't go on without it: waits for the answer, and asks again after a failure. */
    findPlace: () => refetch({ cancelRefetch: false, throwOnError: true }),
    setLocation,
    getCurrentPosition,
  };
}

/** Both coordinates have to differ: a phone that lies still must not move the map. */
const isElsewhere = (position?: Position, held?: Position) =>
  position?.latitude !== held?.latitude && position?.longitude !== held?.longitude;
