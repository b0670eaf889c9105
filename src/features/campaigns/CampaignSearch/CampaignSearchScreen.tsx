import { useAddress } from '#/features/address/useAddress';
import { HistoryTypeEnum } from '#/features/discovery/data/searchHistory';
import { isLongEnough } from '#/features/discovery/rules/searchText';
import { SearchHistory } from '#/features/discovery/SearchHistory/SearchHistory';
import { useSearch } from '#/features/discovery/SearchHistory/useSearch';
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
  const { searchTerm, fromPage } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { location } = useAddress();
  const { salesChannelId, deliverySalesChannelId, qrSalesChannelId } = useSalesChannelId();

  const search = useSearch({
    SalesChannelId: salesChannelId ?? deliverySalesChannelId,
    historyType: HistoryTypeEnum.campaignSearchHistory,
    searchTerm,
  });
  const { searchText, setSearchText, isLongEnough: isSearched } = search;
  const query = useGetCustomerCampaignQuery(
    { ...location, searchText: isSearched ? searchText : undefined, salesChannelId, filterType: 3 },
    isSearched,
  );

  useHeader({
    ...search.field,
    searchInputPlaceholder: translate('campaigns.searchCampaign'),
    onSearch: (text) => {
      if (isLongEnough(text)) insiderCampaignSearch(text);
      setSearchText(text);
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
      history={<SearchHistory {...search.history} />}
      onPress={open}
    />
  );
}
