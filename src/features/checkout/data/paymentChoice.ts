import { OrderModeEnum } from '#/services/enums/orderEnums';
import { clientState } from '#/services/query/clientState';

import { setAgreementState } from './agreement';
import type { SavedCard, TypedCard } from './card';
import { checkoutKeyFactory } from './checkoutKeyFactory';
import type { ApmType } from './mealCard';

export const PaymentManagementEnum = {
  /** One way of paying, or balances alone. */
  single: 'single',
  door_payment: 'door_payment',
  /** Nothing is chosen. */
  empty: 'empty',
  /** The wallet, and a card for the rest. */
  multiple: 'multiple',
  meal_card: 'meal_card',
} as const;
export type PaymentManagementEnum =
  (typeof PaymentManagementEnum)[keyof typeof PaymentManagementEnum];

/** What the user has chosen for the order. A meal card's record leaves out all that it does not need. */
export interface PaymentConfig {
  paymentType: PaymentManagementEnum;
  /** A value of `OrderModeEnum`. */
  orderMode: string;
  orderNote: OrderNoteChoice;
  /** The typed card is the chosen one. */
  isSelectTempCard?: boolean;
  /** The user's wish to confirm a saved card at the bank. */
  threeDSecure?: boolean;
  veskoMoneyChecked?: boolean;
  walletChecked?: boolean;
  /** Absent: as soon as possible. */
  scheduledOrderDate?: string;
  /** The code of the chosen way to pay at the door. */
  doorPaymentType?: string;
  /** The code of the chosen meal card's method. */
  mealCardCode?: string;
  /** A typed meal card is to be saved with the order. */
  saveMealCard?: boolean;
}

interface OrderNoteChoice {
  /** The saved note that was picked. */
  id?: string;
  note: string;
  /** The note joins the user's saved notes. */
  isCheckbox: boolean;
  isContactlessDelivery: boolean;
  /** The courier is not to ring the bell. */
  isRingTheBell: boolean;
  /** No cutlery, plates or napkins wanted. */
  isService: boolean;
}

/** The card part of an order. Balances and payment at the door leave it empty. */
export interface PaymentBody {
  payByCc?: SavedCardPayment | TypedCardPayment;
  payByMasterpass?: MasterpassPayment;
  payByMealCard?: MealCardPayment;
}

interface BankCheckedPayment {
  is3D: boolean;
  /** Names the payment that the user has confirmed at the bank. */
  invoiceId?: string;
}

interface SavedCardPayment extends BankCheckedPayment {
  cardToken: string;
  isStoredCard: true;
}

type TypedCardPayment = TypedCard & BankCheckedPayment & { isStoredCard?: false };

export interface MasterpassPayment {
  salesChannel: string;
  token: string;
  referenceId?: string;
  is3DSecure?: boolean;
}

export interface MealCardPayment {
  apmType: ApmType;
  apmUserIdentity: string;
  invoiceId?: string;
  otpCode?: string;
  additionalParams?: { saveCard: 'true' | 'false'; walletId?: string; productId?: string };
}

/** The empty record: another way of paying is chosen. Null: nothing has been chosen yet. */
export type SelectedCard = SavedCard | Partial<Record<keyof SavedCard, undefined>>;

/** How the next order will be paid. The three records belong together: they change in one step. */
export interface PaymentChoice {
  config: PaymentConfig;
  body: PaymentBody;
  card: SelectedCard | null;
}

const NOTHING_CHOSEN: PaymentChoice = {
  config: {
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
  },
  body: {},
  card: null,
};

/**
 * The choice outlives the checkout. Change it by the functions of `rules/paymentChoice.ts`:
 *
 *     paymentChoice.change((now) => chooseCard(now, card, funds));
 */
export const paymentChoice = clientState<PaymentChoice>(['payment-choice'], NOTHING_CHOSEN);

export const usePaymentConfig = () => paymentChoice.useValue().config;
export const usePaymentBody = () => paymentChoice.useValue().body;
export const useSelectCreditCard = () => paymentChoice.useValue().card;

/** For handlers that run after the screen was drawn, such as the end of a bank's page. */
export const readPaymentConfig = () => paymentChoice.read().config;

export const setPaymentConfig = (config: PaymentConfig): void =>
  paymentChoice.change((now) => ({ ...now, config }));
export const setPaymentBody = (body?: PaymentBody | null): void =>
  paymentChoice.change((now) => ({ ...now, body: body ?? {} }));
export const setSelectCreditCard = (card: SelectedCard | null): void =>
  paymentChoice.change((now) => ({ ...now, card }));

export const changeOrderNote = (changes: Partial<OrderNoteChoice>): void =>
  paymentChoice.change(({ config, ...choice }) => ({
    ...choice,
    config: { ...config, orderNote: { ...config.orderNote, ...changes } },
  }));

/** The basket's amount when the way of paying was last chosen automatically. */
const lastBasketItemsAmount = clientState<number>(checkoutKeyFactory.lastBasketItemsAmount(), 0);
export const useLastBasketItemsAmount = lastBasketItemsAmount.useValue;
export const setLastBasketItemsAmount = lastBasketItemsAmount.write;

/** The way of paying alone: when, where and with which note the order is wanted stays. */
export const clearedPayment = ({
  config: { orderNote, orderMode, scheduledOrderDate },
}: PaymentChoice): PaymentChoice => ({
  ...NOTHING_CHOSEN,
  config: { ...NOTHING_CHOSEN.config, orderNote, orderMode, scheduledOrderDate },
});
export const clearChosenPayment = (): void => paymentChoice.change(clearedPayment);

/** What was wanted of one order alone: its note, how it is brought, and when. Its way of paying may serve the next one. */
export const clearOrderWishes = (): void =>
  paymentChoice.change(({ config, ...choice }) => {
    const { orderNote } = NOTHING_CHOSEN.config;
    return { ...choice, config: { ...config, orderNote, scheduledOrderDate: undefined } };
  });

/** After an order. A typed card stays on offer for the next one. */
export function clearAllPaymentState(): void {
  paymentChoice.write(NOTHING_CHOSEN);
  setAgreementState(null);
}
