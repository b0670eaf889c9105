import { forThisSession, perSession } from './session/currentSession';

/**
 * Runs pieces of work one after the other, in the order in which they were asked for. A failure stops none of the
 * next. What still waits at a sign-out never runs: it would be done in somebody else's name.
 *
 *     const oneByOne = inTurn();
 *     await oneByOne(() => send(change));
 */
export function inTurn() {
  const queue = perSession(() => ({ last: Promise.resolve<unknown>(undefined) }));
  return <T>(work: () => Promise<T>): Promise<T> => {
    const mine = queue();
    const run = forThisSession(mine.last).then(work, work);
    mine.last = run;
    return run;
  };
}
