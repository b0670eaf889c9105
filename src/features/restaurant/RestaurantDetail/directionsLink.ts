import { positionOf } from '#/features/address/rules/positionOf';
import type { Position } from '#/platform/position.types';
import { withQuery } from '#/services/endpoints/apiPath';
import { env } from '#/services/env';

import type { StoreDetail } from '../data/storeDetail';

/** The way to a restaurant on a map. Without a place to start from, the map takes the phone's own. */
export const directionsLink = (restaurant: StoreDetail, origin?: Position): string =>
  withQuery(env.DIRECTIONS_URL, {
    api: 1,
    origin: textOf(origin),
    destination: textOf(positionOf(restaurant)),
    travelmode: 'driving',
  });

const textOf = (place?: Position) => place && `${place.latitude},${place.longitude}`;
