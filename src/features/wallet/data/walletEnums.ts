/** The kinds of wallets. The payment method codes of the same names carry the same values. */
export const WalletType = { VeskoMoney: 'VeskoMoney', Wallet: 'Wallet' } as const;
export type WalletType = (typeof WalletType)[keyof typeof WalletType];

/** How well the wallet service knows the user. */
export enum KYCStatus {
  NotJoined = 0,
  PhoneNumberVerified = 10,
  KYCFormFilled = 20,
  FundedAccount = 30,
  ContractSigned = 40,
}

/** The country of a telephone number that names none. */
export const CountryCode = { TRY: '90' } as const;

export const WalletDirectionEnum = { ALL: '0', INCOMING: '1', OUTGOING: '2' } as const;
export type WalletDirectionEnum = (typeof WalletDirectionEnum)[keyof typeof WalletDirectionEnum];

/**
 * What moved the money. The text of a type stands under "wallet." and its name; the service may send
 * others than these.
 */
export const TransactionCode = {
  TopupBankTransfer: 'TopupBankTransfer',
  TopupCreditCard: 'TopupCreditCard',
  TopupDebitCard: 'TopupDebitCard',
  TopupBankTransferBusiness: 'TopupBankTransferBusiness',
  TopupCreditCardBusiness: 'TopupCreditCardBusiness',
  TopupDebitCardBusiness: 'TopupDebitCardBusiness',
  WithdrawToBankIndividual: 'WithdrawToBankIndividual',
  WithdrawToBankBusiness: 'WithdrawToBankBusiness',
  P2PWalletTransfer: 'P2PWalletTransfer',
  P2BWalletTransfer: 'P2BWalletTransfer',
  B2BWalletTransfer: 'B2BWalletTransfer',
  B2PWalletTransfer: 'B2PWalletTransfer',
  VirementTransfer: 'VirementTransfer',
  SendMoneyToBankBusiness: 'SendMoneyToBankBusiness',
  SendMoneyToBankIndividual: 'SendMoneyToBankIndividual',
  P2BPayment: 'P2BPayment',
  P2BPaymentRefund: 'P2BPaymentRefund',
  B2PCashBackCashBalance: 'B2PCashBackCashBalance',
  B2PCashBackPaymentBalance: 'B2PCashBackPaymentBalance',
  CardPackagePreAuth: 'CardPackagePreAuth',
  ConditionalRefund: 'ConditionalRefund',
  Conditional: 'Conditional',
  P2BSyncWalletTransfer: 'P2BSyncWalletTransfer',
  B2BPayment: 'B2BPayment',
  P2BPaymentBurnLoyalty: 'P2BPaymentBurnLoyalty',
  P2BPaymentEarnLoyalty: 'P2BPaymentEarnLoyalty',
} as const;
