import { withQuery } from '#/services/endpoints/apiPath';
import { RestaurantEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { KITCHEN_KEY } from '#/services/query/sharedKeys';

import type { ListScope } from './restaurantLists';

/** A kitchen: a kind of restaurant. Most filters name it by its code, the map's by its id. */
export interface CommerceArea {
  id: string;
  code: string;
  name: string;
  image?: string;
}

export const kitchenKeyFactory = {
  all: [KITCHEN_KEY],
  getKitchenByLocation: ({ salesChannelId, latitude, longitude }: ListScope) => [
    KITCHEN_KEY,
    salesChannelId,
    String(latitude),
    String(longitude),
  ],
};

/** The kitchens of the restaurants around. */
export const useGetKitchens = ({ enabled, ...scope }: ListScope & { enabled?: boolean }) =>
  useFetchByQuery<CommerceArea[]>({
    needs: ['id', 'code', 'name'],
    queryKey: kitchenKeyFactory.getKitchenByLocation(scope),
    path: withQuery(`${RestaurantEndpointEnum.store}/commerce-areas`, { ...scope }),
    enabled,
  });
