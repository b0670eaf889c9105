import { LocationEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ApiResponse } from '#/services/http/apiResponse';
import { send } from '#/services/http/httpClient';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

import { refreshLocationDependentLists } from './locationDependentLists';
import { locationKeyFactory } from './locationKeyFactory';
import type { Position } from '#/platform/position.types';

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

/** Where orders of a guest go. Where this failed, the next reader asks again. */
export const useGetDeviceAddress = (enabled: boolean) =>
  useFetchByQuery<DeviceAddress | null>({
    queryKey: locationKeyFactory.getDeviceAddress,
    ...deviceAddressRequest,
    staleTime: Infinity,
    enabled,
  });

/** Tells the back end where a guest is. Ends when the new address is known. */
export const useSetDeviceAddressMutation = () =>
  useFetchByMutation<unknown, { lat: number; lon: number }>({
    mutationKey: locationKeyFactory.setDeviceAddress,
    method: RequestMethodEnum.POST,
    path: LocationEndpointEnum.distanceCheckUpdareDeviceAddress,
    // Without an answer the place may have been stored all the same.
    onSettled: refreshDeviceAddress,
  });

async function refreshDeviceAddress() {
  const { method, path } = deviceAddressRequest;
  const queryKey = locationKeyFactory.getDeviceAddress;
  try {
    // A read that began before knows the old place.
    await queryClient.cancelQueries({ queryKey });
    await queryClient.fetchQuery<ApiResponse<DeviceAddress | null>>({
      queryKey,
      queryFn: ({ signal }) => send({ method, url: path, signal }),
    });
    refreshLocationDependentLists();
  } catch {
    // A later place has taken over, or the next reader asks again.
  }
}

/** Whether a guest has been given another place since then, which whoever comes late must leave alone. */
export const isDeviceAddressNewerThan = (time: number): boolean =>
  queryClient
    .getMutationCache()
    .findAll({ mutationKey: locationKeyFactory.setDeviceAddress })
    .some(({ state }) => state.submittedAt > time);
