import { perSession } from './session/currentSession';

/**
 * Runs pieces of work one after the other, in the order in which they were asked for. A failure stops none of the
 * next.
 *
 *     const oneByOne = inTurn();
 *     await oneByOne(() => send(change));
 */
export function inTurn() {
  const queue = perSession(() => ({ last: Promise.resolve<unknown>(undefined) }));
  return <T>(work: () => Promise<T>): Promise<T> => {
    const mine = queue();
    const run = mine.last.then(work, work);
    mine.last = run;
    return run;
  };
}
