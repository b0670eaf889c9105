import { type UseQueryOptions, type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { type RequestMethod, RequestMethodEnum } from '#/services/endpoints/endpoints';

import { useRest } from '../query/Rest';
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
  select,
  ...options
}: QueryRequest & Checked & CacheOptions<T>): UseQueryResult<T, AxiosError> {
  return useQuery({
    ...options,
    ...useRest(options),
    queryFn: async ({ signal }) => {
      const body = await send<T>({ method, url: path, data: params, signal });
      if (accepts && !accepts(body.data)) throw new Error(`Malformed answer: ${path}`);
      return body;
    },
    select: (body) => (select ? select(body) : body).data,
    retry: false,
  });
}

/** The same, but with the whole body: `data` and the block that tells which page it is. */
export function useFetchByQueryForPagination<T>({
  method = RequestMethodEnum.GET,
  path,
  params,
  ...options
}: QueryRequest & CacheOptions<T>): UseQueryResult<ApiResponse<T>, AxiosError> {
  return useQuery({
    ...options,
    ...useRest(options),
    queryFn: ({ signal }) => send<T>({ method, url: path, data: params, signal }),
    retry: false,
  });
}
