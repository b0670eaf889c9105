import {
  type HistoryTypeEnum,
  useAddSearchHistory,
  useDeleteSearchHistory,
  useGetSearchHistory,
} from '../data/searchHistory';
import { isSameSearch } from '../rules/searchText';

interface HistoryOfSearches {
  SalesChannelId?: string;
  historyType: HistoryTypeEnum;
  searchText: string;
}

/** What somebody has searched for before, with the ways to add to it and to clear it. Neither ever disturbs them. */
export function useSearchHistory({ searchText, ...scope }: HistoryOfSearches) {
  const { data } = useGetSearchHistory({ ...scope, searchText });
  const { mutate: add } = useAddSearchHistory(scope);
  const { mutate: clear } = useDeleteSearchHistory(scope);

  return {
    /** Absent until it has arrived. */
    past:
      data === undefined ? data : (data?.searchTextList ?? []).flatMap(({ text }) => text ?? []),
    holds: (text: string) =>
      data?.searchTextList?.some((known) => isSameSearch(known.text ?? '', text)) ?? false,
    remember: (SearchText: string) => add({ SearchText }),
    forget: (onForgotten?: () => void) => clear(undefined, { onSuccess: onForgotten }),
  };
}
