import { useEffect, useEffectEvent } from 'react';

/** Runs once, when the page or the part of it opens; nothing that changes later runs it again. */
export function useOnOpen(run: () => void): void {
  const runNow = useEffectEvent(run);
  useEffect(() => void runNow(), []);
}
