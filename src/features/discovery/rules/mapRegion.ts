import type { Position } from '#/platform/position.types';

import type { Store } from '../data/store';

/** The middle of two positions, or the one that there is. */
export function calculateMidpoint(first?: Position, second?: Position): Position | undefined {
  if (!first || !second) return first && { latitude: first.latitude, longitude: first.longitude };
  return {
    latitude: (first.latitude + second.latitude) / 2,
    longitude: (first.longitude + second.longitude) / 2,
  };
}

/** How much of the map shows a restaurant at this distance: the distance in metres, then the span. */
const SPANS = [
  [300, 0.015],
  [1000, 0.025],
  [2000, 0.03],
  [3000, 0.05],
  [4000, 0.09],
  [5000, 0.1],
  [10_000, 0.12],
] as const;

/** The height of the map's first region, in degrees. */
export function calculateDeltaValue(store?: Pick<Store, 'distanceInMeters'>): number {
  if (!store) return 0.05;
  const distance = parseInt(String(store.distanceInMeters ?? 0), 10);
  return SPANS.find(([limit]) => distance <= limit)?.[1] ?? 0.15;
}
