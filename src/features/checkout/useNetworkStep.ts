import { useEffect, useEffectEvent, useRef } from 'react';

import { noteNetworkQuestion } from './data/networkMoney';
import { doubtPaymentIfSilent } from './data/orderLock';

/**
 * For a page that asks the card network something, by the `ask` that it returns. With `onLeave` that is a payment:
 * `onLeave` is called once the page has closed and the payment has ended, also after a success.
 */
export function useNetworkStep(onLeave?: () => void) {
  const asked = useRef<{ answer: Promise<unknown>; end: Promise<void> }>(undefined);
  const isGone = useRef(false);

  const leave = useEffectEvent(() => {
    isGone.current = true;
    const { answer, end } = asked.current ?? {};
    // The network may be taking their money; or it never answers, since its page is gone.
    if (onLeave && answer) doubtPaymentIfSilent(answer);
    void Promise.resolve(end)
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
      const answer = question();
      if (onLeave) noteNetworkQuestion(answer);
      const end = answer.then(goOn, onFault);
      asked.current = { answer, end };
      return end;
    },
    isLeft: () => isGone.current,
  };
}
