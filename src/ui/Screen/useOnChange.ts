import { useEffect, useEffectEvent } from 'react';

/** Runs at first, and each time that the value has changed. Whatever else it reads never runs it. */
export function useOnChange(value: unknown, run: () => void): void {
  const runNow = useEffectEvent(run);
  useEffect(() => void runNow(), [value]);
}

/** Runs each time that the condition comes true. */
export const useWhen = (isDue: boolean | undefined, run: () => void): void =>
  useOnChange(isDue, () => {
    if (isDue) run();
  });
