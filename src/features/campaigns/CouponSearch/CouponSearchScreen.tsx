import { useState } from 'react';

import { HistoryTypeEnum } from '#/features/discovery/data/searchHistory';
import { SHORTEST_SEARCH } from '#/features/discovery/rules/searchText';
import { useSearchHistory } from '#/features/discovery/SearchHistory/useSearchHistory';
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
  const [searchText, setSearchText] = useState('');
  const isSearched = searchText.length >= SHORTEST_SEARCH;
  const history = useSearchHistory({
    SalesChannelId: salesChannelId ?? deliverySalesChannelId,
    historyType: HistoryTypeEnum.couponSearchHistory,
    searchText,
  });

  useHeader({
    isSearchInput: true,
    searchInputPlaceholder: translate('campaigns.searchCoupon'),
    searchInputText: searchText,
    onSearch: setSearchText,
    onSearchBlur: () => {
      if (isSearched && !history.holds(searchText)) history.remember(searchText);
    },
  });

  return (
    <CouponSearchView
      searchCouponText={searchText}
      couponData={isSearched ? couponsWith(searchText, couponData) : undefined}
      past={history.past}
      onClearHistory={() => history.forget()}
      onSearchAgain={setSearchText}
    />
  );
}
