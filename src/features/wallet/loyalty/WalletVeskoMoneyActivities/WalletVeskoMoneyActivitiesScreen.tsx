import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { DropdownInput } from '#/ui/Dropdown/DropdownInput';
import { useVeil } from '#/ui/Loading/veil';
import { FailedPage } from '#/ui/TroublePage/FailedPage';
import { useOnOpen } from '#/ui/Screen/useOnOpen';

import {
  walletActivitiesFilterAgainEvent,
  walletActivitiesFilterAppliedEvent,
  walletActivitiesPageViewEvent,
} from '../../activities/activityEvents';
import { dateFilterData, transactionFilterData } from '../../data/loyaltyFilters';
import { currentYear, useWalletActivitiesQueryWithPagination } from '../../data/walletActivities';
import { WalletDirectionEnum, WalletType } from '../../data/walletEnums';
import { useOpeningWallet } from '../../useOpeningWallet';
import { WalletActivitiesView } from '../../activities/WalletActivities/WalletActivitiesView';
import { WalletEmptyTransaction } from '../../activities/WalletActivities/WalletEmptyTransaction';

const PAGE = 'WalletVeskoMoneyActivitiesScreen';

/** All that loyalty money was earned and spent on. */
export function WalletVeskoMoneyActivitiesScreen() {
  const t = useTranslate();
  const {
    wallet: loyalty,
    isError: isWalletUnknown,
    ask,
  } = useOpeningWallet(WalletType.VeskoMoney);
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
  const { data, isPending, isLoading, isSuccess } = query;
  const rows = data?.pages.flatMap(({ results }) => results ?? []) ?? [];
  useVeil(isLoading);

  useOnOpen(() => walletActivitiesPageViewEvent('veskoMoney'));
  const report = useEffectEvent(() =>
    walletActivitiesFilterAppliedEvent({ veskoMoneyType: type?.title, hasRows: rows.length > 0 }),
  );
  useEffect(() => {
    if (isSuccess) report();
  }, [isSuccess, transactionType, dateType]);

  const retry = number === undefined ? ask : query.refetch;
  const hasFailed = number === undefined ? isWalletUnknown : !data && query.isError;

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
      {hasFailed ? (
        <FailedPage onRetry={retry} />
      ) : rows.length > 0 || isPending ? (
        <WalletActivitiesView
          walletActivities={rows}
          page={PAGE}
          walletType={WalletType.VeskoMoney}
          currencyCode={loyalty?.currencyCode}
          hasNextPage={query.hasNextPage}
          isFetchingNextPage={query.isFetchingNextPage}
          hasNextPageFailed={query.isFetchNextPageError}
          isRefetching={query.isRefetching}
          onFetchNextPage={query.fetchNextPage}
          onRefetch={query.refetch}
        />
      ) : (
        <WalletEmptyTransaction
          isFiltered={transactionType > 0 || dateType > 0}
          onPressFilter={() => {
            walletActivitiesFilterAgainEvent(PAGE);
            setTransactionType(0);
            setDateType(0);
          }}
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
