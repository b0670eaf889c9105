import {
  fetchBasket,
  isBasketGone,
  setBasketAndBasketSummaryQuery,
} from '#/features/basket/data/basket';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { type Order, refreshOrders } from '#/features/orders/data/order';
import { refreshBalances } from '#/features/wallet/data/walletList';
import { translate } from '#/i18n/translate';
import { currentMerchant, MerchantEnum } from '#/services/channel/merchant';
import { leaveForTabs } from '#/services/navigation/leaveForTabs';
import { showToast } from '#/ui/Toast/showToast';

import { isAboutBasket, isAtCheckout } from './data/checkoutPages';
import { forgetPaymentsOfChannel } from './data/confirmedPayment';
import { isOrderUnderWay, stopMakingOrder } from './data/orderLock';
import { clearAllPaymentState, clearOrderWishes, readPaymentConfig } from './data/paymentChoice';
import { forgetSentOrder, type SentOrder } from './data/sentOrders';

/**
 * Ends the doubt about an order that was placed after all: tells people, and clears what it has used up. Whoever is still
 * at its checkout is led to the orders, unless a new basket is found.
 */
export async function settleLateOrder(
  { salesChannelId, merchant, preOrderIds, isLaterTryPlaced }: SentOrder,
  { preOrderId, orderNote, dontPressDoorbell }: Order,
): Promise<void> {
  forgetSentOrder(salesChannelId);
  refreshOrders();
  refreshBalances();
  // People's other phone has ordered the basket: what was paid here is still to be used.
  const isFromElsewhere = Boolean(preOrderId) && !preOrderIds.includes(preOrderId ?? '');
  if (!isFromElsewhere) forgetPaymentsOfChannel(salesChannelId);
  const { note, isRingTheBell } = readPaymentConfig().orderNote;
  if (note ? note === orderNote : isRingTheBell && dontPressDoorbell) clearOrderWishes();

  const isGone = isBasketGone(salesChannelId) || !(await fetchBasket(salesChannelId))?.cart;
  // There is a new basket, and what people have chosen since is for that.
  if (!isGone)
    return showToast({ text: translate('checkout.order.earlier'), icon: 'check_circle' });

  const current = currentMerchant.read();
  const isForAnother = current !== merchant && current !== MerchantEnum.Split;
  // What they have chosen in another channel is for another order.
  if (!isForAnother) {
    clearAllPaymentState();
    clearSelectedOffers();
  }
  setBasketAndBasketSummaryQuery(salesChannelId);
  // The look above may have failed, and people may have begun a new basket.
  void fetchBasket(salesChannelId);
  // Above another channel's checkout it must not sound like the order that is being paid there.
  const isAtAnother = isForAnother && (isAboutBasket() || isAtCheckout());
  const placed = isAtAnother ? 'checkout.order.earlier' : 'checkout.cart.success';
  const placedFromHere = isLaterTryPlaced ? 'checkout.order.both' : placed;
  const text = isFromElsewhere ? 'checkout.order.elsewhere' : placedFromHere;
  showToast({ text: translate(text), icon: 'check_circle' });
  // The wallet's top-ups use the bank's page, too: it is this order's only while one is being made.
  const isItsPage = isAboutBasket() || (isOrderUnderWay() && isAtCheckout());
  if (isItsPage && current === merchant) {
    stopMakingOrder();
    leaveForTabs({ screen: 'Orders', params: { salesChannelId } });
  }
}
