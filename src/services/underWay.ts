import { queryClient } from './query/queryClient';
import { markSession } from './session/currentSession';

/** Each tells whether the session for which it runs still lasts. Nobody hears of the end of the others' work. */
const running = new Set<() => boolean>();

/** Runs what must not be cut off before it is settled, as an order and whatever moves money. */
export async function underWay<T>(work: () => Promise<T>): Promise<T> {
  const isSameSession = markSession();
  running.add(isSameSession);
  try {
    return await work();
  } finally {
    running.delete(isSameSession);
  }
}

/** Whether the app is changing anything, or finding out what has become of a change. */
export const isAnythingUnderWay = (): boolean =>
  queryClient.isMutating() > 0 || [...running].some((isSameSession) => isSameSession());
