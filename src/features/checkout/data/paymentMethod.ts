import type { IconName } from '#/ui/Icon/icons';

/** A way of paying that a store accepts. */
export interface StorePaymentMethod {
  id: string;
  code: PaymentMethodCode;
  name: string;
  /** Offline methods are paid at the door. */
  groupName?: GroupNameEnum;
  isMealCardPayment?: boolean;
  /** How the price request names the method. */
  elTenderId?: string | number;
}

/** A method as the app's own lists hold it, with what only the app knows. */
export interface ChosenPaymentMethod extends Omit<StorePaymentMethod, 'groupName'> {
  groupName?: GroupNameEnum;
  /** Of the chosen saved card. */
  cardBin?: string;
  icon?: IconName;
  action?: () => void;
}

export const PaymentMethodCode = {
  CreditCardOnline: 'CreditCardOnline',
  Multinet: 'Multinet',
  Masterpass: 'Masterpass',
  Sodexo: 'Sodexo',
  Wallet: 'Wallet',
  VeskoMoney: 'VeskoMoney',
  CreditCard: 'CreditCard',
  Cash: 'Cash',
  /** The store lets balances and a card be combined. */
  PartialPayment: 'PartialPayment',
  TicketCardOnline: 'TicketCardOnline',
  MetropolCardOnline: 'MetropolCardOnline',
  MultinetOnline: 'MultinetOnline',
} as const;
export type PaymentMethodCode = (typeof PaymentMethodCode)[keyof typeof PaymentMethodCode];

export const GroupNameEnum = { online: 'Online', offline: 'Offline' } as const;
export type GroupNameEnum = (typeof GroupNameEnum)[keyof typeof GroupNameEnum];
