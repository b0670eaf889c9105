/** How far the service's clock is ahead of the phone's, in milliseconds: people set theirs as they like. */
let ahead = 0;

/** Takes the `Date` that an answer carries. A browser may hide it. */
export function noteServiceTime(date: unknown): void {
  const time = Date.parse(String(date));
  if (time) ahead = time - Date.now();
}

/** The moment of now as the service's records have it, in milliseconds. It can lag a second behind, but never runs ahead. */
export const serviceTime = (): number => Date.now() + ahead;
