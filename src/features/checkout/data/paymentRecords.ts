import type { UnsavedCard } from './card';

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

export interface OrderNoteChoice {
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

export interface SavedCardPayment extends BankCheckedPayment {
  cardToken: string;
  isStoredCard: true;
}

export type TypedCardPayment = UnsavedCard & BankCheckedPayment & { isStoredCard?: false };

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

/** The providers of meal cards, as payments name them. */
export type ApmType = 'EDENRED' | 'METROPOL' | 'MULTINET';

export interface DeliveryTimeStatus {
  deliverNow: boolean;
  deliverOnFutureDate: boolean;
}

export interface AgreementState {
  /** The order needs the user's agreement. */
  isAgreementAppear: boolean;
  checked?: boolean;
  isScrollEnd?: boolean;
  hasTriedCreateOrder?: boolean;
}

export interface SavedOrderNote {
  id: string;
  note: string;
}
