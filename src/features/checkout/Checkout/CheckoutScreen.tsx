import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { metaTrackEventView } from '#/analytics/meta';
import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { fetchSavedAddresses } from '#/features/address/data/myAddresses';
import { useFreshAddresses } from '#/features/address/useFreshAddresses';
import { fetchBasket, isBasketAnswered } from '#/features/basket/data/basket';
import { CampaignAndCouponsFromPageEnums } from '#/features/campaigns/data/campaign';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useVeil } from '#/ui/Loading/veil';
import { useOnChange, useWhen } from '#/ui/Screen/useOnChange';
import { useOnOpen } from '#/ui/Screen/useOnOpen';
import { useScreen } from '#/ui/Screen/useScreen';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import { handleInvalidAddress, isReadyForOrders } from '../addressPopups';
import { checkoutPageViewEvent, goCheckoutPromotionsEvent } from '../checkoutEvents';
import { useIsOrderAwaited } from '../data/orderLock';
import { useDeliverToNewAddress, useDeliveryAddress } from '../useDeliveryAddress';
import { usePaymentMethod, useSelectPaymentMethod } from '../usePaymentMethod';
import { CheckoutView } from './CheckoutView';
import { useAutomaticPayment } from './useAutomaticPayment';
import { useCheckoutBasket } from './useCheckoutBasket';
import { useOrderPress } from './useOrderPress';

/** Addresses that could not be had are asked for again each time that this has passed, in milliseconds. */
const NEXT_LOOK = 3000;

/** The last step before an order: where it goes, when, how it is paid, and what it costs. */
export function CheckoutScreen() {
  const { navigation } = useScreen<'Checkout'>();
  const isInFront = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const { cart, isCurrent, isWaiting: isBasketAwaited, isFailed } = useCheckoutBasket();
  const order = useOrderPress(cart, isCurrent);
  const { isEmpty } = usePaymentMethod();
  const methods = useSelectPaymentMethod();
  const { isWaiting } = useAutomaticPayment();
  // Whoever comes back while an order is on its way sees that it is.
  const isOrdering = useIsOrderAwaited();
  useVeil(isBasketAwaited || isWaiting || isOrdering);
  // The order must not go to where an address has been until somebody changed it.
  useFreshAddresses();

  useOnOpen(() => metaTrackEventView('begin_checkout'));

  useOnChange(cart, () => {
    if (cart?.cart) checkoutPageViewEvent(merchant, isLoggedIn, cart, isEmpty, methods);
  });

  const { selected: address, isToChooseAnew, hasFailed, failures } = useDeliveryAddress();
  useEffect(() => {
    if (!isInFront || !hasFailed) return;
    // People have chosen where the order goes: they should not have to do so again.
    const timer = setTimeout(() => void fetchSavedAddresses().catch(() => undefined), NEXT_LOOK);
    return () => clearTimeout(timer);
  }, [isInFront, hasFailed, failures]);

  const isToMend =
    merchant === MerchantEnum.Delivery && address !== undefined && !isReadyForOrders(address);
  const askedToMend = useRef<string>(undefined);
  const askToMend = useEffectEvent(() => {
    // With another address the basket may be gone, and then there is nothing to mend it for.
    if (!address || !cart?.cart || !isBasketAnswered(salesChannelId)) return;
    if (askedToMend.current === address.id) return;
    askedToMend.current = address.id;
    handleInvalidAddress(address);
  });
  useEffect(() => {
    if (!isInFront || !isToMend) askedToMend.current = undefined;
    else if (isCurrent) askToMend();
  }, [isInFront, isToMend, isCurrent, address?.id]);

  const onPressNavigate = useDeliverToNewAddress();
  const isAddressDue = merchant === MerchantEnum.Delivery && isToChooseAnew;
  useWhen(isInFront && isAddressDue, () =>
    showAddressChooser({ isCheckoutScreen: true, onPressNavigate }),
  );

  const openOffers = (isCoupon?: boolean) => {
    const offers = cart?.cart?.bestOffers;
    goCheckoutPromotionsEvent(merchant);
    navigation.push('CampaignsAndCoupons', {
      fromPage: CampaignAndCouponsFromPageEnums.Checkout,
      isCoupon,
      campaignIds: offers
        ?.filter(({ isCouponCampaign }) => !isCouponCampaign)
        .flatMap(({ campaignCode }) => campaignCode ?? []),
      couponCodes: offers
        ?.filter(({ isCouponCampaign }) => isCouponCampaign)
        .flatMap(({ couponCodes = [] }) => couponCodes),
    });
  };

  if (isFailed) return <FailedPage onRetry={() => fetchBasket(salesChannelId)} />;
  if (!cart?.cart) return null;
  return <CheckoutView cart={cart} onOrder={order} onOpenOffers={openOffers} />;
}
