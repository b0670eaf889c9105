import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';

/** What a search for offers says when it has found none. */
export function useNothingFound(searchText: string): EmptyPageProps {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  return {
    merchant,
    icon: { source: 'ufo', size: 48 },
    title: `"${searchText}" ${translate('campaign.searchIsNotFound')} `,
  };
}
