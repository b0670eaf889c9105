import type { Position } from '../../src/platform/position.types';

const EARTH_RADIUS = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two positions, along the ground. */
export function distanceBetween(a: Position, b: Position): number {
  const latitude = Math.sin(radians(b.latitude - a.latitude) / 2) ** 2;
  const longitude = Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  const h = latitude + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * longitude;
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(h));
}

/** The position so many metres north and east of another. */
export function moved({ latitude, longitude }: Position, north: number, east: number): Position {
  const metresPerDegree = radians(1) * EARTH_RADIUS;
  return {
    latitude: latitude + north / metresPerDegree,
    longitude: longitude + east / (metresPerDegree * Math.cos(radians(latitude))),
  };
}

export function nearest<T extends Position>(items: readonly T[], to: Position): T | undefined {
  return [...items].sort((a, b) => distanceBetween(a, to) - distanceBetween(b, to))[0];
}

/** The position that a request names; a coordinate that is missing or 0 makes it absent. */
export const positionFrom = (latitude?: number, longitude?: number): Position | undefined =>
  latitude && longitude ? { latitude, longitude } : undefined;
