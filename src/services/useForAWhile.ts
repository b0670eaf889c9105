import { useEffect, useState } from 'react';

/** Whether something is still waited for: true no longer than this time, in milliseconds, however long it takes. */
export function useForAWhile(isWaiting: boolean, time: number): boolean {
  const [isOver, setIsOver] = useState(false);

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOver(true), time);
    return () => {
      clearTimeout(timer);
      setIsOver(false);
    };
  }, [isWaiting, time]);

  return isWaiting && !isOver;
}
