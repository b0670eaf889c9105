import { clientState } from '#/services/query/clientState';

import { refreshLocationDependentLists } from './locationDependentLists';
import type { Position } from '#/platform/position.types';
import type { LocationInfo } from './place';

/** Where a take-away order is looked for. Known to the app alone. */
export interface PickupAddress {
  location?: Position;
  city?: string;
  district?: string;
  neighbourhood?: string;
}

/** The place that a position makes, with what stands there. */
export const pickupAddressAt = (
  { latitude, longitude }: Position,
  { cityName, countyName, neighbourhoodName }: LocationInfo,
): PickupAddress => ({
  location: { latitude, longitude },
  city: cityName,
  district: countyName,
  neighbourhood: neighbourhoodName,
});

const pickupAddress = clientState<PickupAddress | undefined>(['pickup-address'], undefined);

/** Where take-away orders are looked for. */
export const useGetPickupAddress = pickupAddress.useValue;
export const readPickupAddress = pickupAddress.read;

export function writePickupAddress(address: PickupAddress): void {
  pickupAddress.write(address);
  refreshLocationDependentLists();
}
