import { LocationEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { send } from '#/services/http/httpClient';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { getLoadingRef } from '#/ui/Loading/loadingRef';

import { refreshLocationDependentLists } from './locationDependentLists';
import { locationKeyFactory } from './locationKeyFactory';
import type { Position } from './position';

/** A guest's address, which the back end makes of the last position that the app has posted. */
export interface DeviceAddress {
  city?: { name?: string };
  county?: { name?: string };
  district?: { name?: string };
  location?: Partial<Position>;
}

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
