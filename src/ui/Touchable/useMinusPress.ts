import { useRef } from 'react';

/** Taps that follow each other within this many milliseconds are one wish. */
const IN_A_ROW = 450;

/**
 * For a minus that turns into a bin once a single one is left: quick taps stop there, and only a tap of its own
 * deletes.
 */
export function useMinusPress(count: number, onPress?: () => void): () => void {
  const tappedAt = useRef(-Infinity);
  return () => {
    const now = Date.now();
    const isLate = count <= 1 && Math.abs(now - tappedAt.current) < IN_A_ROW;
    if (count > 1 || isLate) tappedAt.current = now;
    if (!isLate) onPress?.();
  };
}
