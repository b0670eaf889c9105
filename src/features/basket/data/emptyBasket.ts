import { settle } from '#/services/http/answer';

import {
  type BasketRequest,
  fetchAfterFailure,
  isBasketAnswered,
  setBasketAndBasketSummaryQuery,
  useDeleteBasketMutation,
} from './basket';

/** Empties a channel's basket, also when only the answer has got lost. */
export function useEmptyBasket() {
  const { mutateAsync: empty } = useDeleteBasketMutation();
  return async (request: BasketRequest): Promise<void> => {
    const { channel: salesChannelId } = request;
    const isEmptied = async () => {
      const basket = await fetchAfterFailure(salesChannelId);
      if (!isBasketAnswered(salesChannelId) || basket?.cart?.items?.length) return false;
      setBasketAndBasketSummaryQuery(salesChannelId);
      return true;
    };
    await settle(async () => (await empty(request)).data, isEmptied);
  };
}
