import type { SalesChannelId } from '#/services/channel/salesChannel';
import { addressKeyFactory } from '#/features/address/data/addressKeyFactory';
import {
  BasketEndpointEnum,
  CheckoutEndpointEnum,
  RequestMethodEnum,
} from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { refreshAfterChange } from '#/services/query/refreshAfterChange';

import { checkoutKeyFactory } from './checkoutKeyFactory';

interface ControlResult {
  responseResult?: ResponseResult;
}

interface AddressControlRequest {
  addressId: string;
  channel?: SalesChannelId;
  /** True: the basket may be emptied. */
  isApproved: boolean;
}

/** Asks whether the basket survives a change of address. */
export const useCheckoutAddressControlMutation = () =>
  useFetchByMutation<ControlResult, AddressControlRequest>({
    mutationKey: checkoutKeyFactory.addressControl(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addressControl,
    onSuccess: () => void refreshAfterChange({ queryKey: addressKeyFactory.getMyAddress() }),
  });

interface DeviceAddressControlRequest {
  channel?: SalesChannelId;
  latitude: number;
  longitude: number;
  isApproved: boolean;
}

/** The same for a guest, whose address is where the phone is. */
export const useDeviceAddressControlMutation = () =>
  useFetchByMutation<ControlResult, DeviceAddressControlRequest>({
    mutationKey: checkoutKeyFactory.deviceAddressControl(),
    method: RequestMethodEnum.POST,
    path: BasketEndpointEnum.deviceAdressControl,
  });
