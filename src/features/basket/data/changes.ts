import { hashKey } from '@tanstack/react-query';

import { inTime } from '#/platform/inTime';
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
  readLine,
  setBasketAndBasketSummaryQuery,
} from './basket';
import type { Cart } from './cart';

/** Changes follow each other, however quickly people press: each starts from the answer to the last one. */
export const changeInTurn = inTurn();

/** How long changes wait for an order, in milliseconds. */
const ORDER_PATIENCE = 10_000;

/**
 * Holds changes back while an order is being made, which takes all that lies in the basket: they are for the next one. The
 * order itself waits for nothing, since people have seen what it costs.
 */
export function holdChanges(order: Promise<unknown>): void {
  // The time runs from now on, also where earlier changes are still under way.
  const end = inTime(order, ORDER_PATIENCE).catch(() => undefined);
  void changeInTurn(() => end);
}

/**
 * For a change of a line that has to wait for its turn. Returns a check: whether the line has gone since this call, as when
 * an order has taken it.
 */
export function lineGoneCheck(salesChannelId: SalesChannelId, itemId: string): () => boolean {
  const isThere = () => readLine(salesChannelId, itemId) !== undefined;
  const wasThere = isThere();
  return () => wasThere && !isThere();
}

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
