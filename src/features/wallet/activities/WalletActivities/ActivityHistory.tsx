import { useVeil } from '#/ui/Loading/veil';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { useWalletActivitiesQueryWithPagination } from '../../data/walletActivities';
import { walletActivitiesFilterAgainEvent } from '../activityEvents';
import { WalletActivitiesView, type WalletActivitiesViewProps } from './WalletActivitiesView';
import { WalletEmptyTransaction } from './WalletEmptyTransaction';

type ViewProps = Pick<
  WalletActivitiesViewProps,
  'page' | 'walletType' | 'currencyCode' | 'onRefetch'
>;

interface ActivityHistoryProps extends ViewProps {
  query: ReturnType<typeof useWalletActivitiesQueryWithPagination>;
  /** Leads to other rows; absent where nothing narrows them. */
  onPressFilter?: () => void;
}

/** The whole history of a wallet, or why there is none to show. */
export function ActivityHistory({ query, onPressFilter, ...view }: ActivityHistoryProps) {
  const { data, isError, isPending, isLoading, refetch } = query;
  const rows = data?.pages.flatMap(({ results }) => results ?? []) ?? [];
  useVeil(isLoading);
  useWhenSeenAgain(() => {
    // Whoever has scrolled on reads on: so many pages would take too long.
    if (isError || data?.pages.length === 1) void refetch({ cancelRefetch: false });
  });

  if (rows.length === 0 && isError) return <FailedPage onRetry={refetch} />;
  if (rows.length === 0 && !isPending) {
    const filterAgain = () => {
      walletActivitiesFilterAgainEvent(view.page);
      onPressFilter?.();
    };
    return <WalletEmptyTransaction onPressFilter={onPressFilter && filterAgain} />;
  }
  return (
    <WalletActivitiesView
      walletActivities={rows}
      hasNextPage={query.hasNextPage}
      isFetchingNextPage={query.isFetchingNextPage}
      hasNextPageFailed={query.isFetchNextPageError}
      isRefetching={query.isFetching}
      onFetchNextPage={query.fetchNextPage}
      onRetry={query.isRefetchError ? refetch : undefined}
      {...view}
    />
  );
}
