import type { KYCStatus, WalletType } from './walletEnums';

/** The user's wallets and the level of the account. */
export interface WalletListResult {
  /** Absent counts as `NotJoined`. */
  kycLevel?: KYCStatus;
  /** One entry per kind; any of them may be missing. */
  results?: WalletListEntry[];
}

export interface WalletListEntry {
  walletType: WalletType;
  number?: string;
  totalBalance?: number;
  currencyCode?: string;
  transactionLimits?: { topUpCreditLimit?: number };
}

/** One page of a history. */
export interface WalletTransactionPage {
  pageNo?: number;
  totalPageCount?: number;
  results?: WalletTransaction[];
}

export interface WalletTransaction {
  id: string;
  amount?: number;
  transactionDate?: string;
  isIncoming?: boolean;
  /** As a rule a `TransactionCode`; its text stands under "wallet." and this value. */
  transactionType?: string;
  /** Who or what stands on the other side. */
  fromDescription?: string;
  /** Loyalty money alone: until when it can be spent, as "31.12.2027". */
  expireAt?: string;
  /** Loyalty money alone: it was spent, not earned. */
  isVpBurn?: boolean;
}

/** In lira. What remains of this month's limits, but for the first two. */
export interface WalletAccountLimit {
  /** The limit itself. */
  maxBalance?: number;
  /** What the wallet can still take in. */
  totalBalance?: number;
  eftLimit?: number;
  monthlyIncomingTotal?: number;
  monthlyOutgoingTotal?: number;
  paymentLimit?: number;
}

/** What the operator has switched on in the wallet. */
export interface WalletPaymentSettings {
  trQrIsEnable?: boolean;
  automaticInstructionEnable?: boolean;
  virtualCardEnable?: boolean;
  /** A dearer basket is always confirmed at the bank. */
  threeDsPaymentLimit?: number;
}

/** Who the user is, as the wallet service has it on file. Empty until the form was sent. */
export interface WalletKycDetail {
  firstName?: string;
  lastName?: string;
  nationalId?: string;
  birthYear?: number;
  /** From 1 to 12. */
  birthMonth?: number;
  birthDay?: number;
}

export interface WalletQuest {
  questSteps?: WalletQuestStep[];
}

export interface WalletQuestStep {
  /** The screen that the step opens. */
  route?: string;
  title?: string;
  description?: string;
  completed?: boolean;
}
