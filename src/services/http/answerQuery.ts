import { queryOptions, useQuery } from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { inTime } from '#/platform/inTime';
import { type RequestMethod, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { queryClient, RETRIES } from '#/services/query/queryClient';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

import { type Listed, showable } from './answerShape';
import type { ApiResponse } from './apiResponse';
import { send } from './httpClient';

export interface QueryRequest {
  method?: RequestMethod;
  path: string;
  /**
   * Sent as the body. A GET carries its parameters in the path. A function is called for each request: it knows what is
   * true by then.
   */
  params?: unknown;
}

interface Checked {
  /** What the app cannot do without is looked at before anybody reads it: any other answer is a failure. */
  accepts?: (data: unknown) => boolean;
}

export type Question<T> = QueryRequest & Checked & Listed<T> & { queryKey: readonly unknown[] };

/**
 * Describes an answer of the back end once, for all who need it: `useFetchByQuery` asks for it as long as a page shows
 * it, `useAnswer` and `readAnswer` only look at what is there, and `fetchAnswer` asks now.
 *
 *     export const walletList = answerQuery<WalletListResult>({ queryKey: …, path: … });
 */
export const answerQuery = <T>({
  queryKey,
  method = RequestMethodEnum.GET,
  path,
  params,
  accepts,
  needs,
}: Question<T>) =>
  queryOptions<ApiResponse<T>, AxiosError>({
    queryKey,
    queryFn: async ({ signal }) => {
      const sent: unknown = typeof params === 'function' ? params() : params;
      const body = await send<T>({ method, url: path, data: sent, signal });
      const data = showable(body.data, needs);
      if (accepts && !accepts(data)) throw new Error(`Malformed answer: ${path}`);
      return { ...body, data };
    },
    ...RETRIES,
  });

export type AnswerQuery<T> = ReturnType<typeof answerQuery<T>>;

/** The answer for a component that is drawn again when it changes, but never asks for it. */
export const useAnswer = <T>(query: AnswerQuery<T>): T | undefined =>
  useQuery({ ...query, enabled: false, select: ({ data }) => data }).data;

/** The answer that the app has now. */
export const readAnswer = <T>({ queryKey }: AnswerQuery<T>): T | undefined =>
  queryClient.getQueryData<ApiResponse<T>>(queryKey)?.data;

/**
 * Asks now, for whoever has reason to doubt what the app shows, and keeps the answer for every page. It fails when there
 * is none within the time, in milliseconds.
 */
export async function fetchAnswer<T>(query: AnswerQuery<T>, patience = Infinity): Promise<T> {
  const { queryKey } = query;
  // An answer that is under way may be older than the doubt. Whoever waits for it gets this one instead.
  void queryClient.cancelQueries({ queryKey, exact: true }, { silent: true, revert: false });
  const answer = queryClient.fetchQuery({ ...query, staleTime: 0 });
  const { data } = await (patience === Infinity ? answer : inTime(answer, patience));
  return data;
}

/** Whether the last look has brought the answer that the app has, and no other is due or under way. */
export function isCurrent({ queryKey }: { queryKey: readonly unknown[] }): boolean {
  const state = queryClient.getQueryState(queryKey);
  return state?.status === 'success' && state.fetchStatus === 'idle' && !state.isInvalidated;
}

/** Reads again, for every page that shows it, what may have changed. */
export const refreshAnswer = <T>({ queryKey }: AnswerQuery<T>): void =>
  void refreshAfterChange({ queryKey });

/** Keeps what is true after a success, also where reading it again fails. */
export function changeAnswer<T>(query: AnswerQuery<T>, change: (now: T) => T): void {
  queryClient.setQueryData<ApiResponse<T>>(
    query.queryKey,
    (body) => body && { ...body, data: change(body.data) },
  );
  refreshAnswer(query);
}
