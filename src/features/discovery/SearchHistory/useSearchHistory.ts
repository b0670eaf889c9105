import { useState } from 'react';

import {
  type HistoryTypeEnum,
  type SearchHistory,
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

/**
 * What somebody has searched for before, with the ways to add to it and to clear it. Neither ever disturbs them: a new
 * text joins the list at their next visit, or it would push down what they have just found.
 */
export function useSearchHistory({ searchText, ...scope }: HistoryOfSearches) {
  const { data } = useGetSearchHistory({ ...scope, searchText });
  const { mutate: add } = useAddSearchHistory(scope);
  const { mutate: clear } = useDeleteSearchHistory(scope);
  const texts = data === undefined ? undefined : textsOf(data);
  const [past, setPast] = useState(texts);
  if (!past && texts) setPast(texts);

  return {
    /** Absent until it has arrived. */
    past,
    holds: (text: string) => texts?.some((known) => isSameSearch(known, text)) ?? false,
    remember: (SearchText: string) => add({ SearchText }),
    forget: (onForgotten?: () => void) =>
      clear(undefined, {
        onSuccess: () => {
          setPast([]);
          onForgotten?.();
        },
      }),
  };
}

const textsOf = (history: SearchHistory | null) =>
  (history?.searchTextList ?? []).flatMap(({ text }) => text ?? []);
