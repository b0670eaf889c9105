import { PaymentEndpointEnum, RequestMethodEnum } from '#/services/endpoints/endpoints';
import { answerQuery, readAnswer } from '#/services/http/answerQuery';
import { send } from '#/services/http/httpClient';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

export const PAYMENT_KEY = 'PAYMENT_KEY';
export const GET_MASTERPASS_TOKEN = 'GET_MASTERPASS_TOKEN';

export const paymentKeyFactory = {
  all: [PAYMENT_KEY],
  getMasterpassToken: () => [PAYMENT_KEY, GET_MASTERPASS_TOKEN],
};

const FIVE_MINUTES = 300_000;

/** With it the app speaks to the card network in the user's name. */
const masterpassToken = answerQuery<string>({
  queryKey: paymentKeyFactory.getMasterpassToken(),
  method: RequestMethodEnum.POST,
  path: PaymentEndpointEnum.getMasterpassToken,
  params: {},
});

export const useGetMasterpassToken = (enabled: boolean) =>
  useFetchByQuery({ ...masterpassToken, enabled, staleTime: FIVE_MINUTES });

export const readMasterpassToken = (): string | undefined => readAnswer(masterpassToken);

export interface MasterpassPaymentToken {
  token: string;
  orderNo: string;
  /** Comes back with the order. */
  referenceId?: string;
}

/** Asks for each payment anew, and keeps nothing: a payment token is good once. */
export const fetchPaymentToken = async (
  price: number,
  binNumber: string | undefined,
): Promise<MasterpassPaymentToken> => {
  const { data } = await send<Partial<MasterpassPaymentToken>>({
    method: RequestMethodEnum.POST,
    url: PaymentEndpointEnum.getPaymentToken,
    data: { price, binNumber },
  });
  const { token, orderNo, referenceId } = data;
  if (!token || !orderNo) throw new Error('The answer lacks its token');
  return { token, orderNo, referenceId };
};

export interface Masterpass3dInit {
  paymentId: string;
  returnUrl: string;
}

/** Begins the bank's step of one payment. Kept nowhere: an earlier answer would confirm another payment. */
export const fetchMasterpass3dInit = async (referenceId: string): Promise<Masterpass3dInit> => {
  const { data } = await send<Masterpass3dInit>({
    method: RequestMethodEnum.POST,
    url: PaymentEndpointEnum.initMasterpass3d,
    data: { referenceId },
  });
  return data;
};
