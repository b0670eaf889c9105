import { InfinityScroll, type Paging } from '#/ui/InfinityScroll/InfinityScroll';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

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
  /**
   * The last look has failed: asks again. People look here for what has just moved: old rows alone would say that it
   * hasn't.
   */
  onRetry?: () => unknown;
  onFetchNextPage: () => void;
  onRefetch: () => void;
}

export const WalletActivitiesView = ({
  walletActivities,
  page,
  walletType = WalletType.Wallet,
  currencyCode,
  onRetry,
  onFetchNextPage,
  onRefetch,
  ...paging
}: WalletActivitiesViewProps) => (
  <InfinityScroll
    data={walletActivities}
    keyExtractor={({ id }, index) => String(id ?? index)}
    renderItem={({ item }) => (
      <ActivityRow
        activity={item}
        page={page}
        walletType={walletType}
        currencyCode={currencyCode}
      />
    )}
    ListHeaderComponent={onRetry ? <FailedPage isSmall onRetry={onRetry} /> : null}
    onEndReached={onFetchNextPage}
    onRefresh={onRefetch}
    {...paging}
  />
);
