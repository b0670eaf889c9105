/** Each sign-in and each sign-out begins another session. */
let current = 0;

export const beginSession = (): void => void current++;

/**
 * Returns what tells whether the session of now still lasts. What was asked for one session is no answer for the
 * next: it would sign out who has just signed in, or the other way round.
 *
 *     const isSameSession = markSession();
 *     const tokens = await renew();
 *     if (isSameSession()) keep(tokens);
 */
export function markSession(): () => boolean {
  const marked = current;
  return () => marked === current;
}
