import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAddress } from '#/features/address/useAddress';
import { fetchBasket, useBasketQuery, useIsBasketCurrent } from '#/features/basket/data/basket';
import {
  useSelectBestOfferCampaignCode,
  useSelectCampaignCode,
  useSelectCouponCode,
} from '#/features/basket/data/selectedOffer';
import { useTranslate } from '#/i18n/translate';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useScreen } from '#/ui/Screen/useScreen';
import { useForAWhile } from '#/services/useForAWhile';
import { behindVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { Toast } from '#/ui/Toast/Toast';

import { useSelectCreditCard } from '../data/paymentChoice';
import { lookForOrder } from '../orderInDoubt';
import { createGetCartRequestBody } from '../rules/cartRequest';
import { useSelectPaymentMethod } from '../usePaymentMethod';

/** After a failure the basket is asked for again each time that this has passed, in milliseconds. */
const NEXT_LOOK = 2000;

/** So long people wait for that before they read that nobody knows, in milliseconds. */
const BASKET_PATIENCE = 3000;

/** The basket that is about to be ordered, priced for what is chosen. Without one there is nothing to do here. */
export function useCheckoutBasket() {
  const t = useTranslate();
  const { navigation } = useScreen<'Checkout'>();
  const isInFront = useIsFocused();
  const { salesChannelId } = useSalesChannelId();
  const couponCode = useSelectCouponCode();
  const {
    data: cart,
    isFetching,
    isFetchedAfterMount,
    isError,
    errorUpdateCount,
  } = useBasketQuery(
    createGetCartRequestBody(
      salesChannelId,
      useSelectCreditCard(),
      useSelectPaymentMethod(),
      useAddress().location,
      useSelectCampaignCode(),
      couponCode,
      useSelectBestOfferCampaignCode(),
    ),
    isInFront && salesChannelId !== undefined,
  );
  const isCurrent = useIsBasketCurrent(salesChannelId) && isFetchedAfterMount;

  const isGone = !cart?.cart;
  useWhen(isInFront && isCurrent && isGone, async () => {
    // It may have become an order, which leads elsewhere.
    await behindVeil(() => lookForOrder(salesChannelId));
    // The success page may open in this very moment.
    if (navigation.isFocused()) navigation.navigate('Split');
  });

  // People may have ordered, or have given up an offer: what the page shows isn't known to be so.
  const isUnknown = isInFront && isError;
  useEffect(() => {
    if (!isUnknown) return;
    const timer = setTimeout(() => void fetchBasket(salesChannelId), NEXT_LOOK);
    return () => clearTimeout(timer);
  }, [isUnknown, errorUpdateCount, salesChannelId]);

  // The next look may tell already. After that nobody has to wait for it.
  const isLookedAtAgain = useForAWhile(isUnknown && !isGone, BASKET_PATIENCE);
  const isToTell = isUnknown && !isGone && !isLookedAtAgain;
  useWhen(isToTell, () => Toast.show({ text: t('checkout.error.unkown') }));

  /** A change of the basket can end what the coupon was for. */
  const checkedCart = useRef<string>(undefined);
  const checkCoupon = useEffectEvent(() => {
    const text = JSON.stringify(cart);
    if (text === checkedCart.current) return;
    checkedCart.current = text;
    if (!couponCode) return;
    const { bestOffers = [], items = [] } = cart?.cart ?? {};
    const isOffered = bestOffers.some(({ couponCodes }) => couponCodes?.includes(couponCode));
    if (!isOffered && items.length > 0 && items.every((item) => item.isEnableForPublicSale)) {
      Toast.show({ text: t('checkout.coupon.not.available') });
    }
  });
  useEffect(() => {
    if (isInFront && isCurrent) checkCoupon();
  }, [cart, isInFront, isCurrent]);

  const isWaiting = isLookedAtAgain || (isFetching && !isError);
  return { cart, isCurrent, isWaiting, isFailed: isError && isGone };
}
