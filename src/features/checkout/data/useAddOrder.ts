import { fetchAfterFailure } from '#/features/basket/data/basket';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  PaymentErrorMessageEnum,
  reasonsOf,
  saysWhatFollows,
} from './addOrder';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import { goneMeanwhile } from './goneMeanwhile';

/**
 * The channel of an order of which nobody knows whether it was placed. The checkout tells its user as soon as the
 * basket has told.
 */
export const orderInDoubt = clientState<string | null>(['order-in-doubt'], null);

/**
 * Places an order, or says what the bank wants first. Balances may have changed in either case. A failure that
 * names no reason leaves open whether the order was placed: the basket tells, and has been asked when `onError` is
 * called. So has it after a change of prices. What has been deleted meanwhile is named as the reason.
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
    onMutate: () => orderInDoubt.write(null),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addOrder,
    onSuccess: (answer, { payment }) => {
      // Whoever gets no answer asks the basket.
      if (!saysWhatFollows(answer.data ?? {}, payment)) {
        throw new Error('The answer to an order says nothing');
      }
      invalidate(checkoutKeyFactory.getWalletList());
      onSuccess?.(answer);
    },
    onError: async ({ response }, request) => {
      const { order } = request;
      const reason = response?.data as AddOrderError | undefined;
      const reasons = reasonsOf(reason);
      // A balance may be smaller than people see.
      invalidate(checkoutKeyFactory.getWalletList());
      if (reasons.length === 0) {
        orderInDoubt.write(order.salesChannelId ?? null);
        invalidate(orderKeyFactory.all);
      }
      if (reasons.length === 0 || reasons.includes(PaymentErrorMessageEnum.PriceDisputeError)) {
        await fetchAfterFailure(order.salesChannelId);
      }
      const gone = reasons.length > 0 ? await goneMeanwhile(request) : [];
      onError?.(gone.length > 0 ? { message: gone.map((message) => ({ message })) } : reason);
    },
  });

const invalidate = (queryKey: readonly unknown[]) =>
  void queryClient.invalidateQueries({ queryKey });
