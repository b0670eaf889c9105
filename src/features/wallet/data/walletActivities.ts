import { inTime } from '#/platform/inTime';
import { withQuery } from '#/services/endpoints/apiPath';
import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { dateToTimestamp, getDaysInMilliSeconds, timestampToDate } from '#/services/format/date';
import { send } from '#/services/http/httpClient';
import { serviceTime } from '#/services/http/serviceTime';
import { useFetchByInfinityQuery } from '#/services/http/useFetchByInfinityQuery';
import { clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';

import { tabsMenu, type WalletTab } from './tabsMenu';
import { WalletDirectionEnum, WalletType } from './walletEnums';
import { walletKeyFactory } from './walletKeyFactory';
import { lastKnownWallet, readWallet, useWalletNumber } from './walletList';
import type { WalletTransaction, WalletTransactionPage } from './walletRecords';

/** What narrows a history. The fields go out in the order in which the caller wrote them. */
export type WalletActivitiesParams = {
  direction: WalletDirectionEnum;
  pageSize: number;
  /** Moments as ISO texts. */
  startDate?: string;
  endDate?: string;
  minAmount?: number;
  maxAmount?: number;
  walletNumber?: string;
  /** Loyalty money alone: 5004 spent, 5006 earned. */
  transactionType?: number;
};

/** The history of a wallet, page by page: `data.pages` holds one entry per loaded page. */
export function useWalletActivitiesQueryWithPagination(
  params: WalletActivitiesParams,
  enabled = true,
  walletType: WalletType = WalletType.Wallet,
) {
  return useFetchByInfinityQuery<WalletTransactionPage>({
    // Both come from the same record, so that no answer lands under another request's key.
    queryKey: walletKeyFactory.walletActivities(params, walletType),
    path: withQuery(PaymentEndpointEnum.summaryRecordByUser, params),
    enabled,
    refetchOnMount: 'always',
    // Here the page itself says where it stands, not the answer around it.
    getNextPageParam: ({ data }, pages) => {
      const [page] = [data ?? []].flat();
      return page?.pageNo && page.pageNo < (page.totalPageCount ?? 0)
        ? pages.length + 1
        : undefined;
    },
  });
}

/** The latest of a wallet's history, once its number is known. */
export const useLatestActivitiesOf = (walletType: WalletType, walletNumber?: string) =>
  useWalletActivitiesQueryWithPagination(
    { ...currentYear(), pageSize: 3, direction: WalletDirectionEnum.ALL, walletNumber },
    walletNumber !== undefined,
    walletType,
  );

export const useLatestActivities = () =>
  useLatestActivitiesOf(WalletType.Wallet, useWalletNumber(WalletType.Wallet));

const NOTHING_YET: WalletTransaction[] = [];

/** The rows of a history's first page, the same list while nothing has changed; nothing while there is no answer. */
export const latestOf = (history?: {
  pages: WalletTransactionPage[];
}): WalletTransaction[] | undefined => history && (history.pages[0]?.results ?? NOTHING_YET);

/** The newest rows of the wallet's history, as the service has them now. Nothing comes back without an answer in time. */
export async function readLatestActivities(
  patience: number,
): Promise<WalletTransaction[] | undefined> {
  const wallet = lastKnownWallet() ?? (await readWallet(patience));
  if (!wallet?.number) return undefined;
  const direction = WalletDirectionEnum.ALL;
  const request = { ...currentYear(), pageSize: 15, direction, walletNumber: wallet.number };
  const url = `${withQuery(PaymentEndpointEnum.summaryRecordByUser, request)}&pageNo=1`;
  const page = send<WalletTransactionPage | null>({ method: RequestMethodEnum.GET, url });
  return inTime(page, patience).then(
    ({ data }) => data?.results,
    () => undefined,
  );
}

/** The chosen direction of the history. */
export const walletActivitiesTab = clientState<WalletTab>(
  walletKeyFactory.walletActiviesTab(),
  tabsMenu[0],
);
export const useWalletActivitiesTab = walletActivitiesTab.useValue;

/** What the filter screen stores; the empty record stands for no filter. */
export interface WalletActivitiesFilter {
  startDate?: string;
  endDate?: string;
  minAmount?: number | '';
  maxAmount?: number | '';
}

export const walletActivitiesFilter = clientState<WalletActivitiesFilter>(
  walletKeyFactory.walletActivitiesFilter(),
  {},
);
export const useWalletActivitiesFilter = walletActivitiesFilter.useValue;

const DAY = getDaysInMilliSeconds(1);

/**
 * The year that a history shows unless a filter says otherwise. At New Year that is the old one and the new one: people
 * look for what they have just paid.
 */
export const currentYear = () => ({
  endDate: newYear(serviceTime() + DAY, 1),
  startDate: newYear(serviceTime() - DAY),
});

/** When the year of a moment began, or the one so many years later. */
function newYear(moment: number, later = 0): string {
  const year = timestampToDate(moment).year + later;
  return new Date(dateToTimestamp({ day: 1, month: 1, year })).toISOString();
}

/** What the wallet's history asks for, in the order of its request. */
export function walletActivitiesRequest(
  tab: WalletTab,
  filter: WalletActivitiesFilter,
  number?: string,
): WalletActivitiesParams {
  const year = currentYear();
  // An end alone may lie in an earlier year: the period begins with that one.
  const startDate = filter.endDate ? newYear(Date.parse(filter.endDate)) : year.startDate;
  return {
    pageSize: 15,
    direction: tab.id,
    startDate: filter.startDate || startDate,
    endDate: filter.endDate || year.endDate,
    maxAmount: filter.maxAmount || undefined,
    minAmount: filter.minAmount || undefined,
    walletNumber: number,
  };
}

/** Lets the wallet's history begin anew when it opens. */
export function resetWalletActivities(): void {
  const request = walletActivitiesRequest(
    walletActivitiesTab.read(),
    walletActivitiesFilter.read(),
  );
  const queryKey = walletKeyFactory.walletActivities(request, WalletType.Wallet);
  void queryClient.resetQueries({ queryKey, exact: true });
}

/** The same, but with all that has moved: what somebody chose to see before may leave out what they look for now. */
export function showWholeHistory(): void {
  walletActivitiesTab.write(tabsMenu[0]);
  walletActivitiesFilter.write({});
  resetWalletActivities();
}
