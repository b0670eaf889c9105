import { InfinityScroll, type Paging } from '#/ui/InfinityScroll/InfinityScroll';

import { WalletType } from '../../data/walletEnums';
import type { WalletTransaction } from '../../data/walletRecords';
import { ActivityRow } from './ActivityRow';

export interface WalletActivitiesViewProps extends Paging {
  walletActivities: WalletTransaction[];
  /** As the presses of its rows are reported. */
  page: string;
  walletType?: WalletType;
  currencyCode?: string;
  isRefetching: boolean;
  onFetchNextPage: () => void;
  onRefetch: () => void;
}

export const WalletActivitiesView = ({
  walletActivities,
  page,
  walletType = WalletType.Wallet,
  currencyCode,
  onFetchNextPage,
  onRefetch,
  ...paging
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
    onEndReached={onFetchNextPage}
    onRefresh={onRefetch}
    {...paging}
  />
);
