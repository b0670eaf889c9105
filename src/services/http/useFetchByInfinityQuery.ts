import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
  useInfiniteQuery,
} from '@tanstack/react-query';
import type { AxiosError } from 'axios';

import { RequestMethodEnum } from '#/services/endpoints/endpoints';

import { RETRIES } from '../query/queryClient';
import { useRest } from '../query/Rest';
import { type Listed, showable } from './answerShape';
import type { ApiResponse } from './apiResponse';
import { send } from './httpClient';
import type { QueryRequest } from './answerQuery';
import { useKeptFailure } from './useKeptFailure';

/** A page is a list of items, or one record that holds them. */
type Page<T> = ApiResponse<T | T[]>;
type Pages<T> = InfiniteData<Page<T>, number>;

type CacheOptions<T> = Omit<
  UseInfiniteQueryOptions<Page<T>, AxiosError, Pages<T>, QueryKey, number>,
  'queryFn' | 'retry' | 'retryDelay' | 'select' | 'initialPageParam' | 'getNextPageParam'
> & {
  /** The number of the next page, if there is one. */
  getNextPageParam?: (lastPage: Page<T>, pages: unknown[]) => number | undefined;
};

/**
 * A list that grows page by page. `data.pages` holds the items of all loaded pages in one list.
 * The path must already end in a query string: the page number is added to it.
 */
export function useFetchByInfinityQuery<T>({
  method = RequestMethodEnum.GET,
  path,
  params,
  needs,
  getNextPageParam = nextPage,
  ...options
}: QueryRequest & Listed<T> & CacheOptions<T>): UseInfiniteQueryResult<
  InfiniteData<T, number>,
  AxiosError
> {
  const query = useInfiniteQuery({
    ...options,
    ...useRest(options),
    queryFn: ({ pageParam, signal }) =>
      send<T | T[]>({ method, url: `${path}&pageNo=${pageParam}`, data: params, signal }),
    initialPageParam: 1,
    getNextPageParam,
    select: ({ pages, pageParams }) => ({
      pages: pages.flatMap((page) => showable(page.data, needs) ?? []),
      pageParams,
    }),
    ...RETRIES,
  });
  const failure = useKeptFailure(query);
  return query.isPending && failure ? { ...query, ...failure } : query;
}

const nextPage = ({ pagination }: ApiResponse, pages: unknown[]) =>
  pagination && pagination.pageNo < pagination.totalPageCount ? pages.length + 1 : undefined;
