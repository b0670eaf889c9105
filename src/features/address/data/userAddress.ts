import { withQuery } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, readAnswer } from '#/services/http/answerQuery';
import { isListOfRecords } from '#/services/http/answerShape';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { queryClient } from '#/services/query/queryClient';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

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

const addressList = (isComeOut?: boolean) =>
  answerQuery<UserAddress[]>({
    needs: ['id'],
    queryKey: addressKeyFactory.getMyAddress(isComeOut),
    method: RequestMethodEnum.POST,
    path: withQuery(AddressEndpointEnum.addressList, { isComeOut }),
    accepts: isListOfRecords,
  });

/** The back end's list of the user's addresses. Screens read `useAddressList`, which says where orders go. */
export const savedAddresses = addressList();

/** Each change is written into the answer. What another phone changes, `fetchSavedAddresses` brings. */
export const useGetMyAddressQuery = (deliveryToAddress?: boolean, enabled = true) =>
  useFetchByQuery({ ...addressList(deliveryToAddress), staleTime: Infinity, enabled });

export const areAddressesKnown = (): boolean => readAnswer(savedAddresses) !== undefined;

/** A list that is unknown, or being read at this moment, lacks the change: it is asked for afresh. */
export function changeSavedAddresses(change: (list: UserAddress[]) => UserAddress[]): void {
  const { queryKey } = savedAddresses;
  const isUnderWay = queryClient.isFetching({ queryKey, exact: true }) > 0;
  queryClient.setQueryData(queryKey, (body) => body && { ...body, data: change(body.data) });
  if (isUnderWay || !areAddressesKnown()) {
    void refreshAfterChange({ queryKey, exact: true });
  }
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
