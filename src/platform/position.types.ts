export interface DevicePosition {
  latitude: number;
  longitude: number;
}

/** A phone that finds no position within this time, in milliseconds, has none. */
export const POSITION_TIMEOUT = 15_000;
