import { startTransition, useEffect, useState } from 'react';

/** As many as fill the window. */
const FIRST = 3;

/**
 * How many of the home's blocks are drawn. What people see at once comes first, and the rest when everything has
 * arrived: one after the other from top to bottom, so that nothing pushes in above what stands there. Once all are,
 * the home stays whole, whatever it asks for then: the next restaurants, for one.
 */
export function useDrawnBlocks(count: number, isWaiting: boolean): number {
  const [drawn, setDrawn] = useState(FIRST);

  useEffect(() => {
    if (isWaiting || drawn === Infinity) return;
    startTransition(() => setDrawn(drawn < count ? drawn + 1 : Infinity));
  }, [isWaiting, drawn, count]);

  return drawn;
}
