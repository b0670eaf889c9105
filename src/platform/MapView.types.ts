import type { PropsWithChildren, Ref } from 'react';
import type { MapStyleElement } from 'react-native-maps';

import type { MapRegion, Position } from '#/platform/position.types';
import type { Picture } from '#/ui/Icon/picture.types';

export interface MapHandle {
  /** Lets the map glide there. Nobody is told that it has moved. */
  animateToRegion: (region: MapRegion) => void;
}

export type MapViewProps = PropsWithChildren<{
  ref?: Ref<MapHandle>;
  /** Each new place is shown at once. */
  region?: MapRegion;
  /** A person may move, zoom and turn the map. */
  isMovable: boolean;
  /** Called when a person has moved the map, and never when the app has. */
  onMovedByHand: (region: MapRegion) => void;
  showsUserLocation?: boolean;
  /** What people do with the map, for those who don't see it. */
  accessibilityLabel?: string;
  /** Phones have a map of the world; this is how it looks. */
  styleRules: MapStyleElement[];
  /** The browser has none. There the ground comes in tiles from this address, with {z}, {x} and {y} in it. */
  groundUrl: string;
}>;

/** A picture that stands on its position with the middle of its lower edge. */
export interface MapMarkerProps {
  position: Position;
  picture: Picture;
  isOnTop?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
}

/** How long an animated move takes, in milliseconds. */
export const GLIDE = 350;
