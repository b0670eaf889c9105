import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  latestOf,
  resetWalletActivities,
  useWalletActivitiesFilter,
  useWalletActivitiesQueryWithPagination,
  useWalletActivitiesTab,
  walletActivitiesRequest,
} from '../../data/walletActivities';
import { WalletType } from '../../data/walletEnums';
import { useWalletNumber } from '../../data/walletList';
import {
  walletActivitiesFilterAppliedEvent,
  walletActivitiesPageViewEvent,
} from '../activityEvents';
import { ActivityHistory } from './ActivityHistory';
import { WalletHeader } from './WalletHeader';

export function WalletActivitiesScreen() {
  const t = useTranslate();
  const { navigation } = useScreen<'WalletActivities'>();
  const tab = useWalletActivitiesTab();
  const filter = useWalletActivitiesFilter();
  const isFiltered = Object.keys(filter).length > 0;
  const number = useWalletNumber(WalletType.Wallet);
  const query = useWalletActivitiesQueryWithPagination(
    walletActivitiesRequest(tab, filter, number),
  );
  const { data } = query;

  useOnOpen(() => walletActivitiesPageViewEvent('wallet'));
  const report = useEffectEvent(() =>
    walletActivitiesFilterAppliedEvent({
      processType: tab.label,
      minAmount: filter.minAmount,
      maxAmount: filter.maxAmount,
      hasRows: Boolean(latestOf(data)?.length),
    }),
  );
  // What is only looked up again is no new answer.
  const isAnswered = data !== undefined;
  useEffect(() => {
    if (isAnswered) report();
  }, [isAnswered, filter, tab]);

  return (
    <View style={styles.page}>
      <WalletHeader title={t('wallet.transaction.title')} />
      <ActivityHistory
        query={query}
        page="WalletActivitiesScreen"
        onRefetch={resetWalletActivities}
        onPressFilter={isFiltered ? () => navigation.navigate('WalletActivitiesFilter') : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
