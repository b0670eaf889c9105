import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onReturnToApp } from '#/platform/appActivity';

import { useOnReturn } from './useOnReturn';

/**
 * Runs each time that people look at a page again: they come back from another one, take the phone out again, or have a
 * connection again. For what moves on while nobody looks.
 */
export function useWhenSeenAgain(refresh: () => void): void {
  useOnReturn(refresh);

  const isInFront = useIsFocused();
  const run = useEffectEvent(refresh);
  useEffect(() => (isInFront ? onReturnToApp(() => run()) : undefined), [isInFront]);
}
