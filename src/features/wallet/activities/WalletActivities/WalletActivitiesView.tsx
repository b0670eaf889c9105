import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';
import { useVeil } from '#/ui/Loading/veil';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { useWalletActivitiesQueryWithPagination } from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import { walletActivitiesFilterAgainEvent } from '../activityEvents';
import { ActivityRow } from './ActivityRow';
import { WalletEmptyTransaction } from './WalletEmptyTransaction';

interface WalletActivitiesViewProps {
  query: ReturnType<typeof useWalletActivitiesQueryWithPagination>;
  /** As what is pressed here is reported. */
  page: string;
  walletType?: WalletType;
  currencyCode?: string;
  onRefetch: () => void;
  /** Leads to other rows; absent where nothing narrows them. */
  onPressFilter?: () => void;
}

/** The whole history of a wallet. */
export function WalletActivitiesView({
  query,
  page,
  walletType = WalletType.Wallet,
  currencyCode,
  onRefetch,
  onPressFilter,
}: WalletActivitiesViewProps) {
  const { data, isError, isPending, isLoading, refetch } = query;
  const rows = data?.pages.flatMap(({ results }) => results ?? []) ?? [];
  useVeil(isLoading);

  if (!data && isError) return <FailedPage onRetry={refetch} />;
  if (rows.length === 0 && !isPending) {
    const filterAgain = () => {
      walletActivitiesFilterAgainEvent(page);
      onPressFilter?.();
    };
    return <WalletEmptyTransaction onPressFilter={onPressFilter && filterAgain} />;
  }
  return (
    <InfinityScroll
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ActivityRow
          activity={item}
          page={page}
          walletType={walletType}
          currencyCode={currencyCode}
        />
      )}
      hasNextPage={query.hasNextPage}
      isFetchingNextPage={query.isFetchingNextPage}
      hasNextPageFailed={query.isFetchNextPageError}
      onEndReached={query.fetchNextPage}
      isRefetching={query.isFetching}
      onRefresh={onRefetch}
    />
  );
}
