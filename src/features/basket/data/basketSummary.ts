import type { SalesChannelId } from '#/services/channel/salesChannel';
import { BasketEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { answerQuery, readAnswer } from '#/services/http/answerQuery';
import { send } from '#/services/http/httpClient';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

import { basketKeyFactory } from './basketKeyFactory';
import type { Cart } from './cart';

/** What the basket's badge and bar show of one channel. */
export interface CartSummary {
  cartType?: number | string;
  /** Lines, not units. */
  itemCount?: number;
  totalAmount?: number;
  minimumBasketAmount?: number;
}

interface BasketSummaryRequest {
  channel?: SalesChannelId;
  latitude?: number;
  longitude?: number;
}

export const basketSummaryOf = (body: BasketSummaryRequest) =>
  answerQuery<CartSummary | undefined>({
    queryKey: basketKeyFactory.getBasketSummary(body.channel),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.getSummaryBasket,
    params: body,
  });

export const useBasketSummaryQuery = (body: BasketSummaryRequest, enabled = true) =>
  useFetchByQuery({ ...basketSummaryOf(body), enabled });

type SummaryAnswer = ApiResponse<CartSummary | undefined>;

/** The badge and the basket bar follow the basket. Only the summary's own call knows the other two fields. */
export function summariseBasket(salesChannelId: SalesChannelId, cart?: Cart | null): void {
  const previous = readAnswer(basketSummaryOf({ channel: salesChannelId }));
  const items = cart?.cart?.items ?? [];
  const summary: CartSummary = {
    cartType: previous?.cartType,
    itemCount: items.length,
    totalAmount: cart?.totalAmount ?? 0,
    minimumBasketAmount: previous?.minimumBasketAmount ?? 0,
  };
  const queryKey = basketKeyFactory.getBasketSummary(salesChannelId);
  // An answer that is under way tells how the basket was before.
  void queryClient.cancelQueries({ queryKey, exact: true });
  queryClient.setQueryData<SummaryAnswer>(queryKey, { data: summary });
  if (items[0]) void renewMinimum(salesChannelId, items[0].storeId);
}

/** Another restaurant has another minimum, also when the basket was empty in between. */
async function renewMinimum(salesChannelId: SalesChannelId, storeId: string): Promise<void> {
  const storeKey = basketKeyFactory.minimumStore(salesChannelId);
  const isKnown = () => queryClient.getQueryData(storeKey) === storeId;
  if (isKnown()) return;
  queryClient.setQueryData(storeKey, storeId);
  try {
    const { data } = await send<CartSummary>({
      method: RequestMethodEnum.POST,
      url: BasketEndpointEnum.getSummaryBasket,
      data: { channel: salesChannelId },
    });
    if (!isKnown()) return;
    const { cartType, minimumBasketAmount } = data;
    queryClient.setQueryData<SummaryAnswer>(
      basketKeyFactory.getBasketSummary(salesChannelId),
      (now) => now?.data && { ...now, data: { ...now.data, cartType, minimumBasketAmount } },
    );
  } catch {
    // The next look at the basket asks again.
    queryClient.removeQueries({ queryKey: storeKey, exact: true });
  }
}
