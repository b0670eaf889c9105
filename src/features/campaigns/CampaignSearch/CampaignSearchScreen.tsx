import { useEffect, useEffectEvent, useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { HistoryTypeEnum } from '#/features/discovery/data/searchHistory';
import { SHORTEST_SEARCH } from '#/features/discovery/rules/searchText';
import { useSearchHistory } from '#/features/discovery/SearchHistory/useSearchHistory';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useHeader } from '#/ui/Header/useHeader';
import { useScreen } from '#/ui/Screen/useScreen';

import { type Campaign, useGetCustomerCampaignQuery } from '../data/campaign';
import { insiderCampaignSearch, promotionClickForCampaign } from '../events';
import { CampaignSearchView } from './CampaignSearchView';

/** Finds campaigns by their texts. */
export function CampaignSearchScreen() {
  const { navigation, params } = useScreen<'CampaignSearch'>();
  const { searchTerm = '', fromPage } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { location } = useAddress();
  const { salesChannelId, deliverySalesChannelId, qrSalesChannelId } = useSalesChannelId();

  const [searchText, setSearchText] = useState(searchTerm);
  // A link may come while the screen is open.
  const [followed, setFollowed] = useState(searchTerm);
  if (followed !== searchTerm) {
    setFollowed(searchTerm);
    setSearchText(searchTerm);
  }
  const isSearched = isLongEnough(searchText);
  const query = useGetCustomerCampaignQuery(
    { ...location, searchText: isSearched ? searchText : undefined, salesChannelId, filterType: 3 },
    isSearched,
  );
  const history = useSearchHistory({
    SalesChannelId: salesChannelId ?? deliverySalesChannelId,
    historyType: HistoryTypeEnum.campaignSearchHistory,
    searchText,
  });

  const rememberLink = useEffectEvent(() => {
    if (isLongEnough(searchTerm)) history.remember(searchTerm);
  });
  useEffect(() => rememberLink(), [searchTerm, salesChannelId]);

  useHeader({
    isSearchInput: true,
    searchInputPlaceholder: translate('campaigns.searchCampaign'),
    searchInputText: searchText,
    onSearch: (text) => {
      if (isLongEnough(text)) insiderCampaignSearch(text);
      setSearchText(text);
    },
    onSearchBlur: () => {
      if (isSearched && !history.holds(searchText)) history.remember(searchText);
    },
  });

  const open = (campaign: Campaign, index: number) => {
    const { id, campaignInfo } = campaign;
    promotionClickForCampaign(campaign, true, index, merchant, qrSalesChannelId, searchText);
    navigation.navigate('CampaignDetailCheckout', {
      fromPage,
      title: campaignInfo?.headerName,
      campaignId: id,
    });
  };

  return (
    <CampaignSearchView
      query={isSearched ? query : undefined}
      searchText={searchText}
      past={history.past}
      onClearHistory={() => history.forget()}
      onSearchAgain={setSearchText}
      onPress={open}
    />
  );
}

const isLongEnough = (text: string) => text.length >= SHORTEST_SEARCH;
