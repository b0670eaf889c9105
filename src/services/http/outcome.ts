import { forThisSession } from '#/services/session/currentSession';

import type { ApiResponse } from './apiResponse';

/** What has become of what must happen once, as an order or a payment. */
export type Outcome<T, Refusal> =
  | { state: 'done'; data: T }
  | { state: 'refused'; failure: Refusal }
  /** It may have happened, or still happen. */
  | { state: 'unknown' };

/** What a look for the record of such a deed has brought. "unknown": the records were not to be had. */
export type Finding = 'found' | 'not found' | 'unknown';

export interface Deed<T, Refusal> {
  send: () => Promise<ApiResponse<T>>;
  /** Whether an answer says that it is done. If not, nobody knows. */
  accepts?: (data: T) => boolean;
  /** Why the service has refused it; nothing where nobody knows what became of it. */
  refusalOf: (error: unknown) => Refusal | undefined;
}

/** Sends it, and says what the answer tells of it. Where that is unknown, its record has to be looked for. */
export async function outcomeOf<T, Refusal>({
  send,
  accepts = Boolean,
  refusalOf,
}: Deed<T, Refusal>): Promise<Outcome<T, Refusal>> {
  try {
    const { data } = await send();
    return accepts(data) ? { state: 'done', data } : { state: 'unknown' };
  } catch (error) {
    const failure = refusalOf(error);
    return failure === undefined ? { state: 'unknown' } : { state: 'refused', failure };
  }
}

/** How long the service may still be at it once the connection has broken: as long as any call may take. */
const AFTERMATH = 30_000;
const PAUSE = 2000;
/** No look takes so long: then the app was asleep, or the phone's clock was set. */
const ASLEEP = 10_000;

/**
 * Looks again and again for the record of a deed whose outcome nobody knows, until it is found or the service can't be at
 * it any more, and gives what the last look has brought. `onDoubt` is called once, when people have waited for a while.
 */
export async function findRecord(
  look: () => Promise<Finding>,
  onDoubt?: () => void,
): Promise<Finding> {
  let finding = await forThisSession(look());
  let searched = 0;
  for (let looks = 1; finding !== 'found' && searched < AFTERMATH; looks += 1) {
    if (looks === 2) onDoubt?.();
    const begun = Date.now();
    finding = await forThisSession(after(PAUSE).then(look));
    const time = Date.now() - begun;
    // After a sleep the answer may be as old as that: the time begins anew.
    searched = Math.abs(time) < ASLEEP ? searched + time : 0;
  }
  return finding;
}

const after = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
