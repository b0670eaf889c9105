import type { MapRegion, Position } from '#/platform/position.types';
import { haversineDistance } from '#/features/address/rules/distance';
import { calculateMidpoint } from '#/features/discovery/rules/mapRegion';

import type { CourierTrackingInfo } from '../data/courierTracking';

const DEGREES_PER_METRE = 0.00005;
const USUAL_SPAN = 0.05;

/** The part of the map with the courier and the address on it. Without one of them, it lies around `otherwise`. */
export function courierRegion(
  info: CourierTrackingInfo,
  otherwise?: Position,
): MapRegion | undefined {
  const courier = placeAt(info.carrierLatitude, info.carrierLongitude);
  const address = placeAt(info.deliveryLatitude, info.deliveryLongitude);
  const isKnown = courier !== undefined && address !== undefined;
  const centre = isKnown ? calculateMidpoint(courier, address) : otherwise;
  const distance = isKnown ? haversineDistance(courier, address) : 0;
  return (
    centre && {
      latitude: centre.latitude,
      longitude: centre.longitude,
      latitudeDelta: distance > 0 ? distance * DEGREES_PER_METRE : USUAL_SPAN,
      longitudeDelta: 0.001,
    }
  );
}

const placeAt = (latitude?: number, longitude?: number): Position | undefined =>
  latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
