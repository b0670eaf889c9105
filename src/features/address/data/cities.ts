import { withQuery } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum } from '#/services/endpoints/endpoints';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import { addressKeyFactory } from './addressKeyFactory';
import type { Position } from '#/platform/position.types';

export interface City extends Position {
  id: number;
  /** The code by which addresses name the city. */
  uavt: number;
  name: string;
}

export type County = City;

export interface Neighbourhood extends Position {
  id: number;
  externalNeighbourhoodId: number;
  name: string;
}

export const useGetCityQuery = () =>
  useFetchByQuery<City[]>({
    needs: ['id', 'uavt', 'name'],
    queryKey: addressKeyFactory.getCities(),
    path: AddressEndpointEnum.city,
    staleTime: Infinity,
  });

export const useGetDistrictsQuery = (cityId?: number) =>
  useFetchByQuery<County[]>({
    needs: ['id', 'uavt', 'name'],
    queryKey: addressKeyFactory.getDistricts(cityId),
    path: withQuery(AddressEndpointEnum.district, { cityId }),
    staleTime: Infinity,
    enabled: Boolean(cityId),
  });

/** Of one county, which forms call a district. */
export const useGetNeightbourhoodQuery = (districtId?: number) =>
  useFetchByQuery<Neighbourhood[]>({
    needs: ['id', 'externalNeighbourhoodId', 'name'],
    queryKey: addressKeyFactory.getNeighbourhoods(districtId),
    path: withQuery(AddressEndpointEnum.neighborhood, { countyId: districtId }),
    staleTime: Infinity,
    enabled: Boolean(districtId),
  });
