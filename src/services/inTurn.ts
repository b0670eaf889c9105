/**
 * Runs pieces of work one after the other, in the order in which they were asked for. A failure stops none of the
 * next.
 *
 *     const oneByOne = inTurn();
 *     await oneByOne(() => send(change));
 */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => Promise<T>): Promise<T> => {
    const run = last.then(work, work);
    last = run;
    return run;
  };
}
