import { readPosition } from '#/platform/position';

import type { LocationInfo } from './data/place';
import type { Position } from '#/platform/position.types';
import { useGetBasarsoftLocationMutation } from './data/place';

interface CurrentLocation {
  /** Absent when the phone cannot tell where it is. */
  location?: Position;
  locationInfo?: LocationInfo;
}

/** Finds out where the phone is now and, with `withInfo`, what stands there. It never rejects. */
export function useGeolocation() {
  const { mutateAsync: askWhatStandsAt } = useGetBasarsoftLocationMutation();

  const getCurrentLocation = async (withInfo = false): Promise<CurrentLocation> => {
    const location = await readPosition().catch(() => undefined);
    if (!location) return {};
    if (!withInfo) return { location };
    const answer = await askWhatStandsAt({
      lat: location.latitude,
      lon: location.longitude,
    }).catch(() => undefined);
    return answer?.data ? { location, locationInfo: answer.data } : { location };
  };

  return { getCurrentLocation };
}
