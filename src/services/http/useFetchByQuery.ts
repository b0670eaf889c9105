import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { useRest } from '../query/Rest';
import { answerQuery, type AnswerQuery, type Question } from './answerQuery';
import type { ApiResponse } from './apiResponse';
import { useKeptFailure } from './useKeptFailure';

type CacheOptions<T> = Omit<
  UseQueryOptions<ApiResponse<T>, AxiosError, ApiResponse<T>>,
  'queryKey' | 'queryFn' | 'retry' | 'retryDelay'
>;

/** Either the description of the answer, or one that was made before and is shared. */
type Asked<T> = (Question<T> | AnswerQuery<T>) & CacheOptions<T>;

/**
 * Asks the back end and gives the answer's `data`. The cache keeps the whole body, and so does a
 * selection of the caller's: it takes a body and returns one.
 */
export function useFetchByQuery<T>({ select, ...asked }: Asked<T>): UseQueryResult<T, AxiosError> {
  const query = useQuery({
    ...useAsked(asked),
    select: (body) => (select ? select(body) : body).data,
  });
  const failure = useKeptFailure(query);
  return query.isPending && failure ? { ...query, ...failure } : query;
}

/** The same, but with the whole body: `data` and the block that tells which page it is. */
export function useFetchByQueryForPagination<T>(
  asked: Asked<T>,
): UseQueryResult<ApiResponse<T>, AxiosError> {
  const query = useQuery(useAsked(asked));
  const failure = useKeptFailure(query);
  return query.isPending && failure ? { ...query, ...failure } : query;
}

/** Whether a page has its answer, good or bad, or doesn't ask. What was there before it opened doesn't count. */
export const isSettled = (query: Pick<UseQueryResult, 'isEnabled' | 'isFetchedAfterMount'>) =>
  !query.isEnabled || query.isFetchedAfterMount;

function useAsked<T>(asked: Asked<T>) {
  const query = 'path' in asked ? answerQuery<T>(asked) : asked;
  return { ...asked, ...useRest(asked), queryFn: query.queryFn, retry: query.retry };
}
