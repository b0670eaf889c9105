import { useEffect, useEffectEvent, useState } from 'react';

import {
  type HistoryTypeEnum,
  type SearchHistory,
  useAddSearchHistory,
  useDeleteSearchHistory,
  useGetSearchHistory,
} from '../data/searchHistory';
import { isLongEnough, isSameSearch } from '../rules/searchText';

interface Search {
  SalesChannelId?: string;
  historyType: HistoryTypeEnum;
  /** What a link asks for. Another may come while the screen is open. */
  searchTerm?: string;
}

/**
 * What somebody searches for, and what they have searched for before. The history never disturbs them: a new text joins
 * it at their next visit, or it would push down what they have just found.
 */
export function useSearch({ searchTerm = '', ...scope }: Search) {
  const [searchText, setSearchText] = useState(searchTerm);
  const [followed, setFollowed] = useState(searchTerm);
  if (followed !== searchTerm) {
    setFollowed(searchTerm);
    setSearchText(searchTerm);
  }

  const { data } = useGetSearchHistory({ ...scope, searchText });
  const { mutate: add, variables: added } = useAddSearchHistory(scope);
  const { mutate: clear } = useDeleteSearchHistory(scope);
  const texts = data === undefined ? undefined : textsOf(data);
  const [past, setPast] = useState(texts);
  // A link's own text can be in the first answer already.
  if (!past && texts) setPast(texts.filter((text) => !isSameSearch(text, added?.SearchText ?? '')));

  const rememberLink = useEffectEvent(() => {
    if (isLongEnough(searchTerm)) add({ SearchText: searchTerm });
  });
  useEffect(() => rememberLink(), [searchTerm, scope.SalesChannelId]);

  /** Says whether the text is a new one. */
  const rememberTyped = () => {
    const isKnown = texts?.some((known) => isSameSearch(known, searchText)) ?? false;
    if (!isLongEnough(searchText) || isKnown) return false;
    add({ SearchText: searchText });
    return true;
  };

  const forget = (onForgotten?: () => void) =>
    clear(undefined, {
      onSuccess: () => {
        setPast([]);
        onForgotten?.();
      },
    });

  return {
    searchText,
    setSearchText,
    isLongEnough: isLongEnough(searchText),
    rememberTyped,
    forget,
    /** What `SearchHistory` shows. Without a `past` it has yet to arrive. */
    history: { past, onClear: () => forget(), onSearch: setSearchText },
    /** What the header needs to be the search's field. */
    field: {
      isSearchInput: true,
      searchInputText: searchText,
      onSearch: setSearchText,
      onSearchBlur: () => void rememberTyped(),
    },
  };
}

const textsOf = (history: SearchHistory | null) =>
  (history?.searchTextList ?? []).flatMap(({ text }) => text ?? []);
