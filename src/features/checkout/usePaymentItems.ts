import { basketOf } from '#/features/basket/data/basket';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';

import type { StorePaymentMethod } from './data/paymentMethod';
import { setSelectPaymentMethods } from './rules/cartRequest';

/** What the store of the current channel's basket can be paid with. Nothing is known without a basket. */
export function usePaymentItems(): StorePaymentMethod[] | undefined {
  const { salesChannelId } = useSalesChannelId();
  const cart = useAnswer(basketOf(salesChannelId));
  return setSelectPaymentMethods(cart).paymentItems;
}
