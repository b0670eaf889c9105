import { currentMerchant } from '#/services/channel/merchant';
import { readSalesChannelId } from '#/services/channel/salesChannelQuery';
import { joinPath, withQuery } from '#/services/endpoints/apiPath';
import { RequestMethodEnum, RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';
import { writeEarly } from '#/services/query/writeEarly';

import { type CachedRestaurants, withFavourite } from '../rules/withFavourite';
import { restaurantKeyFactory } from './restaurantKeyFactory';
import type { ListScope } from './restaurantLists';
import type { Store } from './store';

export const FAVORITE_KEY = 'FAVORITE';
export const FAVORITE_ADD_FAVORITE_KEY = 'ADD_FAVORITE';
export const REMOVE_FAVORITE_KEY = 'REMOVE_FAVORITE_KEY';
export const ALL_GET_FAVORITE = 'ALL_GET_FAVORITE';

export const favoriteKeyFactory = {
  AddFavorite: () => [FAVORITE_KEY, FAVORITE_ADD_FAVORITE_KEY],
  removeFavorite: () => [FAVORITE_KEY, REMOVE_FAVORITE_KEY],
  allFavorites: () => [FAVORITE_KEY, ALL_GET_FAVORITE],
};

/** What the user likes in one channel. */
export function useGetFavoritesRestaurants({
  salesChannelId = '',
  latitude,
  longitude,
}: ListScope) {
  const path = joinPath(RestaurantEndpointEnum.favorites, salesChannelId);
  return useFetchByQuery<Store[]>({
    needs: ['id', 'name'],
    queryKey: restaurantKeyFactory.gelFavoritesRestaurant(salesChannelId),
    path:
      latitude && longitude ? withQuery(path, { Latitude: latitude, Longitude: longitude }) : path,
  });
}

interface FavouriteRequest {
  storeId: string;
  salesChannelId?: string;
}

/** Two presses on one heart reach the back end in their order. */
const inOrder = { id: FAVORITE_KEY };

export const useAddFavoriteMutation = () =>
  useFetchByMutation<unknown, FavouriteRequest>({
    mutationKey: favoriteKeyFactory.AddFavorite(),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.addFavorite,
    scope: inOrder,
    onSuccess: readFavouritesLater,
  });

export const useRemoveFavoriteMutation = () =>
  useFetchByMutation<unknown, FavouriteRequest>({
    mutationKey: favoriteKeyFactory.removeFavorite(),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.removeFavorite,
    scope: inOrder,
    // It leaves the favourites, where other lists only change its heart.
    onSuccess: readFavouritesLater,
  });

let reading: ReturnType<typeof setTimeout> | undefined;

/** In milliseconds. Sooner, the next restaurant would come to lie beneath a finger that taps again. */
const PAUSE = 1200;

function readFavouritesLater() {
  clearTimeout(reading);
  reading = setTimeout(() => {
    void refreshAfterChange({
      queryKey: restaurantKeyFactory.gelFavoritesRestaurant(''),
    });
  }, PAUSE);
}

/** Likes a restaurant, or no longer. Every list shows it at once. For signed-in users only. */
export function useFavoriteRestaurant() {
  const { mutateAsync: add } = useAddFavoriteMutation();
  const { mutateAsync: remove } = useRemoveFavoriteMutation();

  const toggleFavorite = (storeId: string, isFavorite = false, salesChannelId?: string) => {
    const current = readSalesChannelId();
    const send = isFavorite ? remove : add;
    const merchant = currentMerchant.read();
    const { pickupSalesChannelId } = current;
    const wanted = { storeId, isFavorite: !isFavorite, merchant, pickupSalesChannelId };
    void writeEarly<CachedRestaurants>({
      queryKey: restaurantKeyFactory.all,
      change: (cached, queryKey) => withFavourite(queryKey, cached, wanted),
      call: () => send({ storeId, salesChannelId: salesChannelId ?? current.salesChannelId }),
    });
  };

  return { toggleFavorite };
}
