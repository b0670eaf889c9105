import { markSession } from './session/currentSession';
import { underWay } from './underWay';

/**
 * Lets one piece of work run at a time: what is started while another runs doesn't run, and gives nothing. So a
 * second press does nothing, whatever the screen shows.
 *
 *     const addOnce = oneAtATime();
 *     const answer = await addOnce(() => send(item));
 */
export function oneAtATime() {
  let isRunning = () => false;
  return async <T>(work: () => Promise<T>): Promise<T | undefined> => {
    if (isRunning()) return undefined;
    // Who signs out stands in nobody's way: what they had begun may never hear of its end.
    const isMine = (isRunning = markSession());
    try {
      return await underWay(work);
    } finally {
      if (isRunning === isMine) isRunning = () => false;
    }
  };
}
