import { LocationEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, fetchAnswer } from '#/services/http/answerQuery';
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

/** Where orders of a guest go. */
export const deviceAddress = answerQuery<DeviceAddress | null>({
  queryKey: locationKeyFactory.getDeviceAddress,
  method: RequestMethodEnum.POST,
  path: LocationEndpointEnum.deviceAddress,
});

/** Where this failed, the next reader asks again. */
export const useGetDeviceAddress = (enabled: boolean) =>
  useFetchByQuery({ ...deviceAddress, staleTime: Infinity, enabled });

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
  try {
    await fetchAnswer(deviceAddress);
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
