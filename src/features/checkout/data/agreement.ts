import { CheckoutEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { clientState } from '#/services/query/clientState';

import { checkoutKeyFactory } from './checkoutKeyFactory';

interface AgreementState {
  /** The order needs the user's agreement. */
  isAgreementAppear: boolean;
  checked?: boolean;
  isScrollEnd?: boolean;
  hasTriedCreateOrder?: boolean;
}

export const agreementState = clientState<AgreementState | null>(['agreement-state'], null);
export const useAgreementState = agreementState.useValue;
export const setAgreementState = agreementState.write;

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

const contractsOf = (order: AgreementRequest) =>
  answerQuery<CheckoutContracts>({
    queryKey: checkoutKeyFactory.getAgreement(order),
    method: RequestMethodEnum.POST,
    path: CheckoutEndpointEnum.getAgreement,
    params: order,
  });

export const useGetAgreement = (params: AgreementRequest, enabled?: boolean) =>
  useFetchByQuery({ ...contractsOf(params), enabled });
