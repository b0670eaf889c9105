import { startTransition, useEffect, useState } from 'react';

interface Blocks {
  count: number;
  /** How many are drawn at once. */
  first: number;
  /** Others may still push in above those that are there. */
  isWaiting: boolean;
}

/**
 * How many of a page's blocks are drawn. The first come at once, and the rest when everything has arrived: one after
 * the other from top to bottom, so that nothing pushes in above what stands there. Once all are, the page stays whole,
 * whatever it asks for then: the next restaurants, for one.
 */
export function useDrawnBlocks({ count, first, isWaiting }: Blocks): number {
  const [drawn, setDrawn] = useState(first);

  useEffect(() => {
    if (isWaiting || drawn === Infinity) return;
    const draw = () => startTransition(() => setDrawn(drawn < count ? drawn + 1 : Infinity));
    if (drawn > first) return draw();
    // The first may just have begun to ask for what is in them, which is known a moment later.
    const timer = setTimeout(draw);
    return () => clearTimeout(timer);
  }, [isWaiting, drawn, count, first]);

  return drawn;
}
