import type { Position } from '#/platform/position.types';

const EARTH_RADIUS = 6_371_000;

/** The way between two places in metres, as the crow flies. */
export function haversineDistance(from: Position, to: Position): number {
  const halfHeight = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const halfWidth = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const chord =
    halfHeight + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * halfWidth;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Whether two positions lie at most so many metres apart. */
export const isWithinRadius = (
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
  radius = 500,
): boolean =>
  haversineDistance(
    { latitude: latitude1, longitude: longitude1 },
    { latitude: latitude2, longitude: longitude2 },
  ) <= radius;
