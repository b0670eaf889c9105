import { useEffect, useState } from 'react';

import { useVeil } from '#/ui/Loading/veil';

/** In milliseconds. A press that is under way when a row moves comes down within this time. */
const GLANCE = 500;

/**
 * Nobody presses what has just come to lie beneath the finger: the veil stays up until the rows of a page are complete, and
 * comes back for a moment when they change after that. `rows` tells them from others; there are none while they are
 * awaited.
 */
export function useStillRows(rows: string | undefined): void {
  const [seen, setSeen] = useState(rows);
  const isFirstSight = seen === undefined;

  useEffect(() => {
    const timer = setTimeout(() => setSeen(rows), isFirstSight ? 0 : GLANCE);
    return () => clearTimeout(timer);
  }, [rows, isFirstSight]);

  useVeil(rows === undefined || (!isFirstSight && rows !== seen));
}
