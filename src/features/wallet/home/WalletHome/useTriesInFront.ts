import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

interface Query {
  isError: boolean;
  isFetching: boolean;
  errorUpdateCount: number;
  refetch: () => unknown;
}

/** In milliseconds. */
const PAUSE = 10_000;

/** Asks again by itself for those answers of a page that have failed, while the page is in front. */
export function useTriesInFront(queries: Query[]): void {
  const isFocused = useIsFocused();
  const failed = queries.filter(({ isError, isFetching }) => isError && !isFetching);
  const isMissing = failed.length > 0;
  const failures = queries.reduce((sum, { errorUpdateCount }) => sum + errorUpdateCount, 0);

  const askAgain = useEffectEvent(() => failed.forEach(({ refetch }) => void refetch()));
  useEffect(() => {
    if (!isFocused || !isMissing) return undefined;
    const timer = setTimeout(() => askAgain(), PAUSE);
    return () => clearTimeout(timer);
  }, [isFocused, isMissing, failures]);
}
