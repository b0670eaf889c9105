import { fullstoryInfoLog } from '#/analytics/fullstory';
import { insiderCustomAttributeLastPurchasedBrand } from '#/analytics/insider';
import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { useProfileQuery } from '#/features/auth/data/profile';
import { fetchBasket } from '#/features/basket/data/basket';
import type { Cart } from '#/features/basket/data/cart';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { useScreen } from '#/ui/Screen/useScreen';
import { Toast } from '#/ui/Toast/Toast';

import { handleInvalidAddress, isReadyForOrders } from '../addressPopups';
import { createOrderClickEvent } from '../checkoutEvents';
import { agreementState } from '../data/agreement';
import { orderLock } from '../data/orderLock';
import { useAddOrderNoteMutation } from '../data/orderNote';
import { readPaymentConfig } from '../data/paymentChoice';
import { useDeliverToNewAddress, useDeliveryAddress } from '../useDeliveryAddress';
import { usePayment } from '../usePayment';

/** What the order button does: orders, or says what is still missing. Without a way to pay nobody can press it. */
export function useOrderPress(cart: Cart | undefined, isBasketCurrent: boolean): () => void {
  const t = useTranslate();
  const { navigation } = useScreen<'Checkout'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const { data: profile } = useProfileQuery(false);
  const { currentPosition } = useCurrentPosition();
  const { hasSaved, selected } = useDeliveryAddress();
  const onPressNavigate = useDeliverToNewAddress();
  const { mutate: saveNote } = useAddOrderNoteMutation();
  const onPayment = usePayment(cart);

  /** The first thing that is missing, as a way to mend it. */
  function obstacle(): (() => void) | undefined {
    const isDelivery = merchant === MerchantEnum.Delivery;
    if (isDelivery && !hasSaved) return createAddress;
    if (isDelivery && !selected) {
      return () => showAddressChooser({ isCheckoutScreen: true, onPressNavigate });
    }
    if (isDelivery && selected && !isReadyForOrders(selected)) {
      return () => handleInvalidAddress(selected);
    }
    return undefined;
  }

  function createAddress() {
    fullstoryInfoLog('Create Address sayfasına yönlendirildi.');
    const { latitude, longitude } = currentPosition ?? {};
    navigation.navigate('CreateAddress', { latitude, longitude, onPressNavigate });
  }

  /** Nobody pays a price that they have not seen. */
  async function isPriceSeen() {
    if (isBasketCurrent) return true;
    const now = await behindVeil(() => fetchBasket(salesChannelId));
    // Whoever has left meanwhile may be changing the basket.
    if (!navigation.isFocused()) return false;
    if (!now) Toast.show({ text: t('checkout.error.unkown') });
    const isSame = now?.discountedAmount === cart?.discountedAmount;
    if (now?.cart && !isSame) Toast.show({ text: t('checkout.error.price.dispute') });
    return Boolean(now?.cart) && isSame;
  }

  async function order() {
    if (!(await isPriceSeen())) return orderLock.free();
    const { note, isCheckbox } = readPaymentConfig().orderNote;
    if (isCheckbox && note) saveNote({ note });
    fullstoryInfoLog('onPayment sürecine geçti.');
    await onPayment();
  }

  return () => {
    if (!orderLock.take()) return;
    // What went wrong the last time must not stand above the placed order.
    Toast.hide();
    fullstoryInfoLog('Handle bottom button press start.');
    const agreement = agreementState.read();
    if (agreement?.isAgreementAppear && !agreement.checked) {
      agreementState.write({ ...agreement, hasTriedCreateOrder: true });
      return orderLock.free();
    }

    // A placed order clears the choice.
    const checkout = readPaymentConfig();
    const mend = obstacle();
    if (mend) {
      orderLock.free();
      mend();
    } else {
      void order();
    }
    if (cart) {
      insiderCustomAttributeLastPurchasedBrand(cart.cart?.items[0]?.storeInfo?.brandName);
    }
    createOrderClickEvent(merchant, isLoggedIn, checkout, profile?.uid, cart);
  };
}
