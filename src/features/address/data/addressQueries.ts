import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { withQuery } from '#/services/endpoints/apiPath';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { City, County, Neighbourhood, UserAddress } from './address';
import { addressKeyFactory } from './addressKeyFactory';

/** The back end's list of the user's addresses. Screens read the app's own list, in `myAddresses.ts`. */
export const useGetMyAddressQuery = (deliveryToAddress?: boolean, enabled = true) =>
  useFetchByQuery<UserAddress[]>({
    queryKey: addressKeyFactory.getMyAddress(deliveryToAddress),
    method: RequestMethodEnum.POST,
    path: withQuery(AddressEndpointEnum.addressList, { isComeOut: deliveryToAddress }),
    enabled,
  });

export const useGetCityQuery = () =>
  useFetchByQuery<City[]>({
    queryKey: addressKeyFactory.getCities(),
    path: AddressEndpointEnum.city,
    staleTime: Infinity,
  });

export const useGetDistrictsQuery = (cityId?: number) =>
  useFetchByQuery<County[]>({
    queryKey: addressKeyFactory.getDistricts(cityId),
    path: withQuery(AddressEndpointEnum.district, { cityId }),
    staleTime: Infinity,
    enabled: Boolean(cityId),
  });

/** Of one county, which forms call a district. */
export const useGetNeightbourhoodQuery = (districtId?: number) =>
  useFetchByQuery<Neighbourhood[]>({
    queryKey: addressKeyFactory.getNeighbourhoods(districtId),
    path: withQuery(AddressEndpointEnum.neighborhood, { countyId: districtId }),
    staleTime: Infinity,
    enabled: Boolean(districtId),
  });

/** `nonTR`: telephone numbers of other countries are accepted. */
export const useGetAddressSettings = () =>
  useFetchByQuery<{ nonTR?: boolean }>({
    queryKey: addressKeyFactory.getSettings(),
    path: AddressEndpointEnum.settings,
  });
