import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for as long as the component lives, which does what the latest drawing says: rows needn't draw again. */
export function useSameFunction<Given extends unknown[]>(
  latest: (...given: Given) => void,
): (...given: Given) => void {
  const current = useRef(latest);
  useLayoutEffect(() => {
    current.current = latest;
  });
  return useCallback((...given: Given) => current.current(...given), []);
}
