import { keepPreviousData } from '@tanstack/react-query';

import { joinPath, withQuery } from '#/services/endpoints/apiPath';
import { RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

/** Each kind of search has a history of its own. */
export enum HistoryTypeEnum {
  restaurantSearchHistory = 1,
  campaignSearchHistory = 2,
  couponSearchHistory = 3,
}

export const HISTORY_KEY = 'HISTORY';
export const ADD_KEY = 'ADD';
export const DELETE_KEY = 'DELETE';

export const searchHistoryKeyFactory = {
  all: [HISTORY_KEY],
  getHistory: (SalesChannelId?: string, historyType?: HistoryTypeEnum, searchText?: string) => [
    HISTORY_KEY,
    String(SalesChannelId),
    String(historyType),
    String(searchText),
    HISTORY_KEY,
  ],
  addHistory: () => [HISTORY_KEY, ADD_KEY],
  deleteHistory: () => [HISTORY_KEY, DELETE_KEY],
};

interface HistoryScope {
  SalesChannelId?: string;
  historyType?: HistoryTypeEnum;
}

export interface SearchHistory {
  searchTextList?: { text?: string }[];
}

/** The list is asked for anew with every change of the typed text, and stays until the next one is there. */
export const useGetSearchHistory = ({
  SalesChannelId,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
  searchText,
}: HistoryScope & { searchText?: string }) =>
  useFetchByQuery<SearchHistory | null>({
    queryKey: searchHistoryKeyFactory.getHistory(SalesChannelId, historyType, searchText),
    path: withQuery(joinPath(RestaurantEndpointEnum.searchHistory, 'getAll'), {
      SalesChannelId,
      UserSearchHistoryType: historyType,
    }),
    placeholderData: keepPreviousData,
  });

export const useAddSearchHistory = ({
  SalesChannelId,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
}: HistoryScope) =>
  useFetchByMutation<unknown, { SearchText: string }>({
    mutationKey: searchHistoryKeyFactory.addHistory(),
    path: joinPath(RestaurantEndpointEnum.searchHistory, 'add'),
    params: { SalesChannelId, UserSearchHistoryType: historyType },
    onSuccess: askAgain,
  });

export const useDeleteSearchHistory = ({
  SalesChannelId,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
}: HistoryScope) =>
  useFetchByMutation({
    mutationKey: searchHistoryKeyFactory.deleteHistory(),
    path: joinPath(RestaurantEndpointEnum.searchHistory, 'removeall'),
    params: { SalesChannelId, UserSearchHistoryType: historyType },
    onSuccess: askAgain,
  });

/** The lists of earlier texts would show the history of before. */
function askAgain() {
  queryClient.removeQueries({ queryKey: searchHistoryKeyFactory.all, type: 'inactive' });
  return refreshAfterChange({ queryKey: searchHistoryKeyFactory.all });
}
