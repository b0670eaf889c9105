import type { ReactNode } from 'react';

import { EmptyPage, type EmptyPageProps } from '../EmptyPage/EmptyPage';
import { useShortVeil, useVeil } from '../Loading/veil';
import { FailedPage } from '../TroublePage/FailedPage';

/** What the query hooks give, as far as a page needs it. */
interface Query<Data> {
  data: Data | undefined;
  isFetching: boolean;
  isError: boolean;
  refetch: () => unknown;
}

interface QueryViewProps<Data> {
  query: Query<Data>;
  /** Shown for an answer that holds nothing. Without it, such an answer is drawn like any other. */
  empty?: EmptyPageProps;
  children: (data: Data) => ReactNode;
}

/** A page that shows one answer of the back end, and what there is to say while there is none. */
export function QueryView<Data>({ query, empty, children }: QueryViewProps<Data>) {
  const { data, isFetching, isError, refetch } = query;
  // Later tries run unseen. Who has pressed for one sees it: that is up to the button.
  const isFirstLook = isFetching && !isError;
  useVeil(isFirstLook && data === undefined);
  useShortVeil(isFirstLook);

  if (data === undefined) return isError && <FailedPage onRetry={refetch} />;
  return empty && isEmpty(data) ? <EmptyPage {...empty} /> : children(data);
}

const isEmpty = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);
