import { useEffect, useEffectEvent, useRef } from 'react';

import { doubtWithout, noteUntil } from './data/orderLock';

/** Runs what a page asks the card network, and tells when people have left the page and the network has answered. */
export function useNetworkStep(onLeave?: () => void) {
  const answer = useRef<Promise<unknown>>(undefined);
  const end = useRef<Promise<void>>(undefined);
  const isGone = useRef(false);

  const leave = useEffectEvent(() => {
    isGone.current = true;
    // The network may be taking their money; or it never answers, since its page is gone.
    if (onLeave && answer.current) doubtWithout(answer.current);
    void Promise.resolve(end.current)
      .catch(() => undefined)
      .then(onLeave);
  });
  useEffect(() => () => leave(), []);

  return {
    /** Asks, and goes on with what has come of it, also for people who have left. */
    ask: <T>(
      question: () => Promise<T>,
      goOn: (result: T) => Promise<void>,
      onFault: (error: unknown) => void,
    ): Promise<void> => {
      const asked = question();
      answer.current = asked;
      if (onLeave) noteUntil(asked);
      end.current = asked.then(goOn, onFault);
      return end.current;
    },
    isLeft: () => isGone.current,
  };
}
