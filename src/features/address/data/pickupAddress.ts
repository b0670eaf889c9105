import { clientState } from '#/services/query/clientState';

import { refreshLocationDependentLists } from './locationDependentLists';
import type { Position } from '#/platform/position.types';

/** Where a take-away order is looked for. Known to the app alone. */
export interface PickupAddress {
  location?: Position;
  city?: string;
  district?: string;
  neighbourhood?: string;
}

const pickupAddress = clientState<PickupAddress | undefined>(['pickup-address'], undefined);

/** Where take-away orders are looked for. */
export const useGetPickupAddress = pickupAddress.useValue;
export const readPickupAddress = pickupAddress.read;

export function writePickupAddress(address: PickupAddress): void {
  pickupAddress.write(address);
  refreshLocationDependentLists();
}
