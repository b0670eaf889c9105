import { useQuery } from '@tanstack/react-query';

import { fetchBasket, type GetBasketRequest } from '#/features/basket/data/basket';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';

/**
 * Keeps the channel's basket priced for what is chosen, as long as the checkout is in front. The choices are the
 * key: another one asks anew, the same again asks nobody. The basket itself is read where it always is, and
 * `useIsBasketCurrent` says whether it may be paid for.
 */
export const usePricedBasket = ({ channel, ...request }: GetBasketRequest, enabled: boolean) =>
  useQuery({
    queryKey: [
      ...basketKeyFactory.pricedBasket(channel),
      request.payments,
      request.campaignId,
      request.couponCode,
    ],
    queryFn: async () => {
      if (await fetchBasket(channel, request)) return true;
      throw new Error('The basket could not be had');
    },
    enabled,
    gcTime: 0,
    retry: false,
  });
