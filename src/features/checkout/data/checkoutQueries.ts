import type { WalletListResult } from '#/features/wallet/data/walletRecords';
import {
  CheckoutEndpointEnum,
  PaymentEndpointEnum,
  RequestMethodEnum,
} from '#/services/endpoints/endpoints';
import { useFetchByMutation } from '#/services/http/useFetchByMutation';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

import type { MealCard, SavedCard } from './card';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import type { StorePaymentMethod } from './paymentMethod';
import type { SavedOrderNote } from './paymentRecords';

const FIVE_MINUTES = 300000;

/** The user's bank cards, without those that the card network keeps. */
export const useGetCreditCard = () =>
  useFetchByQuery<SavedCard[]>({
    queryKey: checkoutKeyFactory.getCreditCard(),
    path: `${CheckoutEndpointEnum.cart}/list`,
    staleTime: FIVE_MINUTES,
  });

/** The balances of the wallet and of the loyalty money. */
export const useGetWalletListQuery = (enabled = true) =>
  useFetchByQuery<WalletListResult>({
    queryKey: checkoutKeyFactory.getWalletList(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.walletList,
    enabled,
  });

export const useGetOrderNoteQuery = () =>
  useFetchByQuery<SavedOrderNote[]>({
    queryKey: checkoutKeyFactory.getOrderNote(),
    path: CheckoutEndpointEnum.getOrderNote,
  });

/** Every way of paying that any restaurant accepts. */
export const useGetPaymentMethods = (enabled = true) =>
  useFetchByQuery<StorePaymentMethod[]>({
    queryKey: checkoutKeyFactory.getPaymentMethod(),
    path: CheckoutEndpointEnum.paymentMethod,
    enabled,
  });

/** What the contracts of an order are filled in with. */
export interface AgreementRequest {
  storeId: string;
  serviceFee?: number;
  totalPrice?: number;
  userFullNameToBeDelivered: string;
  deliverAddress?: string;
  invoiceAddress?: string;
  paymentNames: string[];
}

interface CheckoutContracts {
  /** `title` is the document's code, `description` its HTML text. */
  contracts?: { title: string; description: string }[];
}

export const useGetAgreement = (params: AgreementRequest, enabled?: boolean) =>
  useFetchByQuery<CheckoutContracts>({
    queryKey: checkoutKeyFactory.getAgreement(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.getAgreement,
    params,
    enabled,
  });

/** The saved meal cards of these providers, named by the codes of their payment methods. */
export const useGetSavedMealCardListQuery = ({ cardTypes }: { cardTypes?: readonly string[] }) =>
  useFetchByQuery<MealCard[]>({
    queryKey: checkoutKeyFactory.getMealCardList({ cardTypes }),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.getMealCardList,
    params: { apmTypes: cardTypes },
    enabled: Boolean(cardTypes?.length),
  });

export const useDeleteMealCard = () =>
  useFetchByMutation<unknown, { apmTypes: string[] }>({
    mutationKey: checkoutKeyFactory.deleteMealCard(),
    method: RequestMethodEnum.POST,
    path: PaymentEndpointEnum.mealCardDelete,
  });

export const useActivateWallet = (enabled?: boolean) =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.activateWallet(),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.activateWallet,
    enabled,
  });

export const useVeskopayMoneyAmountQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.moneyAmount(),
    path: CheckoutEndpointEnum.moneyAmount,
  });

export const useSpecialDealsQuery = () =>
  useFetchByQuery<unknown>({
    queryKey: checkoutKeyFactory.specialDeals(),
    path: CheckoutEndpointEnum.specialDeals,
  });
