import { CheckoutEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { checkoutKeyFactory } from './checkoutKeyFactory';
import type { StorePaymentMethod } from './paymentMethod';

/** Every way of paying that any restaurant accepts. */
export const useGetPaymentMethods = (enabled = true) =>
  useFetchByQuery<StorePaymentMethod[]>({
    needs: ['id', 'code', 'name'],
    queryKey: checkoutKeyFactory.getPaymentMethod(),
    path: CheckoutEndpointEnum.paymentMethod,
    enabled,
  });
