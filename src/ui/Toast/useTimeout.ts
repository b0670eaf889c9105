/*
 * Keeps the timer's id in a ref, so that a restart, a cancel and the unmount all reach the same
 * pending callback.
 */
import { useEffect, useRef, useState } from 'react';

/** One timer that starts anew each time, and ends with its owner. */
export function useTimeout(callback: () => void, delay = 0) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isActive, setIsActive] = useState(false);

  useEffect(() => () => clearTimeout(timer.current), []);

  const clearTimer = () => {
    clearTimeout(timer.current);
    setIsActive(false);
  };
  const startTimer = () => {
    clearTimeout(timer.current);
    setIsActive(true);
    // Callback and delay stay those of the render that started it.
    timer.current = setTimeout(() => {
      setIsActive(false);
      callback();
    }, delay);
  };

  return { isActive, startTimer, clearTimer };
}
