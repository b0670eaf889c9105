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
    const { channel } = request;
    const isEmptied = async () => {
      const basket = await fetchAfterFailure(channel);
      if (!isBasketAnswered(channel) || basket?.cart?.items?.length) return false;
      setBasketAndBasketSummaryQuery(channel);
      return true;
    };
    await settle(async () => (await empty(request)).data, isEmptied);
  };
}
