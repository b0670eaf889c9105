import {
  isBasketAnswered,
  readBasket,
  setBasketAndBasketSummaryQuery,
} from '#/features/basket/data/basket';
import { clearSelectedOffers } from '#/features/basket/data/selectedOffer';
import { translate } from '#/i18n/translate';
import { currentMerchant, type Merchant } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { Toast } from '#/ui/Toast/Toast';

import { forgetConfirmedPayment } from './data/confirmedPayment';
import { clearAllPaymentState } from './data/paymentChoice';
import { orderInDoubt } from './data/placeOrder';

/** The basket has become an order, and its offers are used up. */
export function forgetOrderedBasket(salesChannelId: string | undefined): void {
  clearSelectedOffers();
  setBasketAndBasketSummaryQuery(salesChannelId);
}

/** An order without an answer has been placed: its basket is gone. */
export function tellThatOrderIsPlaced(salesChannelId: string | undefined): void {
  orderInDoubt.write(null);
  forgetConfirmedPayment();
  clearAllPaymentState();
  forgetOrderedBasket(salesChannelId);
  Toast.show({ text: translate('checkout.cart.success'), icon: 'check_circle' });
}

/**
 * The checkout tells what became of its channel's order without an answer. Whoever has left it hears of it wherever they
 * are.
 */
export function tellWhoHasLeft(merchant: Merchant, salesChannelId: string | undefined): void {
  const { routes } = navigationRef.getRootState() ?? { routes: [] };
  if (currentMerchant.read() === merchant && routes.some(({ name }) => name === 'Checkout')) return;
  if (isBasketAnswered(salesChannelId) && !readBasket(salesChannelId)?.cart) {
    tellThatOrderIsPlaced(salesChannelId);
  } else {
    Toast.show({ text: translate('checkout.error.unkown') });
  }
}
