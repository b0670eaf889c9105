import type { WalletActivitiesParams } from './walletActivities';
import type { WalletType } from './walletEnums';

export const WALLET_KEY = 'WALLET';

/** Every key of the wallet. Some differ from their names; all are as the other screens expect them. */
export const walletKeyFactory = {
  wallet: [WALLET_KEY],
  /** What the keys of all histories begin with. */
  allActivities: () => [WALLET_KEY, 'WALLET_ACTIVITIES'],
  /** The wallet's kind stands for its number: a user has one wallet of each. */
  walletActivities: (params: WalletActivitiesParams, walletType: WalletType) => [
    ...walletKeyFactory.allActivities(),
    asText(params.direction),
    asText(params.pageSize),
    asText(params.startDate),
    asText(params.endDate),
    asText(params.minAmount),
    asText(params.maxAmount),
    asText(params.transactionType),
    walletType,
  ],
  saveCard: () => [WALLET_KEY, 'WALLET_SAVE_CARD'],
  getCardList: () => [WALLET_KEY, 'WALLET_GET_CARD_LIST'],
  getVeskopayCardList: () => [WALLET_KEY, 'WALLET_GET_VESKOPAY_CARD_LIST'],
  craeteVeskopayCard: () => [WALLET_KEY, 'WALLET_CREATE_VESKOPAY_CARD'],
  getBankList: () => [WALLET_KEY, 'WALLET_GET_BANK_LIST'],
  submitKycForm: () => [WALLET_KEY, 'WALLET_SUBMIT_KYC_FORM'],
  generateQrCode: () => [WALLET_KEY, 'WALLET_GENERATE_QR_CODE'],
  scannerQrCode: () => [WALLET_KEY, 'WALLET_SCANNER_QR_CODE'],
  checkPersonalWallet: (phone = '') => [WALLET_KEY, 'CHECK_PERSONAL_WALLET', phone],
  walletIntraMoney: () => [WALLET_KEY, 'WALLET_INTRA_MONEY'],
  getVeskopayCardInfo: () => [WALLET_KEY, 'WALLET_GET_VESKOPAY_CARD_INFO'],
  walletVirtualCardSetStatus: () => [WALLET_KEY, 'WALLET_VIRTUAL_CARD_SET_STATUS'],
  walletVirtualCardSetLimits: () => [WALLET_KEY, 'WALLET_VIRTUAL_CARD_SET_LIMITS'],
  oldBalances: () => [WALLET_KEY, 'WALLET_OLD_BALANCES'],
  walletActiviesTab: () => [WALLET_KEY, 'WALLET_ACTIVITIES_TAB'],
  walletActivitiesFilter: () => [WALLET_KEY, 'WALLET_ACTIVITIES_FILTER'],
  walletAccountLimit: () => [WALLET_KEY, 'WALLET_ACCOUNT_LIMIT'],
  walletAutomaticInstruction: () => [WALLET_KEY, 'WALLET_AUTOMATIC_INSTRUCTION'],
  createAutomaticInstruction: () => [WALLET_KEY, 'WALLET_CREATE_AUTOMATIC_INSTRUCTION'],
  updateAutomaticInstruction: () => [WALLET_KEY, 'WALLET_CREATE_AUTOMATIC_INSTRUCTION'],
  deleteAutomaticInstruction: () => [WALLET_KEY, 'WALLET_DELETE_AUTOMATIC_INSTRUCTION'],
  walletGetQuestList: () => [WALLET_KEY, 'WALLET_GET_QUEST_LIST'],
  payTopup: () => [WALLET_KEY, 'WALLET_PAY_TOPUP'],
  notificationList: () => [WALLET_KEY, 'WALLET_NOTIFICATION_LIST'],
  notificationGet: (id: string | number) => [WALLET_KEY, String(id), 'WALLET_NOTIFICATION_GET'],
  notificationUnviwedCount: () => [WALLET_KEY, 'WALLET_NOTIFICATION_UNVIWEDCOUNT'],
  notificationDelete: () => [WALLET_KEY, 'WALLET_NOTIFICATION_DELETE'],
  deleteMyAccount: () => [WALLET_KEY, 'WALLET_DELETE_MY_ACCOUNT'],
  getAccountKycDetail: () => [WALLET_KEY, 'WALLET_GET_ACCOUNT_KYC_DETAIL'],
  getPaymentSettings: () => [WALLET_KEY, 'WALLET_PAYMENT_SETTINGS'],
  getWalletCampaignCount: () => [WALLET_KEY, 'WALLET_CAMPAIGN_COUNT'],
};

/** Requests without a value share one key, whichever way the value is missing. */
const asText = (value: string | number | null | undefined) => String(value ?? undefined);
