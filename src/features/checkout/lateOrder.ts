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
import { callOffOrder, isOrderUnderWay } from './data/orderLock';
import { clearAllPaymentState, clearOrderWishes, readPaymentConfig } from './data/paymentChoice';
import { forgetSentOrder, type SentOrder } from './data/sentOrders';

/**
 * An order in doubt was placed after all: tells people, clears what it has used up, and leads them from its own checkout to
 * the orders.
 */
export async function tellOfLateOrder(
  { salesChannelId, merchant, preOrderIds, isLaterTryPlaced }: SentOrder,
  { preOrderId, orderNote, dontPressDoorbell }: Order,
): Promise<void> {
  forgetSentOrder(salesChannelId);
  refreshOrders();
  refreshBalances();
  // People's other phone has ordered the basket: what was paid here has bought nothing yet.
  const isFromElsewhere = Boolean(preOrderId) && !preOrderIds.includes(preOrderId ?? '');
  if (!isFromElsewhere) forgetPaymentsOfChannel(salesChannelId);
  const { note, isRingTheBell } = readPaymentConfig().orderNote;
  if (note ? note === orderNote : isRingTheBell && dontPressDoorbell) clearOrderWishes();

  const isGone = isBasketGone(salesChannelId) || !(await fetchBasket(salesChannelId))?.cart;
  // People have begun another one since: what they have chosen is for that.
  if (!isGone)
    return showToast({ text: translate('checkout.order.earlier'), icon: 'check_circle' });

  const current = currentMerchant.read();
  const isForAnother = current !== merchant && current !== MerchantEnum.Split;
  // What people have chosen in another channel is for another order.
  if (!isForAnother) {
    clearAllPaymentState();
    clearSelectedOffers();
  }
  setBasketAndBasketSummaryQuery(salesChannelId);
  // Where it was not to be had, there may be another one.
  void fetchBasket(salesChannelId);
  // Above another channel's checkout it must not sound like the order that is being paid there.
  const isAtAnother = isForAnother && (isAboutBasket() || isAtCheckout());
  const placedHere = isAtAnother ? 'checkout.order.earlier' : 'checkout.cart.success';
  const placedAnyhow = isLaterTryPlaced ? 'checkout.order.both' : placedHere;
  const text = isFromElsewhere ? 'checkout.order.elsewhere' : placedAnyhow;
  showToast({ text: translate(text), icon: 'check_circle' });
  // A bank's page without an order under way confirms something else.
  const isItsPage = isAboutBasket() || (isOrderUnderWay() && isAtCheckout());
  if (isItsPage && current === merchant) {
    callOffOrder();
    leaveForTabs({ screen: 'Orders', params: { salesChannelId } });
  }
}
