import { withQuery } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { isListOfRecords, showable } from '#/services/http/answerShape';
import type { ApiResponse } from '#/services/http/apiResponse';
import { send } from '#/services/http/httpClient';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';

import { addressKeyFactory } from './addressKeyFactory';
import type { Position } from '#/platform/position.types';

/** A delivery address that a signed-in user has saved. */
export interface UserAddress extends Position {
  id: string;
  /** The user's own label. */
  name?: string;
  /** An `AddressTypeEnum`. Cards also draw 4, a pin, which the app never sends. */
  type?: number;
  /** True: a spot outside, told by the description. False: the entrance of a building. */
  isComeOut?: boolean;
  city?: string;
  district?: string;
  neighbourhood?: string;
  cityId?: number;
  districtId?: number;
  neighbourhoodId?: number;
  street?: string;
  buildingNumber?: string;
  buildingName?: string;
  floorNumber?: string;
  flatNumber?: string;
  description?: string;
  /** Calling code and national number in one. */
  telephone?: string;
  countryCode?: string;
  countryShortCode?: string;
  /** The user's active delivery address. */
  selected?: boolean;
  /** The whole address in one line, as the back end puts it together. */
  openAddress?: string;
  /** The back end asks the user to look at the pin again. */
  forceAddressUpdate?: boolean;
  /** False: checkout refuses to deliver here until the user has defined the address again. */
  isValidAddress?: boolean;
  /** Known to the app alone: this is the active address, and the phone is far from it. */
  isStoreAwayFromAddress?: boolean;
  /** Known to the app alone: it is active because the address that the user had chosen is gone. */
  isStandIn?: boolean;
}

const NEEDS = ['id'] as const;

/**
 * The back end's list of the user's addresses. Screens read `useGetMyAddresses`, which says where orders go.
 * Each change is written into the answer, so it never grows old; where it failed, the next reader asks again.
 */
export const useGetMyAddressQuery = (deliveryToAddress?: boolean, enabled = true) =>
  useFetchByQuery<UserAddress[]>({
    needs: NEEDS,
    queryKey: addressKeyFactory.getMyAddress(deliveryToAddress),
    method: RequestMethodEnum.POST,
    path: withQuery(AddressEndpointEnum.addressList, { isComeOut: deliveryToAddress }),
    staleTime: Infinity,
    enabled,
    accepts: isListOfRecords,
  });

const wholeList = { queryKey: addressKeyFactory.getMyAddress(), exact: true };

export const readSavedAddresses = (): UserAddress[] =>
  queryClient.getQueryData<ApiResponse<UserAddress[]>>(wholeList.queryKey)?.data ?? [];

export const areAddressesKnown = (): boolean =>
  queryClient.getQueryData(wholeList.queryKey) !== undefined;

/** Asks now, for whoever has reason to doubt what the app shows. */
export async function fetchSavedAddresses(): Promise<UserAddress[]> {
  await queryClient.cancelQueries(wholeList);
  const { data } = await queryClient.fetchQuery<ApiResponse<UserAddress[]>>({
    queryKey: wholeList.queryKey,
    queryFn: async ({ signal }) => {
      const body = await send<UserAddress[] | null>({
        method: RequestMethodEnum.POST,
        url: AddressEndpointEnum.addressList,
        signal,
      });
      return { ...body, data: showable(body.data ?? [], NEEDS) };
    },
    staleTime: 0,
  });
  return data;
}

/** A list that is unknown, or being read at this moment, lacks the change: it is asked for afresh. */
export function changeSavedAddresses(change: (list: UserAddress[]) => UserAddress[]): void {
  const known = queryClient.getQueryData<ApiResponse<UserAddress[]>>(wholeList.queryKey);
  const isUnderWay = queryClient.isFetching(wholeList) > 0;
  if (known) {
    queryClient.setQueryData(wholeList.queryKey, { ...known, data: change(known.data) });
  }
  if (known && !isUnderWay) return;
  void queryClient.cancelQueries(wholeList).then(() => queryClient.invalidateQueries(wholeList));
}

export type AddressFields = Omit<UserAddress, 'id'>;

/** How many metres the typed address lies from its pin. */
export const useAddressDistanceCalculation = () =>
  useFetchByMutation<{ distance?: number } | null, AddressFields>({
    mutationKey: addressKeyFactory.addressDistanceCalculation(),
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.calculationDistance,
  });

/** Whether this position lies at one of the user's addresses. */
export const useGetUserNearByAddressMutation = (latitude?: number, longitude?: number) =>
  useFetchByMutation<boolean>({
    path: withQuery(AddressEndpointEnum.userByNearAddress, { latitude, longitude }),
  });
