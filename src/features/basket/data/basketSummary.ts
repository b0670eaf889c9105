import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

import { basketKeyFactory } from './basketKeyFactory';
import type { Cart } from './cart';

/** What the basket's badge and bar show of one channel. */
export interface CartSummary {
  cartType?: number | string | null;
  /** Lines, not units. */
  itemCount: number;
  totalAmount: number;
  minimumBasketAmount: number;
}

export interface BasketSummaryRequest {
  channel?: string;
  latitude?: number;
  longitude?: number;
}

export const useBasketSummaryQuery = (body: BasketSummaryRequest, enabled = true) =>
  useFetchByQuery<CartSummary | undefined>({
    queryKey: basketKeyFactory.getBasketSummary(body.channel),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getSummaryBasket,
    params: body,
    enabled,
  });

/** The badge and the basket bar follow the basket. Only the summary's own call knows the other two fields. */
export function summariseBasket(channel: string | undefined, cart?: Cart | null): void {
  const key = basketKeyFactory.getBasketSummary(channel);
  const previous = queryClient.getQueryData<ApiResponse<CartSummary | undefined>>(key)?.data;
  const summary: CartSummary = {
    cartType: previous?.cartType,
    itemCount: cart?.cart?.items?.length ?? 0,
    totalAmount: cart?.totalAmount ?? 0,
    minimumBasketAmount: previous?.minimumBasketAmount ?? 0,
  };
  queryClient.setQueryData(key, { data: summary });
}
