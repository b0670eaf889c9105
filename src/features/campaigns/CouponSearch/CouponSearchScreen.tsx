import { HistoryTypeEnum } from '#/features/discovery/data/searchHistory';
import { SearchHistory } from '#/features/discovery/SearchHistory/SearchHistory';
import { useSearch } from '#/features/discovery/SearchHistory/useSearch';
import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useHeader } from '#/ui/Header/useHeader';
import { useScreen } from '#/ui/Screen/useScreen';

import { couponsWith } from '../rules/couponsWith';
import { CouponSearchView } from './CouponSearchView';

/** Finds some of the user's coupons among those that the list has handed over. */
export function CouponSearchScreen() {
  const { couponData } = useScreen<'CouponSearch'>().params;
  const translate = useTranslate();
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId();
  const search = useSearch({
    SalesChannelId: salesChannelId ?? deliverySalesChannelId,
    historyType: HistoryTypeEnum.couponSearchHistory,
  });

  useHeader({ ...search.field, searchInputPlaceholder: translate('campaigns.searchCoupon') });

  return (
    <CouponSearchView
      searchCouponText={search.searchText}
      couponData={search.isLongEnough ? couponsWith(search.searchText, couponData) : undefined}
      history={<SearchHistory {...search.history} />}
    />
  );
}
