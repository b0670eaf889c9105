import { useDeferredValue } from 'react';

import { EmptyPage, type EmptyPageProps } from '../EmptyPage/EmptyPage';
import { InfinityScroll, type InfinityScrollProps } from '../InfinityScroll/InfinityScroll';
import { useVeil } from '../Loading/veil';
import { FailedPage } from '../TroublePage/FailedPage';

/** What `useFetchByInfinityQuery` gives, as far as a list needs it. */
export interface PagedQuery<Item> {
  data: { pages: Item[] } | undefined;
  isLoading: boolean;
  isError: boolean;
  isRefetching: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  hasNextPage: boolean;
  refetch: () => unknown;
  fetchNextPage: () => unknown;
}

type OwnProps =
  | 'data'
  | 'hasNextPage'
  | 'onEndReached'
  | 'isFetchingNextPage'
  | 'hasNextPageFailed'
  | 'isRefetching';

interface QueryListProps<Item> extends Omit<InfinityScrollProps<Item>, OwnProps> {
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
