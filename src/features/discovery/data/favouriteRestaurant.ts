import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { RequestMethodEnum, RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { queryClient } from '#/services/query/queryClient';

import {
  type CachedRestaurants,
  type FavouriteToggle,
  withToggledFavourite,
} from '../rules/toggledFavourite';
import { restaurantKeyFactory } from './restaurantKeyFactory';

export const FAVORITE_KEY = 'FAVORITE';
export const FAVORITE_ADD_FAVORITE_KEY = 'ADD_FAVORITE';
export const REMOVE_FAVORITE_KEY = 'REMOVE_FAVORITE_KEY';
export const ALL_GET_FAVORITE = 'ALL_GET_FAVORITE';

export const favoriteKeyFactory = {
  AddFavorite: () => [FAVORITE_KEY, FAVORITE_ADD_FAVORITE_KEY],
  removeFavorite: () => [FAVORITE_KEY, REMOVE_FAVORITE_KEY],
  allFavorites: () => [FAVORITE_KEY, ALL_GET_FAVORITE],
};

interface FavouriteRequest {
  storeId: string;
  salesChannelId?: string;
}

export const useAddFavoriteMutation = () =>
  useFetchByMutation<unknown, FavouriteRequest>({
    mutationKey: favoriteKeyFactory.AddFavorite(),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.addFavorite,
    onError: showWhatIsStored,
  });

export const useRemoveFavoriteMutation = () =>
  useFetchByMutation<unknown, FavouriteRequest>({
    mutationKey: favoriteKeyFactory.removeFavorite(),
    method: RequestMethodEnum.POST,
    path: RestaurantEndpointEnum.removeFavorite,
    onError: showWhatIsStored,
  });

/** The hearts have changed already. */
const showWhatIsStored = () =>
  void queryClient.invalidateQueries({ queryKey: restaurantKeyFactory.all });

/** Likes a restaurant, or no longer. Every list shows it at once. For signed-in users only. */
export function useFavoriteRestaurant() {
  const merchant = useGetMerchant();
  const { salesChannelId, pickupSalesChannelId } = useSalesChannelId();
  const { mutate: add } = useAddFavoriteMutation();
  const { mutate: remove, isSuccess: isRemoveFavoriteSuccess } = useRemoveFavoriteMutation();

  const toggleFavorite = (storeId: string, isFavorite?: boolean, channelId = salesChannelId) => {
    const send = isFavorite ? remove : add;
    send({ storeId, salesChannelId: channelId });
    toggleInCache({ storeId, merchant, pickupSalesChannelId });
  };

  return { toggleFavorite, isRemoveFavoriteSuccess };
}

function toggleInCache(toggle: FavouriteToggle) {
  queryClient
    .getQueriesData<CachedRestaurants>({ queryKey: restaurantKeyFactory.all })
    .forEach(([queryKey, cached]) => {
      const changed = cached && withToggledFavourite(queryKey, cached, toggle);
      if (changed !== cached) queryClient.setQueryData(queryKey, changed);
    });
}
