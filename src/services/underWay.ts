import { queryClient } from './query/queryClient';
import { perSession } from './session/currentSession';

const running = perSession(() => new Set<object>());

/** Runs what must not be cut off before it is settled, as an order and whatever moves money. */
export async function underWay<T>(work: () => Promise<T>): Promise<T> {
  const ofThisSession = running();
  const run = {};
  ofThisSession.add(run);
  try {
    return await work();
  } finally {
    ofThisSession.delete(run);
  }
}

/** Whether the app is changing anything, or finding out what has become of a change. */
export const isAnythingUnderWay = (): boolean => queryClient.isMutating() > 0 || running().size > 0;
