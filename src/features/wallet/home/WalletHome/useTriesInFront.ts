import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

interface Query {
  isError: boolean;
  isFetching: boolean;
}

/** In milliseconds. */
const PAUSE = 10_000;

/**
 * Asks again by itself while a page is in front whose answers have failed. Says whether the last time was such a try, and
 * not somebody's coming back.
 */
export function useTriesInFront(queries: Query[], ask: () => void): boolean {
  const isFocused = useIsFocused();
  const [isTrying, setIsTrying] = useState(false);
  const isMissing = queries.some(({ isError, isFetching }) => isError && !isFetching);

  const askAgain = useEffectEvent(() => {
    setIsTrying(true);
    ask();
  });
  useEffect(() => {
    if (!isFocused || !isMissing) return undefined;
    const timer = setTimeout(() => askAgain(), PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, isMissing]);

  if (isTrying && !isFocused) setIsTrying(false);
  return isTrying;
}
