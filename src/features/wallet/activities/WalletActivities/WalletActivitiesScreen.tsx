import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  walletActivitiesFilterAgainEvent,
  walletActivitiesFilterAppliedEvent,
  walletActivitiesPageViewEvent,
} from '../activityEvents';
import {
  resetWalletActivities,
  useWalletActivitiesFilter,
  useWalletActivitiesQueryWithPagination,
  useWalletActivitiesTab,
  walletActivitiesRequest,
} from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import { useWalletNumber } from '../../data/walletList';
import { WalletActivitiesView } from './WalletActivitiesView';
import { WalletEmptyTransaction } from './WalletEmptyTransaction';
import { WalletHeader } from './WalletHeader';

const PAGE = 'WalletActivitiesScreen';

export function WalletActivitiesScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletActivities'>();
  const tab = useWalletActivitiesTab();
  const filter = useWalletActivitiesFilter();
  const number = useWalletNumber(WalletType.Wallet);
  const query = useWalletActivitiesQueryWithPagination(
    walletActivitiesRequest(tab, filter, number),
  );
  const { data, isFetching, isFetchingNextPage, isLoading } = query;
  const pages = data?.pages;
  const rows = pages?.flatMap(({ results }) => results ?? []) ?? [];
  useVeil(isLoading);

  useOnOpen(() => walletActivitiesPageViewEvent('wallet'));
  const report = useEffectEvent(() =>
    walletActivitiesFilterAppliedEvent({
      processType: tab.label,
      minAmount: filter.minAmount,
      maxAmount: filter.maxAmount,
      hasRows: rows.length > 0,
    }),
  );
  const isAnswered = data !== undefined && (!isFetching || isFetchingNextPage);
  useEffect(() => {
    if (isAnswered) report();
  }, [isAnswered, filter, tab]);

  return (
    <View style={styles.page}>
      <WalletHeader title={t('wallet.transaction.title')} />
      {!data && query.isError ? (
        <FailedPage onRetry={query.refetch} />
      ) : rows.length > 0 || isLoading ? (
        <WalletActivitiesView
          walletActivities={rows}
          page={PAGE}
          hasNextPage={query.hasNextPage}
          isFetchingNextPage={isFetchingNextPage}
          hasNextPageFailed={query.isFetchNextPageError}
          isRefetching={isFetching}
          onFetchNextPage={query.fetchNextPage}
          onRefetch={resetWalletActivities}
        />
      ) : (
        <WalletEmptyTransaction
          isFiltered={Object.keys(filter).length > 0}
          onPressFilter={() => {
            walletActivitiesFilterAgainEvent(PAGE);
            navigation.navigate('WalletActivitiesFilter');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
