import { fullstoryInfoLog } from '#/analytics/fullstory';
import { metaTrackEventView } from '#/analytics/meta';
import { useAddress } from '#/features/address/useAddress';
import { setBasketAndBasketSummaryQuery } from '#/features/basket/data/basket';
import type { Cart } from '#/features/basket/data/cart';
import { holdChanges } from '#/features/basket/data/changes';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { payableAmount } from '#/features/basket/rules/basketAmounts';
import { isRepeatOrder } from '#/features/orders/data/isRepeatOrder';
import { translate } from '#/i18n/translate';
import { newUuid } from '#/platform/uuid';
import { currentMerchant, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { Toast } from '#/ui/Toast/Toast';

import { confirmPayment } from './confirmPayment';
import { type AddOrderRequest, type AddOrderResult, whatFollows } from './data/addOrder';
import {
  keepConfirmedPayment,
  type PaymentTerms,
  readConfirmedPayment,
} from './data/confirmedPayment';
import { keepNetworkPayment } from './data/networkMoney';
import { sameOrderCheck } from './data/orderLock';
import { clearAllPaymentState, clearOrderWishes, paymentChoice } from './data/paymentChoice';
import { isOrderInDoubt } from './data/sentOrders';
import { useMasterpass } from './Masterpass/useMasterpass';
import type { NetworkWay } from './Masterpass/paying';
import { errorsEventForFirebase, errorsEventForFullstory } from './paymentEvents';
import { placeOrder } from './placeOrder';
import { orderProgressViewEvent, purchaseEvent } from './purchaseEvents';
import { balanceShares } from './rules/amounts';
import { addOrderRequest } from './rules/addOrderRequest';
import { isSavedCard } from './rules/paymentChoice';
import { useDeliveryAddress } from './useDeliveryAddress';
import { forgetPassedTime } from './useDeliveryTime';
import { usePaymentMethod, useSelectPaymentMethod } from './usePaymentMethod';

const PAGE = 'Checkout Page';

/** What an order is made of, as it stands on the page. */
function useOrderParts(cart: Cart | undefined) {
  const { funds, payingBalances } = usePaymentMethod();
  return {
    merchant: useGetMerchant(),
    isLoggedIn: useAuthContext().isLoggedIn,
    salesChannelId: useSalesChannelId().salesChannelId,
    cart,
    choice: paymentChoice.useValue(),
    methods: useSelectPaymentMethod(),
    balances: balanceShares(funds, payingBalances),
    is3DForced: funds.is3DForced,
    address: useDeliveryAddress().selected,
    position: useAddress().location,
  };
}

/** One press on the order button, with all as it stood by then: what people choose later is for another order. */
interface Press extends ReturnType<typeof useOrderParts> {
  /** Not any more once people have chosen to order anew, since their payment was without an answer. */
  isItsTurn: () => boolean;
}

/**
 * Pays and sends the checkout's order, and follows it to its end: placed, refused, or called off by people on the page
 * of a bank or a card. What has been paid or confirmed already isn't asked for again.
 */
export function usePayment(cart: Cart | undefined): () => Promise<void> {
  const parts = useOrderParts(cart);
  const { payWithSavedMPCard } = useMasterpass();

  return async () => {
    const press: Press = { ...parts, isItsTurn: sameOrderCheck() };
    const { card } = press.choice;
    const isPaid = () => readConfirmedPayment(termsOf(press)) !== undefined;
    if (isPaid() || !isSavedCard(card) || !card.isMasterpassCard || !cart) {
      fullstoryInfoLog('addOrderMutationAsync işlemi başladı.');
      return order(press);
    }
    fullstoryInfoLog('payWithSavedMPCard işlemi başladı.');
    const paid = payWithSavedMPCard({
      card,
      amount: payableAmount(cart) ?? 0,
      items: cart.cart?.items ?? [],
      isPaid,
      keep: (payment) => keepNetworkPayment(termsOf(press), payment, card),
      order: (way) => order(press, way),
    });
    holdChanges(paid);
    await paid;
  };
}

const termsOf = ({ salesChannelId, cart, choice, balances }: Press): PaymentTerms => ({
  salesChannelId,
  amount: payableAmount(cart),
  chosen: choice.body,
  // One that nobody knows is not nothing.
  balances: balances.wallet === 0 && balances.veskoMoney === 0 ? undefined : balances,
});

/** Sends the order and follows it to its end, also on the page where people have to confirm the payment. */
function order(press: Press, way: NetworkWay = 'direct'): Promise<void> {
  const ended = send(press, way);
  holdChanges(ended);
  return ended;
}

async function send(press: Press, way: NetworkWay): Promise<void> {
  if (!press.isItsTurn()) return;
  const request = addOrderRequest({
    ...press,
    confirmed: readConfirmedPayment(termsOf(press)),
    preOrderId: newUuid(),
  });
  fullstoryInfoLog('usePayment addOrderMutationAsync sürecine girdi. true');
  const outcome = await behindVeil(() => placeOrder(request, press.merchant, press.balances));
  if (outcome.state === 'unknown') {
    // Unless the basket has said so by now, nobody knows.
    if (isOrderInDoubt(press.salesChannelId))
      Toast.show({ text: translate('checkout.error.unkown') });
    return;
  }
  if (outcome.state === 'refused') return refused(press, outcome.failure, way);

  fullstoryInfoLog('onSuccessOrder başladı. true');
  const { data: result } = outcome;
  const ending =
    whatFollows(result, request.payment) === 'placed'
      ? placed(press, result, request, way)
      : confirmPayment(result, request.payment, {
          keep: (payment) => keepConfirmedPayment(termsOf(press), payment),
          order: () => order(press),
        });
  if (way === 'direct') orderProgressViewEvent(press.merchant, press.isLoggedIn);
  await ending;
}

/** What the card network has asked about is told of by its own page, and leaves the card chosen. */
function placed(
  { merchant, isLoggedIn, salesChannelId, cart, choice, address }: Press,
  { order: placedOrder }: AddOrderResult,
  request: AddOrderRequest,
  way: NetworkWay,
) {
  fullstoryInfoLog('CheckoutSuccess navigate.');
  const isDirect = way === 'direct';
  // Its pages are those of the order's channel, wherever people have gone meanwhile.
  currentMerchant.write(merchant);
  navigationRef.navigate('CheckoutSuccess', { orderId: placedOrder?.orderId ?? '' });
  if (way === 'code') {
    Toast.show({ type: 'success', text: translate('masterpass.paymentSuccess') });
  } else {
    purchaseEvent({
      merchant,
      isLoggedIn,
      cart,
      order: placedOrder,
      addressType: address?.type,
      checkout: choice.config,
      preOrderId: request.order.preOrderId,
      isRepeated: isDirect ? isRepeatOrder.read() : undefined,
    });
  }
  if (isDirect) {
    metaTrackEventView('Purchase');
    clearAllPaymentState();
  } else clearOrderWishes();
  clearSelectedOffers();
  setBasketAndBasketSummaryQuery(salesChannelId);
}

function refused({ merchant, isLoggedIn }: Press, errorText: string[], way: NetworkWay) {
  forgetPassedTime(errorText);
  currentMerchant.write(merchant);
  navigationRef.navigate('CheckoutFailed', { errorText });
  if (way !== 'direct') return;
  errorsEventForFullstory(merchant, PAGE, isLoggedIn, errorText[0]);
  errorsEventForFirebase(merchant, PAGE, isLoggedIn, errorText[0]);
}
