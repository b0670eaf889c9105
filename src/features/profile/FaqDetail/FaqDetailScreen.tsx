import { useState } from 'react';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useHeader } from '#/ui/Header/useHeader';
import { QueryView } from '#/ui/Query/QueryView';
import { useScreen } from '#/ui/Screen/useScreen';

import { useFaqQuery } from '../data/faq';
import { findQuestions } from '../rules/findQuestions';
import { FaqDetailView } from './FaqDetailView';

export function FaqDetailScreen() {
  const { params } = useScreen<'FaqDetail'>();
  const merchant = useGetMerchant();
  const [search, setSearch] = useState('');
  useSearchInHeader(setSearch);

  return (
    <QueryView query={useFaqQuery()}>
      {(groups) => (
        <FaqDetailView
          questions={findQuestions(groups, params.title ?? '', search)}
          merchant={merchant}
        />
      )}
    </QueryView>
  );
}

/** An icon that makes way for the search field. */
function useSearchInHeader(onSearch: (text: string) => void) {
  const t = useTranslate();
  const [isSearching, setIsSearching] = useState(false);

  useHeader(
    isSearching
      ? {
          isSearchInput: true,
          searchInputPlaceholder: t('help.center.faq.search.placeholder'),
          onSearch,
        }
      : {
          actions: [{ source: 'search', color: 'brand-red', onPress: () => setIsSearching(true) }],
        },
  );
}
