import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';

/** What stands in place of campaigns or coupons. The checkout only looked for those that fit its basket. */
export function useNoOffers(kind: 'campaign' | 'coupon', isCheckout = false): EmptyPageProps {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  if (isCheckout) {
    const isCoupon = kind === 'coupon';
    return {
      merchant,
      icon: { source: 'search2', size: 48 },
      title: translate(isCoupon ? 'coupon.emptyTitle' : 'campaigns.emptyTitle'),
      description: isCoupon ? translate('coupon.emptyDesc') : undefined,
    };
  }
  return {
    merchant,
    icon: { source: `empty_${kind}`, size: 48 },
    title: translate('campaigns.sorryText'),
    titleIcon: { source: 'sad_emoji', size: 20 },
    description: translate(`campaigns.${kind}SorryTextDesc`),
  };
}
