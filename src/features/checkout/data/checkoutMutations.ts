import { addressKeyFactory } from '#/features/address/data/addressKeyFactory';
import { fetchBasket } from '#/features/basket/data/basket';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import { walletKeyFactory } from '#/features/wallet/data/walletKeyFactory';
import {
  BasketEndpointEnum,
  CheckoutEndpointEnum,
  RequestMethodEnum,
} from '#/services/endpoints/endpoints';
import type { ResponseResult } from '#/services/enums/responseResult';
import type { ApiResponse } from '#/services/http/apiResponse';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { queryClient } from '#/services/query/queryClient';

import {
  type AddOrderError,
  type AddOrderRequest,
  type AddOrderResult,
  CheckutFailCodeEnum,
} from './addOrder';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import { PaymentErrorMessageEnum } from './paymentCodes';

const invalidate = (queryKey: readonly unknown[]) =>
  void queryClient.invalidateQueries({ queryKey });

/**
 * Places an order, or says what the bank wants first. Balances may have changed in either case. A failure that
 * names no reason leaves open whether the order was placed: the basket tells, and has been asked when `onError` is
 * called. So has it after a change of prices.
 */
export const useAddOrderMutation = ({
  onSuccess,
  onError,
}: {
  onSuccess?: (answer: ApiResponse<AddOrderResult>) => void;
  /** Gets nothing when no answer came. */
  onError?: (answer?: AddOrderError) => void;
}) =>
  useFetchByMutation<AddOrderResult, AddOrderRequest>({
    mutationKey: checkoutKeyFactory.addOrder(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addOrder,
    onSuccess: (answer) => {
      invalidate(checkoutKeyFactory.getWalletList());
      onSuccess?.(answer);
    },
    onError: async ({ response }, { order }) => {
      const reason = response?.data as AddOrderError | undefined;
      const message = reason?.message;
      const mayBePlaced = !message || message === CheckutFailCodeEnum.OrderIsAlreadyProcessing;
      if (mayBePlaced) {
        invalidate(checkoutKeyFactory.getWalletList());
        invalidate(orderKeyFactory.all);
      }
      if (mayBePlaced || message === PaymentErrorMessageEnum.PriceDisputeError) {
        await fetchBasket(order.salesChannelId);
      }
      onError?.(reason);
    },
  });

interface ControlResult {
  responseResult?: ResponseResult;
}

interface AddressControlRequest {
  addressId: string;
  channel?: string;
  /** True: the basket may be emptied. */
  isApproved: boolean;
}

/** Asks whether the basket survives a change of address. */
export const useCheckoutAddressControlMutation = ({
  onSuccess,
}: {
  onSuccess?: (result: ControlResult) => void;
}) =>
  useFetchByMutation<ControlResult, AddressControlRequest>({
    mutationKey: checkoutKeyFactory.addressControl(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addressControl,
    onSuccess: ({ data }) => {
      onSuccess?.(data);
      invalidate(addressKeyFactory.getMyAddress());
    },
  });

interface DeviceAddressControlRequest {
  channel?: string;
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

/** Opens the user's wallet. */
export const useRegisterPersonalAccount = () =>
  useFetchByMutation({
    mutationKey: checkoutKeyFactory.registerPersonalAccount(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.registerPersonalAccount,
  });

/** The checkout and the wallet list the same cards, each under a key of its own. */
export const useDeleteCard = () =>
  useFetchByMutation<unknown, { cardToken: string }>({
    mutationKey: checkoutKeyFactory.deleteCreditCard(),
    method: RequestMethodEnum.POST,
    path: `${CheckoutEndpointEnum.cart}/delete`,
    onSuccess: () => {
      invalidate(checkoutKeyFactory.getCreditCard());
      invalidate(walletKeyFactory.getCardList());
    },
  });

export const useAddOrderNoteMutation = () =>
  useFetchByMutation<unknown, { note: string }>({
    mutationKey: checkoutKeyFactory.addOrderNote(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.addOrderNote,
  });

export const useDeleteOrderNoteMutation = ({
  onSuccess,
  onError,
}: {
  onSuccess?: () => void;
  onError?: () => void;
}) =>
  useFetchByMutation<unknown, { id: string }>({
    mutationKey: checkoutKeyFactory.deleteOrderNote(),
    method: RequestMethodEnum.DELETE,
    path: CheckoutEndpointEnum.addOrderNote,
    onSuccess: (answer) => {
      if (answer?.data) onSuccess?.();
    },
    onError: () => onError?.(),
  });
