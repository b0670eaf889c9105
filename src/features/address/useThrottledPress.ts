import { useRef } from 'react';

/** One press counts for so long, in milliseconds. */
const WINDOW = 1000;

/** Lets the first press run at once, and none of those that follow it within a second. */
export function useThrottledPress<Given extends unknown[]>(
  onPress: (...given: Given) => void,
): (...given: Given) => void {
  const last = useRef(-Infinity);
  return (...given) => {
    const now = Date.now();
    // The phone's clock may have been put back: that must not hold presses up for hours.
    if (Math.abs(now - last.current) < WINDOW) return;
    last.current = now;
    onPress(...given);
  };
}
