import { useRef, useState } from 'react';

/**
 * Runs what a press starts. Until that has ended, in whatever way, further presses do nothing. The second value
 * says whether it is running.
 */
export function useOneAtATime<Given extends unknown[]>(work: (...given: Given) => unknown) {
  // Two presses may come before the first one is drawn.
  const isTaken = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  const mark = (isBusy: boolean) => {
    isTaken.current = isBusy;
    setIsRunning(isBusy);
  };
  const run = (...given: Given): void => {
    if (isTaken.current) return;
    mark(true);
    void (async () => work(...given))().finally(() => mark(false));
  };
  return [run, isRunning] as const;
}
