import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { type RequestMethod, RequestMethodEnum } from '#/services/endpoints/endpoints';

import { RETRIES } from '../query/queryClient';
import { useRest } from '../query/Rest';
import { type Listed, showable } from './answerShape';
import type { ApiResponse } from './apiResponse';
import { send } from './httpClient';

export interface QueryRequest {
  method?: RequestMethod;
  path: string;
  /** Sent as the body. A GET carries its parameters in the path. */
  params?: unknown;
}

interface Checked {
  /** What the app cannot do without is looked at before anybody reads it: any other answer is a failure. */
  accepts?: (data: unknown) => boolean;
}

type CacheOptions<T> = Omit<
  UseQueryOptions<ApiResponse<T>, AxiosError, ApiResponse<T>>,
  'queryFn' | 'retry' | 'retryDelay'
>;

/**
 * Asks the back end and gives the answer's `data`. The cache keeps the whole body, and so does a
 * selection of the caller's: it takes a body and returns one.
 */
export function useFetchByQuery<T>({
  method = RequestMethodEnum.GET,
  path,
  params,
  accepts,
  needs,
  select,
  ...options
}: QueryRequest & Checked & Listed<T> & CacheOptions<T>): UseQueryResult<T, AxiosError> {
  return useQuery({
    ...options,
    ...useRest(options),
    queryFn: async ({ signal }) => {
      const body = await send<T>({ method, url: path, data: params, signal });
      const data = showable(body.data, needs);
      if (accepts && !accepts(data)) throw new Error(`Malformed answer: ${path}`);
      return { ...body, data };
    },
    select: (body) => (select ? select(body) : body).data,
    ...RETRIES,
  });
}

/** The same, but with the whole body: `data` and the block that tells which page it is. */
export function useFetchByQueryForPagination<T>({
  method = RequestMethodEnum.GET,
  path,
  params,
  needs,
  ...options
}: QueryRequest & Listed<T> & CacheOptions<T>): UseQueryResult<ApiResponse<T>, AxiosError> {
  return useQuery({
    ...options,
    ...useRest(options),
    queryFn: async ({ signal }) => {
      const body = await send<T>({ method, url: path, data: params, signal });
      return { ...body, data: showable(body.data, needs) };
    },
    ...RETRIES,
  });
}
