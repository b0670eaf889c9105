import { useState } from 'react';

import { useAddress } from '#/features/address/useAddress';
import {
  filterKeys,
  FromScreenEnum,
  removeFilter,
  useGetFilterSearchForResturant,
} from '#/features/discovery/data/restaurantFilter';
import { useGetSearchData } from '#/features/discovery/data/restaurantSearch';
import { HistoryTypeEnum } from '#/features/discovery/data/searchHistory';
import { BrandStoreStatus } from '#/features/discovery/data/store';
import {
  deletePastSearchesEvent,
  insiderSearchRestaurant,
  searchPageViewEvent,
  searchResultEvent,
} from '#/features/discovery/events';
import { isLongEnough } from '#/features/discovery/rules/searchText';
import { SearchHistory } from '#/features/discovery/SearchHistory/SearchHistory';
import { useSearch } from '#/features/discovery/SearchHistory/useSearch';
import { useOpenRestaurant } from '#/features/discovery/useOpenRestaurant';
import { useWaysToFilter } from '#/features/discovery/useWaysToFilter';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';

import { searchEventForFirebase } from '../contentEvents';
import { SearchRestaurantView } from './SearchRestaurantView';

/** Finds restaurants by their name or by what they sell. */
export function SearchRestaurantScreen() {
  const { params } = useScreen<'SearchRestaurant'>();
  const { searchTerm = '' } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const filter = useGetFilterSearchForResturant();
  const open = useOpenRestaurant({ merchant, type: 'Search', page: 'Search listing' });

  const search = useSearch({
    SalesChannelId: salesChannelId,
    historyType: HistoryTypeEnum.restaurantSearchHistory,
    searchTerm,
  });
  const { searchText, setSearchText } = search;
  /** A text from the history is searched for however short it is. */
  const [chosenText, setChosenText] = useState<string>();
  const isSearched = search.isLongEnough || searchText === chosenText;
  /** An earlier search or a link has been followed: what is typed later counts as the same search. */
  const isPastSearch = chosenText !== undefined || isLongEnough(searchTerm);

  const query = useGetSearchData({
    ...location,
    SalesChannelId: salesChannelId,
    searchText,
    filterData: filter,
    enabled: isSearched,
  });
  useVeil(query.isFetching && !query.isError);

  const type = (text: string) => {
    insiderSearchRestaurant(text);
    removeFilter(filterKeys.SearchRestaurant);
    setSearchText(text);
  };
  const searchAgain = (text: string) => {
    setSearchText(text);
    setChosenText(text);
  };

  const fromScreen = FromScreenEnum.SearchRestaurant;
  const { icon } = useWaysToFilter({ fromScreen, page: 'Search Page', filter });
  useHeader({
    ...search.field,
    searchInputPlaceholder: translate('searchRestaurant.searchRestaurant'),
    onSearch: type,
    onSearchBlur: () => {
      if (search.rememberTyped()) insiderSearchRestaurant(searchText);
    },
    actions: isSearched ? [icon] : undefined,
  });

  const { past } = search.history;
  useWhen(past !== undefined, () => searchPageViewEvent(merchant, past));

  const searched = search.isLongEnough ? JSON.stringify([searchText, filter]) : undefined;
  useReportInFront(searched, () => searchEventForFirebase(merchant, isLoggedIn, searchText));
  useReportInFront(query.isFetching || isPastSearch ? undefined : searched, () =>
    searchResultEvent(merchant, searchText, query.data?.length, isLoggedIn, 'Typed Search'),
  );

  return (
    <SearchRestaurantView
      searchText={searchText}
      query={isSearched ? query : undefined}
      history={
        <SearchHistory
          past={past}
          onClear={() => search.forget(() => deletePastSearchesEvent(merchant))}
          onSearch={searchAgain}
        />
      }
      onPress={(store) => {
        if (store.status !== BrandStoreStatus.PassiveForSales) open(store);
      }}
    />
  );
}
