import { joinPath, withQuery } from '#/services/endpoints/apiPath';
import { AddressEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';

import type { Position, UserAddress } from './address';
import { addressKeyFactory } from './addressKeyFactory';
import { deleteAddress, selectAddress, updateAddress } from './myAddresses';

type AddressFields = Omit<UserAddress, 'id'>;

/** The caller puts the new address into the app's list: only it knows what the basket allows. */
export const useAddUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, AddressFields>({
    mutationKey: addressKeyFactory.addMyAddress(),
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.addAddress,
  });

export const useUpdateUserMyAddressMutation = () =>
  useFetchByMutation<UserAddress, UserAddress>({
    mutationKey: addressKeyFactory.updateMyAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.updateAddress,
    onSuccess: ({ data }) => updateAddress(data),
  });

/** Answers with the address that is active afterwards. */
export const useDeleteUserMyAddressMutation = (id: string) =>
  useFetchByMutation<UserAddress | null>({
    mutationKey: addressKeyFactory.deleteMyAddress(),
    method: RequestMethodEnum.DELETE,
    path: joinPath(AddressEndpointEnum.deleteAddress, id),
    onSuccess: ({ data }) => deleteAddress(id, data),
  });

export const useUserSelectAddressMutation = () =>
  useFetchByMutation<UserAddress, { addressId: string }>({
    mutationKey: addressKeyFactory.selectAddress(),
    method: RequestMethodEnum.PUT,
    path: AddressEndpointEnum.selectAddress,
    onSuccess: ({ data }) => selectAddress(data),
  });

/** How many metres the typed address lies from its pin. */
export const useAddressDistanceCalculation = () =>
  useFetchByMutation<{ distance: number }, AddressFields>({
    mutationKey: addressKeyFactory.addressDistanceCalculation(),
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.calculationDistance,
  });

/** Whether this position lies at one of the user's addresses. */
export const useGetUserNearByAddressMutation = (latitude?: number, longitude?: number) =>
  useFetchByMutation<boolean>({
    path: withQuery(AddressEndpointEnum.userByNearAddress, { latitude, longitude }),
  });

interface NearAddressAnswer {
  responseResult: ResponseResult;
  /** The address that is active now. */
  address?: UserAddress;
}

/** Has the back end pick the address at which the phone is. */
export const useSetActiveNearAddressMutation = () =>
  useFetchByMutation<NearAddressAnswer, Position>({
    method: RequestMethodEnum.POST,
    path: AddressEndpointEnum.setActiveNearAddress,
  });
