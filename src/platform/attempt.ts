/** The action's result, or nothing when it fails. */
export function attempt<T>(action: () => T): T | undefined {
  try {
    return action();
  } catch {
    return undefined;
  }
}

/** Tells an outside service something. One that fails or is not set up costs the user nothing. */
export function report(call: () => unknown): void {
  Promise.resolve(attempt(call)).catch(() => undefined);
}

/** An event that takes lists of the back end apart. A malformed one is not reported, and nobody notices. */
export const quietly =
  <Values extends unknown[]>(event: (...values: Values) => void) =>
  (...values: Values): void =>
    report(() => event(...values));
