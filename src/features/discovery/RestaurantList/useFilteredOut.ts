import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';

/** What a list says when its filter has left nothing. */
export function useFilteredOut(openFilter: () => void): EmptyPageProps {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  return {
    icon: { source: 'search2', size: 48 },
    merchant,
    title: translate('discoveryRestaurant.notFoundRestaurant'),
    description: translate('discoveryRestaurant.notFoundRestaurantSubtitle'),
    button: {
      text: translate('discoveryRestaurant.button'),
      size: 'large',
      variant: 'outlined',
      color: merchant === MerchantEnum.Pickup ? 'secondary' : 'primary',
      onPress: openFilter,
    },
  };
}
