import { useEffect, useEffectEvent, useState } from 'react';

import { readPosition } from '#/platform/position';
import { logger } from '#/services/logger/logger';

import type { MapRegion, Position } from '#/platform/position.types';

/** How much of the map shows around the phone, in degrees. */
const SPAN = 0.003;

/** Where the phone is, read once at the start and whenever the owner asks. */
export function useCurrentPosition() {
  const [currentPosition, setPosition] = useState<MapRegion>();

  const setCurrentPosition = ({ latitude, longitude }: Position) =>
    setPosition({ latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN });

  const getCurrentPosition = () =>
    readPosition().then(setCurrentPosition, (error) => logger.error('No position', error));

  const locate = useEffectEvent(getCurrentPosition);
  useEffect(() => void locate(), []);

  return { currentPosition, getCurrentPosition, setCurrentPosition };
}
