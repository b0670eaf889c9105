import { notifyManager, type Query } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

import { queryClient } from './queryClient';

/**
 * Whether any query of a kind is being asked now. Unlike the library's count it draws its page again only when that
 * changes, not with each answer of many.
 */
export const useIsAsking = (isMeant: (query: Query) => boolean): boolean =>
  useSyncExternalStore(onChange, () => queryClient.isFetching({ predicate: isMeant }) > 0);

const onChange = (listener: () => void) =>
  queryClient.getQueryCache().subscribe(notifyManager.batchCalls(listener));
