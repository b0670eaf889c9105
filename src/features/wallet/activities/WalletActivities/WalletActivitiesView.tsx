import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';

import { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { ActivityRow } from './ActivityRow';

interface WalletActivitiesViewProps {
  walletActivities: WalletTransaction[];
  /** As the presses of its rows are reported. */
  page: string;
  walletType?: WalletType;
  currencyCode?: string;
  hasNextPage: boolean;
  isFetchingNextPage: boolean;
  hasNextPageFailed: boolean;
  isRefetching: boolean;
  onFetchNextPage: () => void;
  onRefetch: () => void;
}

/** The whole history of a wallet. */
export const WalletActivitiesView = ({
  walletActivities,
  page,
  walletType = WalletType.Wallet,
  currencyCode,
  hasNextPage,
  isFetchingNextPage,
  hasNextPageFailed,
  isRefetching,
  onFetchNextPage,
  onRefetch,
}: WalletActivitiesViewProps) => (
  <InfinityScroll
    data={walletActivities}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => (
      <ActivityRow
        activity={item}
        page={page}
        walletType={walletType}
        currencyCode={currencyCode}
      />
    )}
    hasNextPage={hasNextPage}
    isFetchingNextPage={isFetchingNextPage}
    hasNextPageFailed={hasNextPageFailed}
    onEndReached={onFetchNextPage}
    isRefetching={isRefetching}
    onRefresh={onRefetch}
  />
);
