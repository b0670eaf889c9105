import { OrderModeEnum } from '#/services/enums/orderEnums';
import { clientState } from '#/services/query/clientState';

import type { SavedCard, UnsavedCard } from './card';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import {
  type AgreementState,
  type DeliveryTimeStatus,
  type PaymentBody,
  type PaymentConfig,
  PaymentManagementEnum,
} from './paymentRecords';

// What the user has chosen for the next order. The choices outlive the checkout, and every writer replaces a
// whole record: of several writes in one handler, only the last one remains.

const DEFAULT_CONFIG: PaymentConfig = {
  isSelectTempCard: false,
  orderMode: OrderModeEnum.EatIn,
  threeDSecure: true,
  veskoMoneyChecked: false,
  walletChecked: false,
  paymentType: PaymentManagementEnum.empty,
  orderNote: {
    note: '',
    isCheckbox: true,
    isContactlessDelivery: false,
    isRingTheBell: false,
    isService: true,
  },
};
const NO_CARD_PART: PaymentBody = {};
const NO_CARDS: SavedCard[] = [];

/** The empty record: another way of paying is chosen. Null: nothing has been chosen yet. */
export type SelectedCard = SavedCard | Partial<Record<keyof SavedCard, undefined>>;

const paymentConfig = clientState<PaymentConfig>(['payment-config'], DEFAULT_CONFIG);
const paymentBody = clientState<PaymentBody>(['payment-body'], NO_CARD_PART);
const selectedCard = clientState<SelectedCard | null>(['select-credit-card'], null);
const typedCard = clientState<UnsavedCard | null>(['select-temp-credit-card'], null);
const allSavedCards = clientState<SavedCard[]>(['all-saved-cards'], NO_CARDS);
const deliveryTimeStatus = clientState<DeliveryTimeStatus | null>(
  ['select-delivery-time-status'],
  null,
);
const agreementState = clientState<AgreementState | null>(['agreement-state'], null);
/** The basket's amount when the way of paying was last chosen automatically. */
const lastBasketItemsAmount = clientState<number>(checkoutKeyFactory.lastBasketItemsAmount(), 0);

export const usePaymentConfig = paymentConfig.use;
export const usePaymentBody = paymentBody.use;
export const useSelectCreditCard = selectedCard.use;
export const useSelectTempCreditCard = typedCard.use;
export const useAllSavedCards = allSavedCards.use;
export const useSelectDeliveryTimeStatus = deliveryTimeStatus.use;
export const useAgreementState = agreementState.use;
export const useLastBasketItemsAmount = lastBasketItemsAmount.use;

/** For handlers that run after the screen was drawn, such as the end of a bank's page. */
export const readPaymentConfig = paymentConfig.read;
export const readPaymentBody = paymentBody.read;

export const setPaymentConfig = paymentConfig.write;
export const setPaymentBody = (body?: PaymentBody | null): void =>
  paymentBody.write(body ?? NO_CARD_PART);
export const setSelectCreditCard = selectedCard.write;
export const setSelectTempCreditCard = typedCard.write;
export const setAllCreditCards = allSavedCards.write;
export const setSelectDeliveryTimeStatus = deliveryTimeStatus.write;
export const setAgreementState = agreementState.write;
export const setLastBasketItemsAmount = lastBasketItemsAmount.write;

/** After an order. A typed card stays on offer for the next one. */
export function clearAllPaymentState(): void {
  setPaymentConfig(DEFAULT_CONFIG);
  setPaymentBody(NO_CARD_PART);
  setSelectCreditCard(null);
  setAgreementState(null);
}
