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
import { forgetConfirmedPayment } from './data/confirmedPayment';
import { goneMeanwhile } from './data/goneMeanwhile';
import { noteMissingAnswer, noteOutcome, noteSentOrder } from './data/sentOrders';
import { searchAfterMissingAnswer, searchInBackground } from './orderInDoubt';
import type { BalanceShares } from './rules/amounts';
import { isKnownFailure } from './rules/failureText';

/** Why it was refused, as texts. A "done" order is placed, or `whatFollows` says that the payment is to be confirmed. */
export type OrderOutcome = Outcome<AddOrderResult, string[]>;

/**
 * Sends an order, and says what has become of it. Without an answer that says so, it is "unknown" and in doubt: the
 * basket tells whether it was placed, and has been asked by then.
 */
export async function placeOrder(
  request: AddOrderRequest,
  merchant: Merchant,
  balances?: BalanceShares,
): Promise<OrderOutcome> {
  const { salesChannelId } = request.order;
  noteSentOrder(request.order, merchant);
  let isBasketTaken = false;
  const outcome = await outcomeOf({
    send: () =>
      send<AddOrderResult>({
        method: RequestMethodEnum.POST,
        url: CheckoutEndpointEnum.addOrder,
        data: request,
      }),
    accepts: (answer) => whatFollows(answer, request.payment) !== undefined,
    refusalOf: (error) => {
      isBasketTaken = saysThatBasketIsTaken(error);
      return refusalOfOrder(error);
    },
  });
  const paysNothing = balances?.wallet === 0 && balances.veskoMoney === 0;
  if (outcome.state === 'refused' || paysNothing) refreshAnswer(walletList);
  else refreshBalances();

  if (outcome.state === 'unknown') {
    invalidate(orderKeyFactory.all);
    noteMissingAnswer(salesChannelId, isBasketTaken);
    await searchAfterMissingAnswer(salesChannelId);
    return outcome;
  }
  forgetConfirmedPayment(request.payment);
  const isPlaced =
    outcome.state === 'done' && whatFollows(outcome.data, request.payment) === 'placed';
  noteOutcome(request.order, isPlaced ? 'placed' : 'not placed');
  // Earlier tries may still be in doubt.
  searchInBackground(salesChannelId);
  if (outcome.state === 'done') return outcome;
  return { state: 'refused', failure: await explain(request, outcome.failure, balances) };
}

/** Another request has made an order of the basket, or is at it. */
const saysThatBasketIsTaken = (error: unknown): boolean =>
  refusalOf<AddOrderError>(error)?.message === CheckutFailCodeEnum.OrderIsAlreadyProcessing;

function refusalOfOrder(error: unknown): string[] | undefined {
  const answer = refusalOf<AddOrderError>(error, (body) => reasonsOf(body).some(isKnownFailure));
  fullstoryErrorLog(`onErrorOrder başladı. ${JSON.stringify(withoutSecrets(answer))} true`);
  fullstoryErrorLog(`usePayment addOrderMutationAsync hatasi: ${describeError(error)}`);
  // After a 401 nothing was done, and what has been paid stays good.
  const reasons = isUnauthorised(error) ? [] : reasonsOf(answer);
  return reasons.length > 0 ? reasons : undefined;
}

/** A changed price has been asked for by then. What has been deleted meanwhile is named as the reason. */
async function explain(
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

const invalidate = (queryKey: readonly unknown[]) => void refreshAfterChange({ queryKey });
