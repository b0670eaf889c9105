import type { Order } from '#/features/orders/data/order';
import type { AddressTypeEnum } from '#/services/enums/addressType';

import type { PaymentBody } from './paymentChoice';

export interface AddOrderRequest {
  order: {
    addressId?: string;
    addressName?: string;
    addressType?: AddressTypeEnum;
    contactlessDelivery: boolean;
    orderNote: string;
    dontPressDoorbell: boolean;
    salesChannelId?: string;
    /** Absent: as soon as possible. */
    orderScheduledDate?: string;
    /** A value of `OrderModeEnum`; null for a home delivery. */
    orderMode: string | null;
    location: { lat: string; lng: string };
    /** The store's ids of the chosen ways of paying. */
    paymentTypeIdList?: string[];
    /** New for every request, repeated ones included. */
    preOrderId: string;
  };
  payment: PaymentBody;
}

export interface AddOrderResult {
  status: { code: CheckoutPaymentTypeEnum };
  order?: Order;
  /** Only the first entry counts. */
  payment?: { data?: PaymentStep[] };
}

/** What the bank or the meal card's provider asks for before the order is placed. */
export interface PaymentStep {
  invoiceId?: string;
  /** An HTML page that the user must complete. Without one, a one-time code is due. */
  base64?: string;
  additionalData?: Record<string, string>;
}

export enum CheckoutPaymentTypeEnum {
  /** The order is placed. */
  NONSECURE = 1,
  /** A page of the bank comes first. */
  SECURE = 2,
  /** The meal card's provider wants a page or a code first. */
  MEALCARD = 4,
}

/** A refused order names one reason or several. */
export interface AddOrderError {
  message?: string | ({ message?: string } | null)[] | null;
}

/**
 * What an answer says of the order: it is placed, or people have to confirm the payment first. Nothing when it says
 * neither, such as a status that the app doesn't know, or a bank's question without the bank's page. What the card
 * network has paid for is placed or not: there is nothing left to confirm.
 */
export function whatFollows(
  answer: Partial<AddOrderResult> | null | undefined,
  { payByMasterpass, payByMealCard }: PaymentBody,
): 'placed' | 'due' | undefined {
  const code = answer?.status?.code;
  if (code === CheckoutPaymentTypeEnum.NONSECURE) return 'placed';
  const isDue =
    code === CheckoutPaymentTypeEnum.SECURE
      ? !payByMasterpass && Boolean(answer?.payment?.data?.[0]?.base64)
      : code === CheckoutPaymentTypeEnum.MEALCARD && payByMealCard !== undefined;
  return isDue ? 'due' : undefined;
}

export const CheckutFailCodeEnum = {
  OrderIsAlreadyProcessing: 'OrderIsAlreadyProcessing',
} as const;

/** Why there is no order. Without a reason nobody knows: the order may be placed, or be so in a moment. */
export const reasonsOf = (answer?: AddOrderError): string[] =>
  [answer?.message ?? []]
    .flat()
    .map((one) => (typeof one === 'string' ? one : (one?.message ?? '')))
    .filter((reason) => reason && reason !== CheckutFailCodeEnum.OrderIsAlreadyProcessing);

/** What the app finds out by itself after a refusal: the order's address or card has been deleted elsewhere, or its balance spent. */
export const GoneEnum = {
  UserAddressNotFound: 'UserAddressNotFound',
  SavedCardNotFound: 'SavedCardNotFound',
  BalanceSpent: 'BalanceSpent',
  /** The card would have to pay more than people have agreed to. */
  ShareChanged: 'ShareChanged',
} as const;

/** Why an order was refused. Screens show the back end's own text for them. */
export const PaymentErrorMessageEnum = {
  UserCartNotFound: 'UserCartNotFound',
  PriceDisputeError: 'PriceDisputeError',
  StoreIsNotAvailable: 'StoreIsNotAvailable',
  PaymentFail: 'PaymentFail',
  StoreScheduledOrderIsNotAvailable: 'StoreScheduledOrderIsNotAvailable',
  InvalidOrderScheduledDate: 'InvalidOrderScheduledDate',
  StoreNotFound: 'StoreNotFound',
  PaymentTypeNotFound: 'PaymentTypeNotFound',
  MinBasketAmountError: 'MinBasketAmountError',
  InvalidTenantId: 'InvalidTenantId',
  InvalidUser: 'InvalidUser',
  UserCartError: 'UserCartError',
} as const;
