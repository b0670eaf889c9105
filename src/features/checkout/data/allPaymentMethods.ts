import { CheckoutEndpointEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { checkoutKeyFactory } from './checkoutKeyFactory';
import type { StorePaymentMethod } from './paymentMethod';

/** Every way of paying that any restaurant accepts. */
export const allPaymentMethods = answerQuery<StorePaymentMethod[]>({
  needs: ['id', 'code', 'name'],
  queryKey: checkoutKeyFactory.getPaymentMethod(),
  path: CheckoutEndpointEnum.paymentMethod,
});

export const useGetPaymentMethods = (enabled = true) =>
  useFetchByQuery({ ...allPaymentMethods, enabled });
