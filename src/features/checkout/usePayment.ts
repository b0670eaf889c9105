import { fullstoryInfoLog } from '#/analytics/fullstory';
import { metaTrackEventView } from '#/analytics/meta';
import { useAddress } from '#/features/address/useAddress';
import type { Cart } from '#/features/basket/data/cart';
import { payableAmount } from '#/features/basket/rules/basketAmounts';
import { isRepeatOrder } from '#/features/orders/data/isRepeatOrder';
import { translate } from '#/i18n/translate';
import { newUuid } from '#/platform/uuid';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { confirmPayment } from './confirmPayment';
import type { AddOrderRequest, AddOrderResult } from './data/addOrder';
import { keepConfirmedPayment, readConfirmedPayment } from './data/confirmedPayment';
import {
  clearAllPaymentState,
  type PaymentBody,
  paymentChoice,
  readPaymentConfig,
} from './data/paymentChoice';
import { placeOrder } from './data/placeOrder';
import { useMasterpass } from './Masterpass/useMasterpass';
import type { NetworkWay } from './Masterpass/paying';
import { forgetOrderedBasket, tellWhoHasLeft } from './orderWithoutAnswer';
import { errorsEventForFirebase, errorsEventForFullstory } from './paymentEvents';
import { orderProgressViewEvent, purchaseEvent } from './purchaseEvents';
import { addOrderRequest } from './rules/addOrderRequest';
import { isSavedCard } from './rules/paymentChoice';
import { useDeliveryAddress } from './useDeliveryAddress';
import { forgetPassedTime } from './useDeliveryTime';
import { usePaymentMethod } from './usePaymentMethod';
import { useSelectPaymentMethod } from './useSelectPaymentMethod';

const PAGE = 'Checkout Page';

/**
 * Pays and sends the checkout's order, and follows it to its end: placed, refused, or called off by people on the page
 * of a bank or a card. What has been paid or confirmed already isn't asked for again.
 */
export function usePayment(cart: Cart | undefined): () => Promise<void> {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { salesChannelId } = useSalesChannelId();
  const { location: position } = useAddress();
  const { selected: address } = useDeliveryAddress();
  const methods = useSelectPaymentMethod();
  const { is3DForced } = usePaymentMethod();
  const { payWithSavedMPCard } = useMasterpass();

  const terms = () => ({
    ...{ salesChannelId, amount: payableAmount(cart) },
    chosen: paymentChoice.read().body,
  });
  const keep = (payment: PaymentBody) => keepConfirmedPayment(terms(), payment);

  async function order(way: NetworkWay = 'direct'): Promise<void> {
    const request = addOrderRequest({
      ...{ merchant, salesChannelId, methods, is3DForced, address, position },
      choice: paymentChoice.read(),
      confirmed: readConfirmedPayment(terms()),
      preOrderId: newUuid(),
    });
    fullstoryInfoLog('usePayment addOrderMutationAsync sürecine girdi. true');
    const outcome = await behindVeil(() => placeOrder(request));
    if (outcome.is === 'unknown') return tellWhoHasLeft(salesChannelId);
    if (outcome.is === 'refused') return refused(outcome.reasons, way);

    fullstoryInfoLog('onSuccessOrder başladı. true');
    const { is, result } = outcome;
    const ending =
      is === 'placed'
        ? placed(result, request, way)
        : confirmPayment(result, request.payment, { keep, order: orderAgain });
    if (way === 'direct') orderProgressViewEvent(merchant, isLoggedIn);
    await ending;
  }

  const orderAgain = () => order();

  /** What the card network has asked about is told of by its own page, and leaves the checkout's choices. */
  function placed(
    { order: placedOrder }: AddOrderResult,
    request: AddOrderRequest,
    way: NetworkWay,
  ) {
    fullstoryInfoLog('CheckoutSuccess navigate.');
    const isDirect = way === 'direct';
    const purchase = {
      ...{ merchant, isLoggedIn, cart, order: placedOrder, addressType: address?.type },
      checkout: readPaymentConfig(),
      preOrderId: request.order.preOrderId,
      isRepeated: isDirect ? isRepeatOrder.read() : undefined,
    };
    navigationRef.navigate('CheckoutSuccess', { orderId: placedOrder?.orderId ?? '' });
    if (way === 'code') {
      Toast.show({ type: 'success', text: translate('masterpass.paymentSuccess') });
    } else {
      purchaseEvent(purchase);
    }
    if (isDirect) {
      metaTrackEventView('Purchase');
      clearAllPaymentState();
    }
    forgetOrderedBasket(salesChannelId);
  }

  function refused(errorText: string[], way: NetworkWay) {
    forgetPassedTime(errorText);
    navigationRef.navigate('CheckoutFailed', { errorText });
    if (way !== 'direct') return;
    errorsEventForFullstory(merchant, PAGE, isLoggedIn, errorText[0]);
    errorsEventForFirebase(merchant, PAGE, isLoggedIn, errorText[0]);
  }

  return async () => {
    const { card } = paymentChoice.read();
    const isPaid = readConfirmedPayment(terms()) !== undefined;
    if (isPaid || !isSavedCard(card) || !card.isMasterpassCard || !cart) {
      fullstoryInfoLog('addOrderMutationAsync işlemi başladı.');
      return order();
    }
    fullstoryInfoLog('payWithSavedMPCard işlemi başladı.');
    await payWithSavedMPCard({
      ...{ card, keep, order },
      amount: payableAmount(cart) ?? 0,
      items: cart.cart?.items ?? [],
    });
  };
}
