import type { Position } from '#/platform/position.types';

/** The place of whatever has one. Half a position is none, and neither is 0, which some back ends write for it. */
export const positionOf = ({ latitude, longitude }: Partial<Position> = {}):
  Position | undefined => (latitude && longitude ? { latitude, longitude } : undefined);
