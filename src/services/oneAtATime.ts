import { perSession } from './session/currentSession';
import { underWay } from './underWay';

/**
 * Lets one piece of work run at a time: what is started while another runs doesn't run, and gives nothing. So a
 * second press does nothing, whatever the screen shows.
 *
 *     const addOnce = oneAtATime();
 *     const answer = await addOnce(() => send(item));
 */
export function oneAtATime() {
  const turn = perSession(() => ({ isTaken: false }));
  return async <T>(work: () => Promise<T>): Promise<T | undefined> => {
    const mine = turn();
    if (mine.isTaken) return undefined;
    mine.isTaken = true;
    try {
      return await underWay(work);
    } finally {
      mine.isTaken = false;
    }
  };
}
