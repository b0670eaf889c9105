import { isAxiosError, isCancel } from 'axios';

import { hasText } from '#/i18n/translate';
import { ResponseStatusEnum } from '#/services/endpoints/endpoints';

import { isRecord } from './answerShape';
import type { ApiResponse } from './apiResponse';

// What has become of a call is one of three. "Done": it resolves, to the answer's body. "Refused": it rejects, and
// `refusalOf` gives the body with the reason. "Unknown": it rejects without a refusal, and may have done its work all the
// same. So as a rule what changes something goes through `settle`, which finds out. Orders and payments, which may take
// long and must not happen twice, go through `outcomeOf`, and are looked for until it is known.

/** Every answer of the back end is a record, or empty. Any other text comes from a machine on the way, or is cut off. */
export const isAnswer = (body: unknown): boolean =>
  isRecord(body) || body === undefined || body === null || body === '';

/** A reason for which the app has a text of its own; the general one is no reason. */
const isKnownReason = (reason: string) => reason !== 'unExpectedError' && hasText(`BE.${reason}`);

/** The status codes by which a machine on the way says that it has not passed a call on, or not waited for its end. */
const NOT_PASSED_ON = [408, 425, 429];

const answerOf = (error: unknown) => (isAxiosError<unknown>(error) ? error.response : undefined);

/**
 * The body with which the back end has refused a call; nothing where nobody knows what became of it. A service that has
 * failed inside (5xx) may have done the work before: only a reason that the app knows says that it has not.
 */
export function refusalOf<Body extends object = ApiResponse>(
  error: unknown,
  isKnown: (body: Partial<Body>) => boolean = ({ message }: { message?: unknown }) =>
    typeof message === 'string' && isKnownReason(message),
): Partial<Body> | undefined {
  const { status, data } = answerOf(error) ?? {};
  if (status === ResponseStatusEnum.Error401) return bodyOfFailure<Body>(error);
  if (status === undefined || NOT_PASSED_ON.includes(status) || !isAnswer(data)) return undefined;
  const body = bodyOfFailure<Body>(error);
  return status < 500 || isKnown(body) ? body : undefined;
}

/** What the back end has said with a failure, also where it may have done the work all the same. Empty without an answer. */
export function bodyOfFailure<Body extends object = ApiResponse>(error: unknown): Partial<Body> {
  const data = answerOf(error)?.data;
  return isRecord(data) ? data : {};
}

/** Nobody waits for the answer any more, or somebody has signed in before it came. */
export const isGivenUp = (error: unknown): boolean => isCancel(error);

/** Nobody knows what became of the call. Who has given it up doesn't ask. */
export const hasNoAnswer = (error: unknown): boolean => !isGivenUp(error) && !refusalOf(error);

/** The token was not accepted, so nothing was done. */
export const isUnauthorised = (error: unknown): boolean =>
  answerOf(error)?.status === ResponseStatusEnum.Error401;

/** The answer names a reason that the app has a text for. */
export const namesReason = (error: unknown): boolean => {
  const { message }: { message?: unknown } = bodyOfFailure(error);
  return typeof message === 'string' && isKnownReason(message);
};

/** The back end says that there is no such thing, or not any more. */
export const isGone = (error: unknown): boolean =>
  refusalOf(error) !== undefined && [400, 404].includes(answerOf(error)?.status ?? 0);

type NotDone = false | null | undefined;

/**
 * Has something done once. Where the answer got lost, or lacks what was asked for, `look` finds out: it gives what the
 * call would have given, or whether it was done. Nothing and `false` say that it wasn't, and then the call has failed.
 *
 *     const address = await settle(() => add(fields), () => findSaved(fields));
 */
export async function settle<T>(
  call: () => Promise<T | NotDone>,
  look: () => Promise<T | NotDone>,
): Promise<T> {
  let failure: unknown = new Error('The answer lacks what was asked for');
  const answer = await call().catch((error) => {
    if (!hasNoAnswer(error)) throw error;
    failure = error;
  });
  const outcome = answer || (await look());
  if (!outcome) throw failure;
  return outcome;
}

/** For a call that does no harm twice: it looks by asking again. */
export const untilAnswered = <T>(call: () => Promise<T>): Promise<T> => settle(call, call);
