import {
  type BasketRequest,
  readBasket,
  setBasketAndBasketSummaryQuery,
  useDeleteBasketMutation,
} from './basket';
import { unlessDone } from './changes';

/** Empties a channel's basket, also when only the answer has got lost. */
export function useEmptyBasket() {
  const { mutateAsync: empty } = useDeleteBasketMutation();
  return async (request: BasketRequest): Promise<void> => {
    const { channel } = request;
    const isEmpty = () => !readBasket(channel)?.cart?.items?.length;
    try {
      await empty(request);
    } catch (error) {
      unlessDone(channel, isEmpty)(error);
      setBasketAndBasketSummaryQuery(channel);
    }
  };
}
