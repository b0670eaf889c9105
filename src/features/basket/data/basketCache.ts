import { isRepeatOrder } from '#/features/orders/data/orderState';
import type { ApiResponse } from '#/services/http/apiResponse';
import { queryClient } from '#/services/query/queryClient';
import { removeItemFromArray } from '#/services/storage/storage';
import { StorageKeyEnum } from '#/services/storage/storageKeys';

import { basketKeyFactory } from './basketKeyFactory';
import type { Cart, CartSummary } from './cart';

// Most readers don't fetch: a basket must be there for them, however long nobody has looked at it.
queryClient.setQueryDefaults(basketKeyFactory.basket, { gcTime: Infinity });

/**
 * Keeps what the back end answered as the channel's basket. Storing nothing means that the basket is gone:
 * whether it came from an earlier order, and what was recommended for it, is forgotten then.
 */
export function setBasketAndBasketSummaryQuery(
  channel: string | undefined,
  cart?: Cart | null,
): void {
  if (!cart) {
    isRepeatOrder.write(false);
    removeItemFromArray(StorageKeyEnum.DSRecommenderItems);
  }
  queryClient.setQueryData(basketKeyFactory.getBasket(channel), { data: cart ?? undefined });
  summariseBasket(channel, cart);
}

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
