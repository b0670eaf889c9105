import { useState } from 'react';

import { readPosition, readRecentPosition } from '#/platform/position';
import { logger } from '#/services/logger/logger';

import type { MapRegion, Position } from '#/platform/position.types';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

/** How much of the map shows around the phone, in degrees. */
const SPAN = 0.003;

let look: Promise<Position> | undefined;

/** A page may hold several maps: the phone looks for itself once. */
const lookOnce = () => (look ??= readRecentPosition().finally(() => (look = undefined)));

/** Where the phone is, read once at the start and whenever the owner asks. */
export function useCurrentPosition() {
  const [currentPosition, setPosition] = useState<MapRegion>();

  const setCurrentPosition = ({ latitude, longitude }: Position) =>
    setPosition({ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN });

  const keep = (position: Promise<Position>) =>
    position.then(setCurrentPosition, (error) => logger.error('No position', error));
  const getCurrentPosition = () => keep(readPosition());
  const getRecentPosition = () => keep(lookOnce());

  useOnOpen(getRecentPosition);

  return { currentPosition, getCurrentPosition, getRecentPosition, setCurrentPosition };
}
