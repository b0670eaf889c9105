import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs when the page opens, and each time that it is in front again. */
export function useOnFocus(run: () => void): void {
  const isInFront = useIsFocused();
  const runNow = useEffectEvent(run);
  useEffect(() => {
    if (isInFront) runNow();
  }, [isInFront]);
}
