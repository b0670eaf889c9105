import { hashKey } from '@tanstack/react-query';

import type { SalesChannelId } from '#/services/channel/salesChannel';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '#/services/enums/responseResult';
import { hasNoAnswer, isGivenUp, settle } from '#/services/http/answer';
import { inTurn } from '#/services/inTurn';
import { perSession } from '#/services/session/currentSession';

import {
  fetchAfterFailure,
  fetchBasket,
  isBasketAnswered,
  readBasket,
  setBasketAndBasketSummaryQuery,
} from './basket';
import type { Cart } from './cart';

/** Changes follow each other, however quickly people press: each starts from the answer to the last one. */
export const changeInTurn = inTurn();

const underWay = perSession(() => new Set<string>());

/**
 * The same for what must not happen twice: a second press on a product must not bring it twice. What is wished for
 * while the same is still under way gives nothing; another wish has its turn.
 */
export async function changeOnce<T>(wish: object, work: () => Promise<T>): Promise<T | undefined> {
  const key = hashKey([wish]);
  const wishes = underWay();
  if (wishes.has(key)) return undefined;
  wishes.add(key);
  try {
    return await changeInTurn(work);
  } finally {
    wishes.delete(key);
  }
}

/** A change was done or refused: its result says which, and as a rule the basket stands beside it. */
export interface ChangeAnswer extends Cart {
  responseResult: ResponseResult;
  /** It was done, and the back end has this to say of the basket besides, such as that its restaurant has closed. */
  remark?: ResponseResult;
}

/**
 * Changes a channel's basket and gives the back end's answer. Where that got lost, or says nothing, the basket itself
 * tells what has become of the change: `isDone` looks at it as it is by then. Whoever hears of a failure sees the basket
 * as the back end has it. A change may take the basket to another channel, `target`.
 */
export async function changeBasket(
  salesChannelId: SalesChannelId,
  change: () => Promise<{ data?: Cart | null }>,
  isDone: () => boolean | Promise<boolean>,
  target = salesChannelId,
): Promise<ChangeAnswer> {
  const answer = async () => {
    const { data } = await change().catch((error) => {
      // People have signed in meanwhile, and what they had put together has come along.
      if (isGivenUp(error)) return { data: undefined };
      throw error;
    });
    return data?.responseResult && { ...data, responseResult: data.responseResult };
  };
  const lookAtBasket = async () => {
    await fetchAfterFailure(salesChannelId);
    const isChanged = isBasketAnswered(salesChannelId) && (await isDone());
    return isChanged
      ? { ...readBasket(target), responseResult: { infoCode: Code.Success } }
      : undefined;
  };
  try {
    return await settle(answer, lookAtBasket);
  } catch (error) {
    if (!hasNoAnswer(error)) await fetchAfterFailure(salesChannelId);
    throw error;
  }
}

/**
 * Keeps the basket that an answer brings. A refusal may bring none: then the basket stays, is asked for again, and there
 * is nothing new by which people would hear of the refusal.
 */
export function keepBasket(salesChannelId: SalesChannelId, answer: ChangeAnswer): boolean {
  const hasBasket = answer.cart !== undefined || answer.responseResult.infoCode === Code.Success;
  if (hasBasket) setBasketAndBasketSummaryQuery(salesChannelId, answer);
  else void fetchBasket(salesChannelId);
  return hasBasket;
}
