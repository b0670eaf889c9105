import { BrandStoreStatus, type Store } from '#/features/discovery/data/store';
import type { IconName } from '#/ui/Icon/icons';

/** How far east the second of two restaurants in one place is drawn, in degrees. */
const ASIDE = 0.0003;

/** Pulls neighbours of a list apart that stand in the same place: their markers would hide each other. */
export const adjustMarkerPosition = (stores: Store[]): Store[] =>
  stores.map((store, index) => {
    const before = stores[index - 1];
    const { latitude, longitude } = store;
    return longitude && latitude === before?.latitude && longitude === before?.longitude
      ? { ...store, longitude: longitude + ASIDE }
      : store;
  });

/** A restaurant's pin: the chosen one stands out, the others tell whether they sell. */
export function getIcon(
  { status, isSpecialToRestaurant }: Pick<Store, 'status' | 'isSpecialToRestaurant'>,
  isSelected: boolean,
): IconName {
  if (status === BrandStoreStatus.PassiveForScheduledOrder) {
    return isSelected ? 'selected_futures_restaurant' : 'futures_restaurants';
  }
  if (isSpecialToRestaurant) {
    return isSelected ? 'selected_promotional_restaurant' : 'promotional_restaurant';
  }
  if (isSelected) return 'selected_restaurant';
  switch (status) {
    case BrandStoreStatus.PassiveForSales:
      return 'restaurant_closed';
    case BrandStoreStatus.ActiveForSales:
    case BrandStoreStatus.ActiveForScheduledOrder:
      return 'restaurant_is_open';
    default:
      return 'map_pin';
  }
}
