import { inTime } from '#/platform/inTime';
import { getItemFromStorage } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

/** How requests show who sends them; none without a token. */
export function authorization(): string | undefined {
  const token = getItemFromStorage(StorageKeyEnum.Token);
  return token ? `Bearer ${token}` : undefined;
}

/** The authorization header of the last request that was answered with 401. */
let refused: { authorization: unknown } | undefined;

/** What the last refusal has set off. */
let renewal: Promise<void> | undefined;

let renew: (() => Promise<void>) | undefined;

export function noteRefused(shown: unknown): void {
  refused = { authorization: shown };
  renewal = renew?.();
}

/** Calls the function after each request that was answered with 401. There is one listener, which never rejects. */
export function onRefusal(listener: () => Promise<void>): () => void {
  renew = listener;
  return () => (renew = undefined);
}

/** Whether the back end has refused the token that stands in the store now. */
export const isRefused = (): boolean =>
  refused !== undefined && refused.authorization === authorization();

/** Nobody waits longer for a new token, in milliseconds. */
const LONGEST_WAIT = 10_000;

/**
 * For who got a 401: nothing was done, and the tokens are being renewed. Waits for that, and tells whether the request
 * may go out again. `isSameSession` was marked before it went out: nobody sends what another user has asked for.
 */
export async function isTokenRenewed(isSameSession: () => boolean): Promise<boolean> {
  await inTime(Promise.resolve(renewal), LONGEST_WAIT).catch(() => undefined);
  return isSameSession() && !isRefused();
}
