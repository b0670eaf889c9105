/*
 * Builds a link that opens the map app at the restaurant, searched by name. The origin belongs to
 * the shared signature but isn't read here.
 */
import { positionOf } from '#/features/address/rules/positionOf';
import type { Position } from '#/platform/position.types';
import { withQuery } from '#/services/endpoints/apiPath';

import type { StoreDetail } from '../data/storeDetail';

/** The phone's own map knows where it is. */
export const directionsLink: (restaurant: StoreDetail, origin?: Position) => string = (
  restaurant,
) => {
  // Without a position no coordinates are written, and the name remains to search by.
  const place = positionOf(restaurant);
  return withQuery('maps://', {
    q: restaurant.name,
    sll: place && `${place.latitude},${place.longitude}`,
  });
};
