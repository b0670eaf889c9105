import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  walletActivitiesFilterAppliedEvent,
  walletActivitiesPageViewEvent,
} from '../../activities/activityEvents';
import { dateFilterData, transactionFilterData } from '../../data/loyaltyFilters';
import {
  currentYear,
  latestOf,
  useWalletActivitiesQueryWithPagination,
} from '../../data/walletActivities';
import { WalletDirectionEnum, WalletType } from '../../data/walletEnums';
import { useOpeningWallet } from '../../useOpeningWallet';
import { ActivityHistory } from '../../activities/WalletActivities/ActivityHistory';

/** All that loyalty money was earned and spent on. */
export function WalletVeskoMoneyActivitiesScreen() {
  const t = useTranslate();
  const { wallet: loyalty, isError, ask } = useOpeningWallet(WalletType.VeskoMoney);
  const number = loyalty?.number;
  // Places in the two lists; the first entry of each stands for all.
  const [transactionType, setTransactionType] = useState(0);
  const [dateType, setDateType] = useState(0);
  const type = transactionFilterData[transactionType];
  const period = dateFilterData[dateType];

  const query = useWalletActivitiesQueryWithPagination(
    {
      pageSize: 15,
      direction: WalletDirectionEnum.ALL,
      startDate: period?.value,
      endDate: currentYear().endDate,
      walletNumber: number,
      transactionType: type?.value,
    },
    number !== undefined,
    WalletType.VeskoMoney,
  );
  const { data, isSuccess } = query;

  useOnOpen(() => walletActivitiesPageViewEvent('veskoMoney'));
  const report = useEffectEvent(() =>
    walletActivitiesFilterAppliedEvent({
      veskoMoneyType: type?.title,
      hasRows: Boolean(latestOf(data)?.length),
    }),
  );
  useEffect(() => {
    if (isSuccess) report();
  }, [isSuccess, transactionType, dateType]);

  const isFiltered = transactionType > 0 || dateType > 0;
  const showAll = () => {
    setTransactionType(0);
    setDateType(0);
  };

  return (
    <View style={styles.page}>
      <View style={styles.filters}>
        <DropdownInput
          label={t('wallet.veskoMoneyActivities.transactionTypes')}
          data={transactionFilterData}
          initialIndex={transactionType}
          value={type?.title}
          color="brand-red"
          numberOfLines={1}
          viewStyle={styles.filter}
          onSelected={setTransactionType}
        />
        <DropdownInput
          label={t('wallet.veskoMoneyActivities.dateTypes')}
          data={dateFilterData}
          initialIndex={dateType}
          value={period?.title}
          color="brand-red"
          numberOfLines={1}
          viewStyle={styles.filter}
          onSelected={setDateType}
        />
      </View>
      {number === undefined && isError ? (
        <FailedPage onRetry={ask} />
      ) : (
        <ActivityHistory
          query={query}
          page="WalletVeskoMoneyActivitiesScreen"
          walletType={WalletType.VeskoMoney}
          currencyCode={loyalty?.currencyCode}
          onRefetch={query.refetch}
          onPressFilter={isFiltered ? showAll : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
  },
  // Wide enough for a choice: on narrow phones one stands below the other.
  filter: { flexGrow: 1, flexBasis: 150 },
});
