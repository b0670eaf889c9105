import { useEffect } from 'react';

import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { summariseBasket } from './basketCache';
import { basketKeyFactory } from './basketKeyFactory';
import type { BasketItemRequest, BasketSummaryRequest, GetBasketRequest } from './basketRequests';
import type { BasketItemAnswer, Cart, CartSummary } from './cart';

/** A channel's basket. Callers share it, whatever they send; most pass false and read what is there. */
export function useBasketQuery(body: GetBasketRequest, enabled = true) {
  const { channel } = body;
  const query = useFetchByQuery<Cart | undefined>({
    queryKey: basketKeyFactory.getBasket(channel),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getBasket,
    params: body,
    enabled,
  });
  const { isSuccess, data } = query;

  useEffect(() => {
    if (isSuccess) summariseBasket(channel, data);
  }, [isSuccess, data, channel]);

  return query;
}

export const useBasketSummaryQuery = (body: BasketSummaryRequest, enabled = true) =>
  useFetchByQuery<CartSummary | undefined>({
    queryKey: basketKeyFactory.getBasketSummary(body.channel),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getSummaryBasket,
    params: body,
    enabled,
  });

/** One line, to change it on its product's page. */
export const useBasketItemQuery = (body: BasketItemRequest) =>
  useFetchByQuery<BasketItemAnswer>({
    queryKey: basketKeyFactory.getBasketItem(body.channel, body.itemId),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getItem,
    params: body,
    enabled: Boolean(body.channel && body.itemId),
  });
