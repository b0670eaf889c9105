import { queryClient } from '#/services/query/queryClient';
import { BASKET_KEY, CAMPAIGNS, KITCHEN_KEY, RESTAURANT_KEY } from '#/services/query/sharedKeys';

const FAMILIES = [RESTAURANT_KEY, CAMPAIGNS, KITCHEN_KEY, BASKET_KEY];

/**
 * What people can order depends on where they are. Every change of that place has the restaurant, campaign,
 * kitchen and basket queries ask again, once the screens have drawn with the new place.
 */
export function refreshLocationDependentLists(): void {
  setTimeout(() => {
    FAMILIES.forEach((family) => void queryClient.invalidateQueries({ queryKey: [family] }));
  }, 0);
}
