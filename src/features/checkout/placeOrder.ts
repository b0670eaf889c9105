import { fullstoryErrorLog } from '#/analytics/fullstory';
import { fetchAfterFailure } from '#/features/basket/data/basket';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { refreshBalances, walletList } from '#/features/wallet/data/walletList';
import type { Merchant } from '#/services/channel/merchant';
import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { isUnauthorised, refusalOf } from '#/services/http/answer';
import { refreshAnswer } from '#/services/http/answerQuery';
import { send } from '#/services/http/httpClient';
import { type Outcome, outcomeOf } from '#/services/http/outcome';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';
import { describeError, withoutSecrets } from '#/services/secrets';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  CheckutFailCodeEnum,
  PaymentErrorMessageEnum,
  reasonsOf,
  whatFollows,
} from './data/addOrder';
import { forgetPaymentsAfterOrder } from './data/confirmedPayment';
import { goneMeanwhile } from './data/goneMeanwhile';
import { noteMissingAnswer, noteSentOrder, settleTry } from './data/sentOrders';
import { searchAfterMissingAnswer, searchInBackground } from './orderInDoubt';
import type { BalanceShares } from './rules/amounts';
import { isKnownFailure } from './rules/failureText';

/** With the reasons of a refusal. */
export type OrderOutcome = Outcome<AddOrderResult, string[]>;

/**
 * Sends an order, and says what has become of it. After "done", `whatFollows` tells whether it is placed or people have to
 * confirm the payment first. Where the answer doesn't tell, "unknown" comes back after one look for the order. If that has
 * found it, people have been told, and `isOrderInDoubt` is false.
 */
export async function placeOrder(
  request: AddOrderRequest,
  merchant: Merchant,
  balances?: BalanceShares,
): Promise<OrderOutcome> {
  const { salesChannelId } = request.order;
  noteSentOrder(request.order, merchant);
  let isBasketOrdered = false;
  const outcome = await outcomeOf({
    send: () =>
      send<AddOrderResult>({
        method: RequestMethodEnum.POST,
        url: CheckoutEndpointEnum.addOrder,
        data: request,
      }),
    accepts: (answer) => whatFollows(answer, request.payment) !== undefined,
    refusalOf: (error) => {
      isBasketOrdered = saysThatBasketIsOrdered(error);
      return refusalOfOrder(error);
    },
  });
  // What people see of a balance may be older than the order.
  const paysNothing = balances?.wallet === 0 && balances.veskoMoney === 0;
  if (outcome.state === 'refused' || paysNothing) refreshAnswer(walletList);
  else refreshBalances();

  if (outcome.state === 'unknown') {
    void refreshAfterChange({ queryKey: orderKeyFactory.all });
    noteMissingAnswer(salesChannelId, isBasketOrdered);
    await searchAfterMissingAnswer(salesChannelId);
    return outcome;
  }
  forgetPaymentsAfterOrder(request.payment);
  const isPlaced =
    outcome.state === 'done' && whatFollows(outcome.data, request.payment) === 'placed';
  settleTry(request.order, isPlaced ? 'placed' : 'not placed');
  // Earlier tries may still be in doubt.
  searchInBackground(salesChannelId);
  if (outcome.state === 'done') return outcome;
  return { state: 'refused', failure: await findReasons(request, outcome.failure, balances) };
}

/** Another request has made an order of the basket, or is at it. */
const saysThatBasketIsOrdered = (error: unknown): boolean =>
  refusalOf<AddOrderError>(error)?.message === CheckutFailCodeEnum.OrderIsAlreadyProcessing;

/** Its reasons, as codes. Nothing where the outcome is unknown, as after a 401. */
function refusalOfOrder(error: unknown): string[] | undefined {
  const answer = refusalOf<AddOrderError>(error, (body) => reasonsOf(body).some(isKnownFailure));
  fullstoryErrorLog(`onErrorOrder başladı. ${JSON.stringify(withoutSecrets(answer))} true`);
  fullstoryErrorLog(`usePayment addOrderMutationAsync hatasi: ${describeError(error)}`);
  // Without a reason the outcome is "unknown". So it is after a 401: a refusal would forget what has been paid.
  const reasons = isUnauthorised(error) ? [] : reasonsOf(answer);
  return reasons.length > 0 ? reasons : undefined;
}

/**
 * Gives the codes of what people read after a refusal: what was deleted or spent meanwhile, else what the back end names.
 * Before that, a price that has changed is read anew. What can't pay any more is no longer chosen.
 */
async function findReasons(
  request: AddOrderRequest,
  reasons: string[],
  balances?: BalanceShares,
): Promise<string[]> {
  if (reasons.includes(PaymentErrorMessageEnum.PriceDisputeError)) {
    await fetchAfterFailure(request.order.salesChannelId);
  }
  const gone = await goneMeanwhile(request, reasons, balances);
  return gone.length > 0 ? gone : reasons;
}
