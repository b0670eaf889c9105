import { fullstoryErrorLog, fullstoryInfoLog } from '#/analytics/fullstory';
import { metaTrackEventView } from '#/analytics/meta';
import { useAddress } from '#/features/address/useAddress';
import type { Cart } from '#/features/basket/data/cart';
import type { Order } from '#/features/orders/data/order';
import { isRepeatOrder } from '#/features/orders/data/isRepeatOrder';
import { newUuid } from '#/platform/uuid';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { describeError } from '#/services/secrets';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  CheckoutPaymentTypeEnum,
  reasonsOf,
} from './data/addOrder';
import { clearAllPaymentState, paymentChoice, readPaymentConfig } from './data/paymentChoice';
import { confirmAtBank, confirmMealCard, giveUp } from './confirmPayment';
import { orderLock } from './data/orderLock';
import { useAddOrderMutation } from './data/useAddOrder';
import { errorsEventForFirebase, errorsEventForFullstory } from './paymentEvents';
import { useMasterpass } from './Masterpass/useMasterpass';
import { orderProgressViewEvent, purchaseEvent } from './purchaseEvents';
import { forgetOrderedBasket, tellWhoHasLeft } from './orderWithoutAnswer';
import { addOrderRequest, withoutConfirmation } from './rules/addOrderRequest';
import { isSavedCard } from './rules/paymentChoice';
import { useDeliveryAddress } from './useDeliveryAddress';
import { usePaymentMethod } from './usePaymentMethod';
import { useSelectPaymentMethod } from './useSelectPaymentMethod';

const PAGE = 'Checkout Page';

/**
 * Sends the checkout's order and follows it to its end: placed, refused, or first to the bank's page or the code of a
 * meal card, after which it is sent again. Whoever calls holds the order lock; it is freed when no order comes of it.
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
  const { mutateAsync: addOrder } = useAddOrderMutation({ onError: refused });

  /** The payment is read anew: the bank's step has left its result there. */
  const currentRequest = () =>
    addOrderRequest({
      ...{ merchant, salesChannelId, methods, is3DForced, address, position },
      choice: paymentChoice.read(),
      preOrderId: newUuid(),
    });

  async function send(request: AddOrderRequest): Promise<void> {
    fullstoryInfoLog('usePayment addOrderMutationAsync sürecine girdi.');
    const answer = await behindVeil(() => addOrder(request)).catch((error) => {
      fullstoryErrorLog(`usePayment addOrderMutationAsync hatasi: ${describeError(error)}`);
    });
    if (!answer) return orderLock.free();
    follow(answer.data, request);
    orderProgressViewEvent(merchant, isLoggedIn);
  }

  const sendAgain = () => {
    fullstoryInfoLog('onPaymentSuccess sürecine girdi.');
    return send(currentRequest());
  };

  /** What an unknown status means is open: the button stays locked until people come back to the checkout. */
  function follow({ status, order, payment }: AddOrderResult, request: AddOrderRequest) {
    fullstoryInfoLog('onSuccessOrder başladı.');
    if (status.code === CheckoutPaymentTypeEnum.NONSECURE) placed(order, request);
    const due = { ...payment?.data?.[0], orderId: order?.orderId, sendAgain };
    if (status.code === CheckoutPaymentTypeEnum.SECURE) confirmAtBank(due);
    if (status.code === CheckoutPaymentTypeEnum.MEALCARD) confirmMealCard(due);
  }

  function placed(order: Order | undefined, { order: { preOrderId } }: AddOrderRequest) {
    fullstoryInfoLog('CheckoutSuccess navigate.');
    const checkout = readPaymentConfig();
    const isRepeated = isRepeatOrder.read();
    navigationRef.navigate('CheckoutSuccess', { orderId: order?.orderId ?? '' });
    const addressType = address?.type;
    purchaseEvent({
      ...{ merchant, isLoggedIn, cart, checkout, order, addressType, preOrderId, isRepeated },
    });
    metaTrackEventView('Purchase');
    clearAllPaymentState();
    forgetOrderedBasket(salesChannelId);
  }

  function refused(answer?: AddOrderError) {
    fullstoryErrorLog(`onErrorOrder başladı. ${JSON.stringify(answer)}`);
    paymentChoice.change((now) => ({ ...now, body: withoutConfirmation(now.body) }));
    const errorText = reasonsOf(answer);
    if (errorText.length === 0) return tellWhoHasLeft(salesChannelId);
    navigationRef.navigate('CheckoutFailed', { errorText });
    errorsEventForFullstory(merchant, PAGE, isLoggedIn, errorText[0]);
    errorsEventForFirebase(merchant, PAGE, isLoggedIn, errorText[0]);
  }

  return async () => {
    const { card } = paymentChoice.read();
    if (!isSavedCard(card) || !card.isMasterpassCard || !cart) {
      fullstoryInfoLog('addOrderMutationAsync işlemi başladı.');
      return send(currentRequest());
    }
    fullstoryInfoLog('payWithSavedMPCard işlemi başladı.');
    const outcome = await payWithSavedMPCard({
      card,
      amount: cart.discountedAmount ?? 0,
      items: cart.cart?.items ?? [],
      request: currentRequest(),
      onPaid: send,
      on3DCancelled: () => giveUp('Masterpass 3d vazgeçildi.'),
    });
    if (outcome === 'nothing') orderLock.free();
  };
}
