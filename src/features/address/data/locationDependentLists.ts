import { queryClient } from '#/services/query/queryClient';
import { BASKET_KEY, CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';

const FAMILIES = [RESTAURANT_KEY, CAMPAIGNS, KITCHEN_KEY, BASKET_KEY];
const RESTAURANTS_LAST = [CAMPAIGNS, KITCHEN_KEY, BASKET_KEY, RESTAURANT_KEY];

/**
 * What people can order depends on where they are. Every change of that place has the restaurant, campaign,
 * kitchen and basket queries ask again, once the screens have drawn with the new place.
 */
export const refreshLocationDependentLists = () => refresh(FAMILIES);

/** The same after the user has picked an address. */
export const refreshListsForSelection = () => refresh(RESTAURANTS_LAST);

function refresh(families: string[]) {
  setTimeout(() => {
    families.forEach((family) => void queryClient.invalidateQueries({ queryKey: [family] }));
  }, 0);
}
