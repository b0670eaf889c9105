import { withQuery } from '#/services/endpoints/apiPath';

import type { StoreDetail } from '../data/storeDetail';

/** The phone's own map knows where it is. */
export const directionsLink = ({ name, latitude, longitude }: StoreDetail): string =>
  withQuery('maps://', { q: name, sll: `${latitude},${longitude}` });
