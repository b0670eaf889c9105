/** How far the service's clock is ahead of the phone's, in milliseconds: people set theirs as they like. */
let ahead = 0;

/** Takes the `Date` that an answer carries, and the `Age` in seconds of one out of a cache. A browser may hide them. */
export function noteServiceTime(date: unknown, age: unknown = 0): void {
  const time = Date.parse(String(date)) + Number(age) * 1000;
  if (time) ahead = time - Date.now();
}

/** The moment of now as the service's records have it, in milliseconds. It can lag a second behind, but never runs ahead. */
export const serviceTime = (): number => Date.now() + ahead;
