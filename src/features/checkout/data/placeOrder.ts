import { fullstoryErrorLog } from '#/analytics/fullstory';
import { fetchAfterFailure } from '#/features/basket/data/basket';
import { isKnownFailure } from '#/features/checkout/rules/failureText';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { isUnauthorised, refusalOf } from '#/services/http/answer';
import { send } from '#/services/http/httpClient';
import { queryClient } from '#/services/query/queryClient';
import { describeError, withoutSecrets } from '#/services/secrets';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  PaymentErrorMessageEnum,
  reasonsOf,
  whatFollows,
} from './addOrder';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import { forgetConfirmedPayment } from './confirmedPayment';
import { goneMeanwhile } from './goneMeanwhile';
import { orderInDoubt } from './orderInDoubt';

/** What becomes of an order. "due": somebody has to confirm the payment first. */
export type OrderOutcome =
  | { is: 'placed' | 'due'; result: AddOrderResult }
  | { is: 'refused'; reasons: string[] }
  | { is: 'unknown' };

/**
 * Sends an order, and says what has become of it. Without an answer that says so, it is "unknown" and in doubt: the
 * basket tells whether it was placed, and has been asked by then.
 */
export async function placeOrder(request: AddOrderRequest): Promise<OrderOutcome> {
  const { salesChannelId } = request.order;
  orderInDoubt.await(request.order);
  const outcome = await ask(request);
  // A balance may be another one than people see.
  invalidate(checkoutKeyFactory.getWalletList());

  if (outcome.is === 'unknown') {
    orderInDoubt.begin();
    invalidate(orderKeyFactory.all);
    await fetchAfterFailure(salesChannelId);
    await orderInDoubt.settled();
    return outcome;
  }
  orderInDoubt.end();
  forgetConfirmedPayment(request.payment);
  if (outcome.is !== 'refused') return outcome;
  return { is: 'refused', reasons: await explain(request, outcome.reasons) };
}

async function ask(request: AddOrderRequest): Promise<OrderOutcome> {
  try {
    const { data } = await send<AddOrderResult | undefined>({
      method: RequestMethodEnum.POST,
      url: CheckoutEndpointEnum.addOrder,
      data: request,
    });
    const is = data && whatFollows(data, request.payment);
    return is ? { is, result: data } : { is: 'unknown' };
  } catch (error) {
    const answer = refusalOf<AddOrderError>(error, (body) => reasonsOf(body).some(isKnownFailure));
    fullstoryErrorLog(`onErrorOrder başladı. ${JSON.stringify(withoutSecrets(answer))} true`);
    fullstoryErrorLog(`usePayment addOrderMutationAsync hatasi: ${describeError(error)}`);
    // After a 401 nothing was done, and what has been paid stays good.
    const reasons = isUnauthorised(error) ? [] : reasonsOf(answer);
    return reasons.length > 0 ? { is: 'refused', reasons } : { is: 'unknown' };
  }
}

/** A changed price has been asked for by then. What has been deleted meanwhile is named as the reason. */
async function explain(request: AddOrderRequest, reasons: string[]): Promise<string[]> {
  if (reasons.includes(PaymentErrorMessageEnum.PriceDisputeError)) {
    await fetchAfterFailure(request.order.salesChannelId);
  }
  const gone = await goneMeanwhile(request, reasons);
  return gone.length > 0 ? gone : reasons;
}

const invalidate = (queryKey: readonly unknown[]) =>
  void queryClient.invalidateQueries({ queryKey });
