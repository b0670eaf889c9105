import { LocationEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { send } from '#/services/http/httpClient';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { getLoadingRef } from '#/ui/Loading/loadingRef';

import type { DeviceAddress, LocationInfo, PlaceSuggestion } from './address';
import { refreshLocationDependentLists } from './locationDependentLists';
import { locationKeyFactory } from './locationKeyFactory';

const deviceAddressRequest = {
  method: RequestMethodEnum.POST,
  path: LocationEndpointEnum.deviceAddress,
};

/** A guest's address, as the back end knows it from the last position that the app has posted. */
export const useGetDeviceAddress = (enabled: boolean) =>
  useFetchByQuery<DeviceAddress | null>({
    queryKey: locationKeyFactory.getDeviceAddress,
    ...deviceAddressRequest,
    enabled,
  });

/** Tells the back end where a guest is. Show the loading veil first: it goes when all has been read again. */
export const useSetDeviceAddressMutation = () =>
  useFetchByMutation<unknown, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.setDeviceAddress,
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.distanceCheckUpdareDeviceAddress,
    onSuccess: refreshDeviceAddress,
  });

async function refreshDeviceAddress() {
  const { method, path } = deviceAddressRequest;
  try {
    await queryClient.fetchQuery<ApiResponse<DeviceAddress | null>>({
      queryKey: locationKeyFactory.getDeviceAddress,
      queryFn: () => send({ method, url: path }),
    });
    refreshLocationDependentLists();
  } catch {
    // The new place is stored all the same; lists that belong to the old one stay until the next change.
  } finally {
    getLoadingRef()?.hide();
  }
}

/** What stands at a position. Asked once for each; nothing outside the service area. */
export const useGetBasarsoftLocationQuery = (latitude?: number, longitude?: number) =>
  useFetchByQuery<LocationInfo | null>({
    queryKey: locationKeyFactory.getBasarsoftLocations({ latitude, longitude }),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.reverseGeoCode,
    params: { lat: latitude, lon: longitude },
    staleTime: Infinity,
    enabled: Boolean(latitude && longitude),
  });

/** The same question, asked anew each time. */
export const useGetBasarsoftLocationMutation = () =>
  useFetchByMutation<LocationInfo | null, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.getBasarsoftLocations2(),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.reverseGeoCode,
  });

export const useSearchLocationMutation = () =>
  useFetchByMutation<{ results?: PlaceSuggestion[] }, { words: string }>({
    mutationKey: locationKeyFactory.getLocation(),
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.searchLocation,
  });

type PlaceNames = Pick<LocationInfo, 'cityName' | 'countyName' | 'neighbourhoodName'>;

/** Only the names, from the back end's own store: quicker than the full reverse geocode. */
export const useGetLocationInfoWithCachedMutation = () =>
  useFetchByMutation<PlaceNames | null, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.locationInfoWithCached(),
    path: LocationEndpointEnum.locationInfoWithCached,
  });
