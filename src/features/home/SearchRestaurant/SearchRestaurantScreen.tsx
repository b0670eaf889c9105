import { useEffect, useEffectEvent, useState } from 'react';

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
  filterIconClickEvent,
  insiderSearchRestaurant,
  searchPageViewEvent,
  searchResultEvent,
} from '#/features/discovery/events';
import { calculateTotalCount } from '#/features/discovery/rules/restaurantTexts';
import { SHORTEST_SEARCH } from '#/features/discovery/rules/searchText';
import { useSearchHistory } from '#/features/discovery/SearchHistory/useSearchHistory';
import { useOpenRestaurant } from '#/features/discovery/useOpenRestaurant';
import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { useScreen } from '#/ui/Screen/useScreen';

import { searchEventForFirebase } from '../contentEvents';
import { SearchRestaurantView } from './SearchRestaurantView';

/** Finds restaurants by their name or by what they sell. */
export function SearchRestaurantScreen() {
  const { navigation, params } = useScreen<'SearchRestaurant'>();
  const { searchTerm = '' } = params;
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const filter = useGetFilterSearchForResturant();
  const open = useOpenRestaurant({ merchant, type: 'Search', page: 'Search listing' });

  const [searchText, setSearchText] = useState(searchTerm);
  /** An earlier search or a link has been followed: what is typed later counts as the same search. */
  const [isPastSearch, setPastSearch] = useState(isLongEnough(searchTerm));
  /** A text from the history is searched for however short it is. */
  const [chosenText, setChosenText] = useState<string>();
  const isSearched = isLongEnough(searchText) || searchText === chosenText;

  const query = useGetSearchData({
    ...location,
    SalesChannelId: salesChannelId,
    searchText,
    filterData: filter,
    enabled: isSearched,
  });
  useVeil(query.isFetching);
  const history = useSearchHistory({
    SalesChannelId: salesChannelId,
    historyType: HistoryTypeEnum.restaurantSearchHistory,
    searchText,
  });

  const type = (text: string) => {
    insiderSearchRestaurant(text);
    removeFilter(filterKeys.SearchRestaurant);
    setSearchText(text);
  };
  const searchAgain = (text: string) => {
    setSearchText(text);
    setChosenText(text);
    setPastSearch(true);
  };
  const rememberTyped = () => {
    if (!isLongEnough(searchText) || history.holds(searchText)) return;
    history.remember(searchText);
    insiderSearchRestaurant(searchText);
  };

  // A link may come while the screen is open.
  const [followed, setFollowed] = useState(searchTerm);
  if (followed !== searchTerm) {
    setFollowed(searchTerm);
    searchAgain(searchTerm);
  }
  const rememberLink = useEffectEvent(() => {
    if (isLongEnough(searchTerm)) history.remember(searchTerm);
  });
  useEffect(() => rememberLink(), [searchTerm, salesChannelId]);

  useHeader({
    isSearchInput: true,
    searchInputPlaceholder: translate('searchRestaurant.searchRestaurant'),
    searchInputText: searchText,
    onSearch: type,
    onSearchBlur: rememberTyped,
    actions: isSearched
      ? [
          {
            source: 'filter',
            totalCount: calculateTotalCount(filter),
            onPress: () => {
              filterIconClickEvent(merchant, 'Search Page');
              navigation.navigate('Filter', { fromScreen: FromScreenEnum.SearchRestaurant });
            },
          },
        ]
      : undefined,
  });

  const isHistoryKnown = history.past !== undefined;
  const reportView = useEffectEvent(() => searchPageViewEvent(merchant, history.past));
  useEffect(() => {
    if (isHistoryKnown) reportView();
  }, [isHistoryKnown]);

  const search = isLongEnough(searchText) ? JSON.stringify([searchText, filter]) : undefined;
  useReportInFront(search, () => searchEventForFirebase(merchant, isLoggedIn, searchText));
  useReportInFront(query.isFetching || isPastSearch ? undefined : search, () =>
    searchResultEvent(merchant, searchText, query.data?.length, isLoggedIn, 'Typed Search'),
  );

  return (
    <SearchRestaurantView
      searchText={searchText}
      query={isSearched ? query : undefined}
      past={history.past}
      onClearHistory={() => history.forget(() => deletePastSearchesEvent(merchant))}
      onSearchAgain={searchAgain}
      onPress={(store) => {
        if (store.status !== BrandStoreStatus.PassiveForSales) open(store);
      }}
    />
  );
}

const isLongEnough = (text: string) => text.length >= SHORTEST_SEARCH;
