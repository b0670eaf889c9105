import { useEffect, useEffectEvent } from 'react';

import { useGetMerchant } from '#/services/channel/merchant';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  addCouponButtonClickEvent,
  checkoutCouponsPageViewEvent,
  viewCouponsEvent,
} from '../couponEvents';
import { CampaignAndCouponsFromPageEnums } from '../data/campaign';
import type { useGetAllCouponQuery } from '../data/coupon';
import { CouponsView } from './CouponsView';
import { useAddCouponPopup } from './useAddCouponPopup';

interface CouponsScreenProps {
  query: ReturnType<typeof useGetAllCouponQuery>;
  /** From the checkout: those that fit the basket. */
  couponCodes: string[];
  /** A link asks for a code at once. */
  addCouponPopUp: boolean;
  setCouponState: (code?: string) => void;
}

const PAGE = 'Coupons Page';

/** The user's coupons; from the checkout, those that fit the basket. */
export function CouponsScreen({
  query,
  couponCodes,
  addCouponPopUp,
  setCouponState,
}: CouponsScreenProps) {
  const { navigation, params } = useScreen<'CampaignsAndCoupons'>();
  const merchant = useGetMerchant();
  const isCheckout = params.fromPage === CampaignAndCouponsFromPageEnums.Checkout;
  const askForCode = useAddCouponPopup({ refetch: query.refetch, setCouponState });

  useOnOpen(() => {
    if (isCheckout) checkoutCouponsPageViewEvent(couponCodes.length > 0, merchant);
    else viewCouponsEvent(merchant, PAGE, query.data);
  });

  const followLink = useEffectEvent(() => {
    askForCode();
    // Followed once more, the same link asks again.
    navigation.setParams({ addCouponOrQr: undefined });
  });
  useEffect(() => {
    if (addCouponPopUp) followLink();
  }, [addCouponPopUp]);

  return (
    <CouponsView
      query={query}
      isCheckout={isCheckout}
      hasNoneToChoose={isCheckout && couponCodes.length === 0}
      onPressAdd={() => {
        addCouponButtonClickEvent(merchant, PAGE);
        askForCode();
      }}
    />
  );
}
