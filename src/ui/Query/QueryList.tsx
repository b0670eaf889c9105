import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useDeferredValue } from 'react';

import { EmptyPage, type EmptyPageProps } from '../EmptyPage/EmptyPage';
import { InfinityScroll, type InfinityScrollProps } from '../InfinityScroll/InfinityScroll';
import { useVeil } from '../Loading/veil';
import { FailedPage } from '../TroublePage/FailedPage';

export type PagedQuery<Item> = UseInfiniteQueryResult<{ pages: Item[] }>;

interface QueryListProps<Item> extends Omit<InfinityScrollProps<Item>, 'data'> {
  query: PagedQuery<Item>;
  /** Shown when the list holds nothing. */
  empty?: EmptyPageProps;
}

/** A long list that comes in pages and can be pulled for a fresh one. */
export function QueryList<Item>({ query, empty, ...listProps }: QueryListProps<Item>) {
  useVeil(query.isLoading);
  // The next page comes while people scroll: its rows are prepared in the time that scrolling leaves.
  const shown = useDeferredValue(query.data) ?? query.data;

  if (!shown || !query.data) return query.isError && <FailedPage onRetry={query.refetch} />;
  const isPreparing = shown.pages.length < query.data.pages.length;
  return (
    <InfinityScroll
      onRefresh={query.refetch}
      ListEmptyComponent={empty && <EmptyPage {...empty} />}
      {...listProps}
      data={shown.pages}
      hasNextPage={query.hasNextPage}
      onEndReached={query.fetchNextPage}
      isFetchingNextPage={query.isFetchingNextPage || isPreparing}
      hasNextPageFailed={query.isFetchNextPageError}
      isRefetching={query.isRefetching}
    />
  );
}
