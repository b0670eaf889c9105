import type { QueryFilters } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Has everything asked again that a change has made old. An answer that is under way by then is from before it, and
 * never counts: whoever waits for it gets the next one. By itself the library would keep a first look, and whatever no
 * page shows.
 */
export function refreshAfterChange(
  changed: Pick<QueryFilters, 'queryKey' | 'exact'>,
): Promise<void> {
  queryClient
    .getQueryCache()
    .findAll({ ...changed, fetchStatus: 'fetching' })
    .filter((query) => query.state.data === undefined || !query.isActive())
    .forEach((query) => {
      void query.cancel({ silent: true });
      query.fetch().catch(() => undefined);
    });
  return queryClient.invalidateQueries(changed);
}
