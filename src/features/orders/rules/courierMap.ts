import type { MapRegion, Position } from '#/platform/position.types';
import { calculateMidpoint } from '#/features/discovery/rules/mapRegion';

import type { CourierTrackingInfo } from '../data/courierTracking';

const EARTH_RADIUS = 6_371_000;

/** The way between two places in metres, as the crow flies. */
export function haversineDistance(from: Position, to: Position): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const halfHeight = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const halfWidth = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const chord =
    halfHeight + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * halfWidth;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
}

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
