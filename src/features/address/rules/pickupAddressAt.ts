import type { LocationInfo, PickupAddress, Position } from '../data/address';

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
