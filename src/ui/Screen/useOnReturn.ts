import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { onConnectionBack } from '#/platform/connection';

/**
 * Runs each time that people come back to a page from another one, not when it opens. So it does when the connection
 * comes back: what they see is from before.
 */
export function useOnReturn(onReturn: () => void): void {
  const isInFront = useIsFocused();
  const wasLeft = useRef(false);
  const run = useEffectEvent(onReturn);

  useEffect(() => {
    if (isInFront && wasLeft.current) run();
    wasLeft.current = !isInFront;
  }, [isInFront]);

  useEffect(() => (isInFront ? onConnectionBack(() => run()) : undefined), [isInFront]);
}
