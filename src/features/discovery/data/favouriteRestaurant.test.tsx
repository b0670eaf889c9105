import { act, waitFor } from '@testing-library/react';

import { currentMerchant } from '#/services/channel/merchant';
import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { queryClient } from '#/services/query/queryClient';
import { beginSession } from '#/services/session/currentSession';
import { connectAsUser } from '#test/connect';
import { answerOf, renderHookWithApp } from '#test/render';

import { useFavoriteRestaurant, useGetFavoritesRestaurants } from './favouriteRestaurant';
import { useGetRestaurantWithoutPagination } from './restaurantLists';

async function toggleInDelivery() {
  currentMerchant.write('Delivery');
  await answerOf(() => useMerchantQuery(true));
  const { result } = renderHookWithApp(useFavoriteRestaurant);
  return (storeId: string, isFavorite: boolean) =>
    act(async () => result.current.toggleFavorite(storeId, isFavorite));
}

it('shows the heart at once, and keeps it when the back end agrees', async () => {
  const backend = connectAsUser();
  const toggle = await toggleInDelivery();
  await toggle('luferi-kizilay', false);
  await toggle('tombul-burger-kizilay', true);

  expect(backend.sent.slice(-2).map(({ url, body }) => [url.split('/').pop(), body])).toEqual([
    ['add-user-store-favorite', { storeId: 'luferi-kizilay', salesChannelId: '10' }],
    ['remove-user-store-favorite', { storeId: 'tombul-burger-kizilay', salesChannelId: '10' }],
  ]);
  const liked = await answerOf(() => useGetFavoritesRestaurants({ salesChannelId: '10' }));
  expect(liked.map(({ id }) => id)).toEqual([
    'luferi-kizilay',
    'wokino-bahcelievler',
    'serbetli-bahcelievler',
  ]);
});

it('takes the heart back when the back end refuses', async () => {
  const backend = connectAsUser();
  const toggle = await toggleInDelivery();
  const { result } = renderHookWithApp(() =>
    useGetRestaurantWithoutPagination({
      slug: 'at-stores',
      params: { latitude: 39.9208, longitude: 32.8541, salesChannelId: '10' },
    }),
  );
  const isLiked = () => result.current.data?.data[0]?.isFavorite;
  await waitFor(() => expect(isLiked()).toBe(true));

  const letGo = backend.faults.hold('mv/merchant/api/v1/store/remove', { status: 500 });
  await toggle('tombul-burger-kizilay', true);
  await waitFor(() => expect(isLiked()).toBe(false));
  letGo();
  await waitFor(() => expect(isLiked()).toBe(true));
});

it('leaves no heart behind for the next session', async () => {
  const backend = connectAsUser();
  const toggle = await toggleInDelivery();
  const isLiked = async () => {
    const liked = await answerOf(() => useGetFavoritesRestaurants({ salesChannelId: '10' }));
    return liked.find(({ id }) => id === 'tombul-burger-kizilay')?.isFavorite;
  };
  expect(await isLiked()).toBe(true);
  backend.faults.hold('mv/merchant/api/v1/store/remove');
  await toggle('tombul-burger-kizilay', true);
  act(() => {
    beginSession();
    queryClient.clear();
  });
  expect(await isLiked()).toBe(true);
});
