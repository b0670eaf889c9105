import { joinPath, withQuery } from '#/services/endpoints/apiPath';
import { RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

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
  addHistory: (searchText: string) => [HISTORY_KEY, searchText, ADD_KEY],
  deleteHistory: () => [HISTORY_KEY, DELETE_KEY],
};

interface HistoryScope {
  SalesChannelId?: string;
  historyType?: HistoryTypeEnum;
}

// The calls that add and clear are queries too: they go out whenever their caller switches them on.

export const useAddSearchHistory = ({
  SalesChannelId,
  searchText,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
  enabled,
}: HistoryScope & { searchText: string; enabled: boolean }) =>
  useFetchByQuery<unknown>({
    queryKey: searchHistoryKeyFactory.addHistory(searchText),
    path: withQuery(joinPath(RestaurantEndpointEnum.searchHistory, 'add'), {
      SalesChannelId,
      SearchText: searchText,
      UserSearchHistoryType: historyType,
    }),
    enabled,
  });

/** The list is asked for anew with every change of the typed text. */
export const useGetSearchHistory = ({
  SalesChannelId,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
  searchText,
}: HistoryScope & { searchText?: string }) =>
  useFetchByQuery<{ searchTextList?: { text: string }[] }>({
    queryKey: searchHistoryKeyFactory.getHistory(SalesChannelId, historyType, searchText),
    path: withQuery(joinPath(RestaurantEndpointEnum.searchHistory, 'getAll'), {
      SalesChannelId,
      UserSearchHistoryType: historyType,
    }),
  });

export const useDeleteSearchHistory = ({
  SalesChannelId,
  enabled,
  historyType = HistoryTypeEnum.restaurantSearchHistory,
}: HistoryScope & { enabled: boolean }) =>
  useFetchByQuery<unknown>({
    queryKey: searchHistoryKeyFactory.deleteHistory(),
    path: withQuery(joinPath(RestaurantEndpointEnum.searchHistory, 'removeall'), {
      SalesChannelId,
      UserSearchHistoryType: historyType,
    }),
    enabled,
  });
