import type { PickupAddress } from '../data/pickupAddress';
import type { LocationInfo } from '../data/place';
import type { Position } from '#/platform/position.types';

/** The take-away place that a position makes, with what stands there. */
export const pickupAddressAt = (
  { latitude, longitude }: Position,
  { cityName, countyName, neighbourhoodName }: LocationInfo,
): PickupAddress => ({
  location: { latitude, longitude },
  city: cityName,
  district: countyName,
  neighbourhood: neighbourhoodName,
});
