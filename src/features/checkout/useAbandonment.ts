import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Notices when a page goes before its work is done: by an icon, the back key or a swipe. Gives what says that it is
 * done.
 */
export function useAbandonment(onAbandon?: () => void) {
  const isDone = useRef(false);
  const leave = useEffectEvent(() => {
    if (isDone.current) return;
    isDone.current = true;
    onAbandon?.();
  });
  useEffect(() => () => leave(), []);

  return {
    /** Also when the user has left. */
    isOver: () => isDone.current,
    finish: () => {
      isDone.current = true;
    },
  };
}
