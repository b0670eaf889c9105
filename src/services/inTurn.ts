import { markSession } from './session/currentSession';

/**
 * Runs pieces of work one after the other, in the order in which they were asked for. A failure stops none of the
 * next.
 *
 *     const oneByOne = inTurn();
 *     await oneByOne(() => send(change));
 */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  let isSameSession = markSession();
  return <T>(work: () => Promise<T>): Promise<T> => {
    // Nobody waits for who has signed out: what they had begun may never hear of its end.
    if (!isSameSession()) last = Promise.resolve();
    isSameSession = markSession();
    const run = last.then(work, work);
    last = run;
    return run;
  };
}
