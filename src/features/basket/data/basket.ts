import { hashKey, useIsMutating } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import type { SalesChannelId } from '#/services/channel/salesChannel';
import { isRepeatOrder } from '#/features/orders/data/isRepeatOrder';
import { inTime } from '#/platform/inTime';
import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, fetchAnswer, isCurrent, readAnswer } from '#/services/http/answerQuery';
import { isRecord } from '#/services/http/answerShape';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { subscriptionTo } from '#/services/query/clientState';
import { queryClient } from '#/services/query/queryClient';
import { removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { basketKeyFactory } from './basketKeyFactory';
import { summariseBasket } from './basketSummary';
import type { Cart } from './cart';

export interface Place {
  latitude?: number;
  longitude?: number;
}

export interface ChosenOffers {
  campaignId?: string;
  couponCode?: string;
}

/** What a basket is priced with. */
export interface GetBasketRequest extends Place, ChosenOffers {
  channel?: SalesChannelId;
  isElServiceRequest?: boolean;
  bestOfferCampaignCode?: string;
  payments?: CartPayment[];
}

/** How the order will be paid, as far as prices depend on it. */
export type CartPayment =
  { paymentType?: string | number } | { cardBIN?: string; IsCardMasterPassRegistered?: boolean };

// Most readers don't fetch: a basket must be there for them, however long nobody has looked at it.
queryClient.setQueryDefaults(basketKeyFactory.basket, { gcTime: Infinity });

/** All that its price depends on. */
type BasketTerms = Omit<GetBasketRequest, 'channel'>;

/**
 * A channel's basket, whoever asks for it. The request goes out on the terms of the page that has asked last: who asks
 * again after a failed change must not change the price that people see.
 */
export const basketOf = (salesChannelId: SalesChannelId) =>
  answerQuery<Cart | undefined>({
    queryKey: basketKeyFactory.getBasket(salesChannelId),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getBasket,
    params: () => ({
      channel: salesChannelId,
      ...queryClient.getQueryData<BasketTerms>(basketKeyFactory.basketTerms(salesChannelId)),
    }),
    // Without a basket hardly a field may be left of it.
    accepts: isRecord,
  });

/** A channel's basket, for the page in front: it asks again whenever it has other terms. Others only read `basketOf`. */
export function useBasketQuery(
  { channel: salesChannelId, ...terms }: GetBasketRequest,
  enabled = true,
) {
  const query = useFetchByQuery({ ...basketOf(salesChannelId), enabled });
  const { isSuccess, data } = query;
  useEffect(() => {
    if (isSuccess) summariseBasket(salesChannelId, data);
  }, [isSuccess, data, salesChannelId]);

  // Whatever the query asks for by itself at the same time is called off before it leaves.
  const ask = useEffectEvent(() => void fetchBasket(salesChannelId, terms));
  const chosen = hashKey([terms]);
  useEffect(() => {
    if (enabled) ask();
  }, [enabled, salesChannelId, chosen]);

  return query;
}

/**
 * Asks for a channel's basket now and keeps the answer. For everybody who has reason to doubt what the app shows:
 * after a call without an answer, a refusal, a failed change. Nothing comes back when the basket isn't to be had.
 */
export async function fetchBasket(
  salesChannelId: SalesChannelId,
  terms?: BasketTerms,
): Promise<Cart | undefined> {
  if (terms) queryClient.setQueryData(basketKeyFactory.basketTerms(salesChannelId), terms);
  try {
    const basket = await fetchAnswer(basketOf(salesChannelId));
    summariseBasket(salesChannelId, basket);
    return basket;
  } catch {
    return undefined;
  }
}

/** How long a failure waits to be told, in milliseconds. */
const PATIENCE = 5000;

/**
 * After a change without an answer nobody knows how the basket stands. Whoever has asked for the change hears of
 * its failure once the basket has been had, or after a while.
 */
export const fetchAfterFailure = (salesChannelId: SalesChannelId): Promise<Cart | undefined> =>
  inTime(fetchBasket(salesChannelId), PATIENCE).catch(() => undefined);

/** Asks for a basket that the app doesn't know yet: what a change has done can only be told from how it was before. */
export const getToKnowBasket = (salesChannelId: SalesChannelId): Promise<unknown> =>
  inTime(queryClient.ensureQueryData(basketOf(salesChannelId)), PATIENCE).catch(() => undefined);

/** The basket as the app has it now, for code that runs after its screen was drawn. */
export const readBasket = (salesChannelId: SalesChannelId): Cart | undefined =>
  readAnswer(basketOf(salesChannelId));

/** A line of it, by the time of the call. */
export const readLine = (salesChannelId: SalesChannelId, itemId: string) =>
  readBasket(salesChannelId)?.cart?.items?.find((line) => line.itemId === itemId);

/** How many of a product lie in a channel's basket. Nothing while the app doesn't know the basket. */
export function countInBasket(
  salesChannelId: SalesChannelId,
  productId: string,
): number | undefined {
  if (!queryClient.getQueryData(basketKeyFactory.getBasket(salesChannelId))) return undefined;
  return countIn(readBasket(salesChannelId), productId);
}

/** The same for the basket that an answer brings. */
export function countIn(basket: Cart | undefined, productId: string): number {
  const lines = basket?.cart?.items?.filter((line) => line.productId === productId);
  return (lines ?? []).reduce((sum, { quantity }) => sum + quantity, 0);
}

/** Whether the last answer was the basket as the back end has it, and no other is under way. */
export const isBasketAnswered = (salesChannelId: SalesChannelId): boolean =>
  isCurrent({ queryKey: basketKeyFactory.getBasket(salesChannelId) });

/** Whether the last answer was that there is no basket. */
export const isBasketGone = (salesChannelId: SalesChannelId): boolean =>
  isBasketAnswered(salesChannelId) && !readBasket(salesChannelId)?.cart;

/** Whether the app shows a channel's basket as it is, and nothing changes it. Only then may anybody pay for it. */
export function useIsBasketCurrent(salesChannelId: SalesChannelId): boolean {
  const subscribe = subscriptionTo(basketKeyFactory.getBasket(salesChannelId));
  const changes = useIsMutating({ mutationKey: basketKeyFactory.basket });
  const isAnswered = useSyncExternalStore(subscribe, () => isBasketAnswered(salesChannelId));
  return isAnswered && changes === 0;
}

/**
 * Keeps what the back end answered as the channel's basket. Storing nothing means that the basket is gone:
 * whether it came from an earlier order, and what was recommended for it, is forgotten then.
 */
export function setBasketAndBasketSummaryQuery(
  salesChannelId: SalesChannelId,
  cart?: Cart | null,
): void {
  if (!cart) {
    isRepeatOrder.write(false);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems);
  }
  const queryKey = basketKeyFactory.getBasket(salesChannelId);
  // An answer that is under way tells how the basket was before.
  void queryClient.cancelQueries({ queryKey, exact: true });
  queryClient.setQueryData(queryKey, { data: cart ?? undefined });
  summariseBasket(salesChannelId, cart);
}

/**
 * What came of earlier orders and recommendations is forgotten after a refusal. The basket of before may still stand
 * in the back end, so it is asked for at once.
 */
export function forgetBasket(salesChannelId: SalesChannelId): void {
  setBasketAndBasketSummaryQuery(salesChannelId);
  void fetchBasket(salesChannelId);
}

export interface BasketRequest extends Place {
  channel?: SalesChannelId;
}

/** Empties a channel's basket. */
export const useDeleteBasketMutation = () =>
  useFetchByMutation<unknown, BasketRequest>({
    mutationKey: basketKeyFactory.updateBasket,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.deleteBasket,
    onSuccess: (_answer, { channel: salesChannelId }) =>
      setBasketAndBasketSummaryQuery(salesChannelId),
  });

interface SwitchBasketRequest extends BasketRequest {
  isApproved: boolean;
}

/** Whoever moves a basket keeps the answer as the other channel's, whatever its result code says. */
export const useSwitchBasketMutation = () =>
  useFetchByMutation<Cart, SwitchBasketRequest>({
    mutationKey: basketKeyFactory.switchBasket,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.switchBasket,
  });
