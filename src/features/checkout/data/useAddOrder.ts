import { fetchAfterFailure } from '#/features/basket/data/basket';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { oneAtATime } from '#/services/oneAtATime';
import { queryClient } from '#/services/query/queryClient';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  CheckutFailCodeEnum,
  PaymentErrorMessageEnum,
} from './addOrder';
import { checkoutKeyFactory } from './checkoutKeyFactory';

/**
 * Runs one order at a time in the whole app, from the press to its end, the bank's page included: leaving the
 * checkout and coming back opens no way for a second one. What is started meanwhile doesn't run.
 */
export const orderOnce = oneAtATime();

/**
 * Places an order, or says what the bank wants first. Balances may have changed in either case. A failure that
 * names no reason leaves open whether the order was placed: the basket tells, and has been asked when `onError` is
 * called. So has it after a change of prices.
 */
export const useAddOrderMutation = ({
  onSuccess,
  onError,
}: {
  onSuccess?: (answer: ApiResponse<AddOrderResult>) => void;
  /** Gets nothing when no answer came. */
  onError?: (answer?: AddOrderError) => void;
}) =>
  useFetchByMutation<AddOrderResult, AddOrderRequest>({
    mutationKey: checkoutKeyFactory.addOrder(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addOrder,
    onSuccess: (answer) => {
      invalidate(checkoutKeyFactory.getWalletList());
      onSuccess?.(answer);
    },
    onError: async ({ response }, { order }) => {
      const reason = response?.data as AddOrderError | undefined;
      const message = reason?.message;
      const mayBePlaced = !message || message === CheckutFailCodeEnum.OrderIsAlreadyProcessing;
      if (mayBePlaced) {
        invalidate(checkoutKeyFactory.getWalletList());
        invalidate(orderKeyFactory.all);
      }
      if (mayBePlaced || message === PaymentErrorMessageEnum.PriceDisputeError) {
        await fetchAfterFailure(order.salesChannelId);
      }
      onError?.(reason);
    },
  });

const invalidate = (queryKey: readonly unknown[]) =>
  void queryClient.invalidateQueries({ queryKey });
