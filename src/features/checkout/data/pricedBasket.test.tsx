import { act, waitFor } from '@testing-library/react';

import { useBasketQuery, useIsBasketCurrent } from '#/features/basket/data/basket';
import { basketKeyFactory } from '#/features/basket/data/basketKeyFactory';
import { queryClient } from '#/services/query/queryClient';

import { connectAsUser } from '../../../../test/connect';
import { renderHookWithApp } from '../../../../test/render';
import { usePricedBasket } from './pricedBasket';

test('the basket is priced anew for another choice, and after every doubt', async () => {
  const { world, sent } = connectAsUser();
  const session = { kind: 'user', userId: '1', deviceId: '' } as const;
  const fries = { productId: 'tombul-burger-onion-rings', quantity: 2, itemOptions: [] };
  world.carts.add(session, '10', 'tombul-burger-kizilay', fries);

  const choice: { couponCode?: string } = {};
  const { result, rerender } = renderHookWithApp(() => {
    usePricedBasket({ channel: '10', payments: [], ...choice }, true);
    const { data } = useBasketQuery({ channel: '10' }, false);
    return { pays: data?.discountedAmount, isCurrent: useIsBasketCurrent('10') };
  });
  await waitFor(() => expect(result.current).toEqual({ pays: 190, isCurrent: true }));

  choice.couponCode = 'HEPSI15';
  rerender();
  await waitFor(() => expect(result.current).toEqual({ pays: 161.5, isCurrent: true }));
  rerender();
  expect(sent.filter(({ url }) => url.endsWith('cart/get'))).toHaveLength(2);

  world.carts.remove(session, '10');
  await act(() => queryClient.invalidateQueries({ queryKey: basketKeyFactory.basket }));
  await waitFor(() => expect(result.current).toEqual({ pays: 0, isCurrent: true }));
});
