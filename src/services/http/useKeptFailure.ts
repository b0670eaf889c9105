import type { UseQueryResult } from '@tanstack/react-query';
import type { AxiosError } from 'axios';
import { useState } from 'react';

const FAILED = {
  status: 'error',
  isError: true,
  isLoadingError: true,
  isPending: false,
  isLoading: false,
  isInitialLoading: false,
} as const;

/**
 * As long as there is no answer, the library calls each try the first. But only the first look of a page may cover it:
 * later tries run unseen, and this is what the page goes on to show. `isFetching` tells of all tries.
 *
 * It stays the same failure meanwhile: what waits for the next one goes by `errorUpdateCount`.
 */
export function useKeptFailure(query: UseQueryResult<unknown, AxiosError>) {
  const [failure, setFailure] = useState<AxiosError>();
  if (query.isLoadingError && query.error !== failure) setFailure(query.error);
  const isLaterTry = query.isPending && query.isFetchedAfterMount;
  return isLaterTry && failure ? { ...FAILED, error: failure } : undefined;
}
