import { useEffect, useState } from 'react';

/** Locked at first, and again after each `lock`, for so many seconds. */
export function useResendLock(seconds: number) {
  const [isLocked, setIsLocked] = useState(true);
  const [left, setLeft] = useState(seconds);

  useEffect(() => {
    if (!isLocked) return undefined;
    let end = Date.now() + seconds * 1000;
    const tick = () => {
      // The phone's clock may have been put back.
      end = Math.min(end, Date.now() + seconds * 1000);
      // Not counted by ticks: a phone that slept has missed some.
      const remaining = Math.max(Math.ceil((end - Date.now()) / 1000), 0);
      setLeft(remaining);
      if (remaining === 0) setIsLocked(false);
    };
    const first = setTimeout(tick);
    const ticker = setInterval(tick, 1000);
    return () => {
      clearTimeout(first);
      clearInterval(ticker);
    };
  }, [isLocked, seconds]);

  return { isLocked, secondsLeft: isLocked ? left : 0, lock: () => setIsLocked(true) };
}
