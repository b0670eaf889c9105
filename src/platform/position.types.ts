/** In decimal degrees. In address, map and restaurant code a coordinate of exactly 0 counts as absent. */
export interface Position {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how much of it shows, in degrees. */
export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

/** For who only shows where the phone is, it may have been there so long ago, in milliseconds. */
export const RECENT = 10_000;

/** A phone that finds no position within this time, in milliseconds, has none. */
export const POSITION_TIMEOUT = 15_000;
