import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How the SDK finds one of its views. */
export type NativeView = number | null;

export interface MasterpassViewProps {
  ref?: Ref<{ handle: () => NativeView }>;
  style?: StyleProp<ViewStyle>;
}

/** An operation fails with a code for the app, and a message for its user. */
export interface MasterpassError {
  code?: string;
  message?: string;
}

/** What the network's SDK can do. Its answers are JSON texts. */
export interface MasterpassManager {
  getCards: (token: string, msisdn: string, userId: string) => Promise<string>;
  deleteCard: (token: string, msisdn: string, cardAlias: string) => Promise<unknown>;
  /** Sends a code by SMS. */
  linkAccountToMerchant: (token: string, msisdn: string) => Promise<unknown>;
  /** The same for an account that the network knows by another id. Gives a response code. */
  updateUser: (token: string, msisdn: string, userId: string) => Promise<string>;
  /** Reads the code from the field itself. */
  verify: (token: string, codeField: NativeView) => Promise<string>;
  resendMasterpassOtp: (token: string) => Promise<unknown>;
  payWithSavedMPCard: (
    paymentToken: string,
    msisdn: string,
    cardAlias: string,
    amount: string,
    productNames: string[],
    orderNo: string,
  ) => Promise<string>;
  /** Shows the bank's page in the view, and ends when the user has passed it. */
  start3DValidation: (
    paymentToken: string,
    page: NativeView,
    returnUrl: string,
  ) => Promise<unknown>;
}
