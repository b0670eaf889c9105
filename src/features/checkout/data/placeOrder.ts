import { isAxiosError } from 'axios';

import { fullstoryErrorLog } from '#/analytics/fullstory';
import { fetchAfterFailure } from '#/features/basket/data/basket';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import {
  CheckoutEndpointEnum,
  RequestMethodEnum,
  ResponseStatusEnum,
} from '#/services/endpoints/endpoints';
import { send } from '#/services/http/httpClient';
import { clientState } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';
import { describeError, withoutSecrets } from '#/services/secrets';
import { markSession } from '#/services/session/currentSession';
import { isTokenRenewed } from '#/services/session/refusedToken';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  CheckoutPaymentTypeEnum,
  PaymentErrorMessageEnum,
  reasonsOf,
  saysWhatFollows,
} from './addOrder';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import { forgetConfirmedPayment } from './confirmedPayment';
import { goneMeanwhile } from './goneMeanwhile';

/**
 * An order of which nobody knows whether it was placed, until the next one. It may be so even after a look at the basket:
 * the back end can take its time. The checkout tells its user as soon as the basket is gone.
 */
export const orderInDoubt = clientState<{ salesChannelId?: string } | null>(
  ['order-in-doubt'],
  null,
);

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
  orderInDoubt.write(null);
  const isSameSession = markSession();
  const outcome = await ask(request);
  // The user has signed out: what is kept here is another one's by now.
  if (!isSameSession()) return { is: 'unknown' };

  // A balance may be another one than people see.
  invalidate(checkoutKeyFactory.getWalletList());

  if (outcome.is === 'unknown') {
    orderInDoubt.write({ salesChannelId: request.order.salesChannelId });
    invalidate(orderKeyFactory.all);
    await fetchAfterFailure(request.order.salesChannelId);
    return outcome;
  }
  forgetConfirmedPayment(request.payment);
  if (outcome.is !== 'refused') return outcome;
  return { is: 'refused', reasons: await explain(request, outcome.reasons) };
}

async function ask(request: AddOrderRequest): Promise<OrderOutcome> {
  try {
    const { data } = await post(request);
    if (!data || !saysWhatFollows(data, request.payment)) return { is: 'unknown' };
    const isPlaced = data.status.code === CheckoutPaymentTypeEnum.NONSECURE;
    return { is: isPlaced ? 'placed' : 'due', result: data };
  } catch (error) {
    const answer = isAxiosError<AddOrderError>(error) ? error.response?.data : undefined;
    fullstoryErrorLog(`onErrorOrder başladı. ${JSON.stringify(withoutSecrets(answer))} true`);
    fullstoryErrorLog(`usePayment addOrderMutationAsync hatasi: ${describeError(error)}`);
    const reasons = isEnded(error) || isFromGateway(error) ? [] : reasonsOf(answer);
    return reasons.length > 0 ? { is: 'refused', reasons } : { is: 'unknown' };
  }
}

/** Nothing was done for a session that has ended: the same order goes out again, with the renewed one. */
async function post(request: AddOrderRequest) {
  const isSameSession = markSession();
  const order = {
    method: RequestMethodEnum.POST,
    url: CheckoutEndpointEnum.addOrder,
    data: request,
  };
  try {
    return await send<AddOrderResult | undefined>(order);
  } catch (error) {
    if (!isEnded(error) || !(await isTokenRenewed(isSameSession))) throw error;
    return send<AddOrderResult | undefined>(order);
  }
}

const statusOf = (error: unknown) => (isAxiosError(error) ? error.response?.status : undefined);

const isEnded = (error: unknown) => statusOf(error) === ResponseStatusEnum.Error401;

/** What stands before the order service has lost touch with it. Its text is no refusal: the order may be placed. */
const isFromGateway = (error: unknown) => [502, 503, 504].includes(statusOf(error) ?? 0);

/** A changed price has been asked for by then. What has been deleted meanwhile is named as the reason. */
async function explain(request: AddOrderRequest, reasons: string[]): Promise<string[]> {
  if (reasons.includes(PaymentErrorMessageEnum.PriceDisputeError)) {
    await fetchAfterFailure(request.order.salesChannelId);
  }
  const gone = await goneMeanwhile(request);
  return gone.length > 0 ? gone : reasons;
}

const invalidate = (queryKey: readonly unknown[]) =>
  void queryClient.invalidateQueries({ queryKey });
