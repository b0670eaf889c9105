import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import { setBasketAndBasketSummaryQuery } from './basketCache';
import { basketKeyFactory } from './basketKeyFactory';
import type {
  BasketSummaryRequest,
  CreateBasketItemRequest,
  DeleteBasketItemRequest,
  SwitchBasketRequest,
  UpdateBasketItemRequest,
} from './basketRequests';
import type { Cart } from './cart';

// Whoever starts one of these calls keeps its answer, whatever its result code says. Only the call that
// empties the basket does so by itself.

export const useCreateBasketItemMutation = () =>
  useFetchByMutation<Cart, CreateBasketItemRequest>({
    mutationKey: basketKeyFactory.createBasketItem,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.createItem,
  });

export const useUpdateBasketItemMutation = () =>
  useFetchByMutation<Cart, UpdateBasketItemRequest>({
    mutationKey: basketKeyFactory.updateBasketItem,
    method: RequestMethodEnum.PUT,
    path: BasketEndpointEnum.updateItem,
  });

export const useDeleteBasketItemMutation = () =>
  useFetchByMutation<Cart, DeleteBasketItemRequest>({
    mutationKey: basketKeyFactory.deleteBasketItem,
    method: RequestMethodEnum.DELETE,
    path: BasketEndpointEnum.deleteItem,
  });

export const useDeleteBasketMutation = (params: BasketSummaryRequest) =>
  useFetchByMutation({
    mutationKey: basketKeyFactory.updateBasket,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.deleteBasket,
    params,
    onSuccess: () => setBasketAndBasketSummaryQuery(params.channel),
  });

export const useSwitchBasketMutation = () =>
  useFetchByMutation<Cart, SwitchBasketRequest>({
    mutationKey: basketKeyFactory.switchBasket,
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.switchBasket,
  });
