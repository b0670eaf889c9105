import { useEffect, useEffectEvent, useRef } from 'react';

import { inTime } from '#/platform/inTime';

/**
 * How long people who have left a page of the card network wait for its answer before they may order again, in
 * milliseconds. The network may be taking their money; or it never answers, since its page is gone.
 */
const PATIENCE = 10_000;

/** Runs what a page asks the card network, and tells when people have left the page and the network has answered. */
export function useNetworkStep(onLeave?: () => void) {
  const asked = useRef<Promise<unknown>>(undefined);
  const isGone = useRef(false);

  const leave = useEffectEvent(() => {
    isGone.current = true;
    void inTime(Promise.resolve(asked.current), PATIENCE)
      .catch(() => undefined)
      .then(onLeave);
  });
  useEffect(() => () => leave(), []);

  return {
    ask: <T>(work: () => Promise<T>): Promise<T> => {
      const answer = work();
      asked.current = answer;
      return answer;
    },
    isLeft: () => isGone.current,
  };
}
