import { hashKey } from '@tanstack/react-query';

import { responseResultInfoCodeMessage as Code } from '#/services/enums/responseResult';
import { inTurn } from '#/services/inTurn';

import { isBasketAnswered, readBasket } from './basket';
import type { Cart } from './cart';

/** Changes follow each other, however quickly people press: each starts from the answer to the last one. */
export const changeInTurn = inTurn();

const underWay = new Set<string>();

/**
 * The same for what must not happen twice: a second press on a product must not bring it twice. What is wished for
 * while the same is still under way gives nothing; another wish has its turn.
 */
export async function changeOnce<T>(wish: object, work: () => Promise<T>): Promise<T | undefined> {
  const key = hashKey([wish]);
  if (underWay.has(key)) return undefined;
  underWay.add(key);
  try {
    return await changeInTurn(work);
  } finally {
    underWay.delete(key);
  }
}

/**
 * Takes the failure of a change. Only its answer may have got lost: the basket has been asked for since, and where it
 * is as it was to be, it stands for the answer.
 */
export const unlessDone =
  (channel: string | undefined, isDone: () => boolean) =>
  (error: unknown): { data: Cart } => {
    if (!isBasketAnswered(channel) || !isDone()) throw error;
    return { data: { ...readBasket(channel), responseResult: { infoCode: Code.Success } } };
  };
