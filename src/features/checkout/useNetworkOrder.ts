import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { dropRoutes, navigationRef } from '#/services/navigation/navigationRef';

import { type AddOrderRequest, type AddOrderResult, reasonsOf } from './data/addOrder';
import { orderLock } from './data/orderLock';
import { useAddOrderMutation } from './data/useAddOrder';
import { forgetOrderedBasket, tellWhoHasLeft } from './orderWithoutAnswer';

type OnPlaced = (result: AddOrderResult, request: AddOrderRequest) => void;

/**
 * Sends the order for which the card network has taken the money, from the page on which it has. That page goes in
 * every outcome.
 */
export function useNetworkOrder(page: 'CheckoutOtp' | 'BankVerification') {
  const { salesChannelId } = useSalesChannelId();
  const { mutateAsync: addOrder } = useAddOrderMutation({
    onError: (answer) => {
      const errorText = reasonsOf(answer);
      if (errorText.length > 0) navigationRef.navigate('CheckoutFailed', { errorText });
      else tellWhoHasLeft(salesChannelId);
    },
  });

  return async (request: AddOrderRequest, onPlaced: OnPlaced) => {
    try {
      const { data } = await addOrder(request);
      onPlaced(data, request);
      navigationRef.navigate('CheckoutSuccess', { orderId: orderIdOf(data) });
      forgetOrderedBasket(request.order.salesChannelId);
    } catch {
      // Whoever has left the page is at the checkout already.
      orderLock.free();
    }
    dropRoutes(page);
  };
}

const orderIdOf = ({ order }: AddOrderResult) => order?.orderId ?? '';
