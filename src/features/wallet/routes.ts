import type { UnsavedCard } from '#/features/checkout/data/card';
import type { DeviceContact } from '#/platform/contacts.types';
import type { IconName } from '#/ui/Icon/icons';
import { lazyScreen } from '#/ui/Screen/lazyScreen';
import {
  fastFromBottom,
  type FlagOrText,
  fromBottom,
  type HeaderAlone,
  type IdOrText,
  noHeader,
  type RouteEntries,
} from '#/ui/Screen/routes';

import type { TenantBank } from './data/bankTransfer';
import type { WalletCampaignItem } from './data/walletCampaigns';
import type { KYCStatus } from './data/walletEnums';
import type { WalletTransaction } from './data/walletRecords';
import type { VirtualCardItem } from './rules/myCards';
import type { CardDetailForm } from './rules/virtualCard';

interface ChosenCard {
  selectedCardId: string;
  unSavedCardList: UnsavedCard[];
}

export interface QrCode {
  /** Only the text "true" opens the scanner. */
  isQrCodeScanner?: FlagOrText;
  isQrCodeCampaigns?: boolean;
  isSmartBox?: boolean;
  orderId?: string;
  merchant?: string;
}

export interface WalletRoutes {
  WalletOnboarding: { onCloseWalletOnbarding?: () => void };
  WalletVerificationSteps: {
    kycStatus?: KYCStatus;
    requiredKycType?: 'sendMoney' | 'eftTopup';
    onPressNavigate?: () => void;
  };
  WalletKycForm: { onPressNavigate?: () => void };
  WalletResult: {
    type?: 'success' | 'error';
    icon?: IconName;
    resultTitle?: string;
    /** Stands in a line of its own. */
    sentAmount?: string;
    resultText?: string;
    buttonText?: string;
    onButtonPress?: () => void;
    secondaryButtonText?: string;
    onSecondaryButtonPress?: () => void;
    /** Says that no money was taken. */
    hasInfo?: boolean;
    isBackIcon?: boolean;
    isTopUpSuccess?: boolean;
    amount?: IdOrText;
    isSelectedCard?: boolean;
    /** Of the preset that was chosen; the first has 0. */
    selectedAmountIndex?: number;
  };
  WalletTransactionFees: HeaderAlone;
  WalletAccount: HeaderAlone;
  WalletActivities: HeaderAlone;
  WalletActivitiesDetail: { data?: WalletTransaction };
  WalletActivitiesFilter: HeaderAlone;
  WalletVeskoMoney: HeaderAlone;
  WalletVeskoMoneyExpire: HeaderAlone;
  WalletVeskoMoneyActivities: HeaderAlone;
  WalletCampaignDetail: { data?: WalletCampaignItem };
  WalletThreeStepQuest: HeaderAlone;
  WalletNotification: HeaderAlone;
  WalletReceipt: { data?: Partial<WalletTransaction>; walletNumber?: string };
  WalletAddCard: {
    /** Takes the card when it is not to be saved. */
    onUnsavedCardAdd?: (card: UnsavedCard) => void;
    showAddSaveCard?: boolean;
  };
  WalletAddVeskopayCard: HeaderAlone;
  WalletBankList: HeaderAlone;
  WalletBankDetail: { bankDetail: TenantBank };
  WalletTopUp: { walletNumber?: string };
  WalletCardList: ChosenCard & {
    mustSavedCard?: boolean;
    cbCardSelectionInfo: (choice: ChosenCard) => void;
  };
  WalletCardDetails: { cardToken: string; cardName?: string; cardNumber?: string };
  WalletVeskopayCardDetails: { veskopayCard: VirtualCardItem };
  WalletBankVerification: { html: string; onPaymentSuccess: () => void };
  WalletVirtualTransactionLimit: { cardDetailForm: CardDetailForm };
  WalletAutomaticInstruction: HeaderAlone;
  WalletCreateAutomaticInstruction: { id?: string };
  WalletQrCode: QrCode;
  /** Opened by links alone. */
  WalletQrOrderComplete: { amount: string; earnedVp?: string; merchant?: string };
  WalletIntraContact: HeaderAlone;
  WalletIntraMoney: { selectedContact?: DeviceContact };
  WalletIntraSummary: { values: { amount: number; phoneNumber: string } };
  WalletIntraResult: {
    amount: number;
    phoneNumber: string;
    type: 'success' | 'error';
    message?: string;
  };
  WalletIntraOnboarding: HeaderAlone;
  /** As the link gives them. */
  WalletMoneyDemand: { phoneNumber: string; amount: string };
  WalletRequestMoney: HeaderAlone;
  WalletTransactionApproval: { amount: number };
}

export const walletRoutes: RouteEntries<WalletRoutes> = {
  WalletOnboarding: {
    screen: lazyScreen(() => import('./account/WalletOnboarding/WalletOnboardingScreen')),
    options: noHeader,
  },
  WalletVerificationSteps: {
    screen: lazyScreen(
      () => import('./account/WalletVerificationSteps/WalletVerificationStepsScreen'),
    ),
    title: 'wallet.verificationSteps.title',
  },
  WalletKycForm: {
    screen: lazyScreen(() => import('./account/WalletKycForm/WalletKycFormScreen')),
    title: 'wallet.kycForm.title',
  },
  WalletResult: {
    screen: lazyScreen(() => import('./result/WalletResult/WalletResultScreen')),
    options: fastFromBottom,
  },
  WalletTransactionFees: {
    screen: lazyScreen(() => import('./account/WalletTransactionFees/WalletTransactionFeesScreen')),
    title: 'transaction.and.limit',
  },
  WalletAccount: {
    screen: lazyScreen(() => import('./account/WalletAccount/WalletAccountScreen')),
    title: 'account',
  },
  WalletActivities: {
    screen: lazyScreen(() => import('./activities/WalletActivities/WalletActivitiesScreen')),
    title: 'wallet.transaction.title',
    // Its own one holds the directions.
    options: noHeader,
  },
  WalletActivitiesDetail: {
    screen: lazyScreen(
      () => import('./activities/WalletActivitiesDetail/WalletActivitiesDetailScreen'),
    ),
  },
  WalletActivitiesFilter: {
    screen: lazyScreen(
      () => import('./activities/WalletActivitiesFilter/WalletActivitiesFilterScreen'),
    ),
    title: 'wallet.activitiesFilter.title',
    options: fromBottom,
  },
  WalletVeskoMoney: {
    screen: lazyScreen(() => import('./loyalty/WalletVeskoMoney/WalletVeskoMoneyScreen')),
    title: 'wallet.veskomoney.title',
  },
  WalletVeskoMoneyExpire: {
    screen: lazyScreen(
      () => import('./loyalty/WalletVeskoMoneyExpire/WalletVeskoMoneyExpireScreen'),
    ),
    title: 'wallet.veskomoney.expire',
  },
  WalletVeskoMoneyActivities: {
    screen: lazyScreen(
      () => import('./loyalty/WalletVeskoMoneyActivities/WalletVeskoMoneyActivitiesScreen'),
    ),
    title: 'wallet.veskoMoneyActivities.title',
  },
  WalletCampaignDetail: {
    screen: lazyScreen(() => import('./home/WalletCampaigns/WalletCampaignDetailScreen')),
  },
  WalletThreeStepQuest: {
    screen: lazyScreen(() => import('./loyalty/WalletThreeStepQuest/WalletThreeStepQuestScreen')),
    title: 'wallet.threeStepQuest.headerTitle',
  },
  WalletNotification: {
    screen: lazyScreen(() => import('./account/WalletNotification/WalletNotificationScreen')),
    title: 'wallet.notification',
  },
  WalletReceipt: {
    screen: lazyScreen(() => import('./activities/WalletReceipt/WalletReceiptScreen')),
    title: 'wallet.receipt',
  },
  WalletAddCard: {
    screen: lazyScreen(() => import('./cards/WalletAddCard/WalletAddCardScreen')),
    title: 'wallet.addCard.title',
  },
  WalletAddVeskopayCard: {
    screen: lazyScreen(() => import('./cards/VirtualCard/WalletAddVeskopayCardScreen')),
    title: 'wallet.addCard.title',
  },
  WalletBankList: {
    screen: lazyScreen(() => import('./topUp/BankTransfer/WalletBankListScreen')),
    title: 'wallet.bankList.title',
  },
  WalletBankDetail: {
    screen: lazyScreen(() => import('./topUp/BankTransfer/WalletBankDetailScreen')),
    title: 'wallet.bankDetail.title',
  },
  WalletTopUp: {
    screen: lazyScreen(() => import('./topUp/WalletTopUp/WalletTopUpScreen')),
    title: 'wallet.home.title',
    params: { backIconSource: 'alt_arrow_left', backIconColor: 'brand-red' },
  },
  WalletCardList: {
    screen: lazyScreen(() => import('./cards/WalletCardList/WalletCardListScreen')),
    title: 'wallet.cardList.title',
    params: { backIconSource: 'clear' },
    options: fromBottom,
  },
  WalletCardDetails: {
    screen: lazyScreen(() => import('./cards/WalletCardDetails/WalletCardDetailsScreen')),
    title: 'wallet.cardDetails.title',
    options: fromBottom,
  },
  WalletVeskopayCardDetails: {
    screen: lazyScreen(() => import('./cards/VirtualCard/WalletVeskopayCardDetailsScreen')),
    title: 'wallet.cardDetails.title',
    options: fromBottom,
  },
  WalletBankVerification: {
    screen: lazyScreen(() => import('./cards/WalletAddCard/WalletBankVerificationScreen')),
    params: { backIconSource: 'clear' },
    title: 'checkout.threed.secure',
    options: fastFromBottom,
  },
  WalletVirtualTransactionLimit: {
    screen: lazyScreen(() => import('./cards/VirtualCard/WalletVirtualTransactionLimitScreen')),
    title: 'wallet.virtual.transactionLimit.title',
  },
  WalletAutomaticInstruction: {
    screen: lazyScreen(
      () => import('./topUp/AutomaticInstruction/WalletAutomaticInstructionScreen'),
    ),
    title: 'wallet.automaticInstruction.title',
  },
  WalletCreateAutomaticInstruction: {
    screen: lazyScreen(
      () => import('./topUp/AutomaticInstruction/WalletCreateAutomaticInstructionScreen'),
    ),
    title: 'wallet.automaticInstruction.title',
  },
  WalletQrCode: {
    screen: lazyScreen(() => import('./qrCode/WalletQrCode/WalletQrCodeScreen')),
    title: 'wallet.qrcode.title',
  },
  WalletQrOrderComplete: {
    screen: lazyScreen(() => import('./qrCode/WalletQrOrderComplete/WalletQrOrderCompleteScreen')),
    title: 'wallet.qr.order.complate.title',
  },
  WalletIntraContact: {
    screen: lazyScreen(() => import('./transfer/WalletIntraContact/WalletIntraContactScreen')),
    title: 'wallet.intra.contact.title',
  },
  WalletIntraMoney: {
    screen: lazyScreen(() => import('./transfer/WalletIntraMoney/WalletIntraMoneyScreen')),
    title: 'wallet.intra.money.title',
  },
  WalletIntraSummary: {
    screen: lazyScreen(() => import('./transfer/WalletIntraSummary/WalletIntraSummaryScreen')),
    title: 'wallet.intra.summary.title',
  },
  WalletIntraResult: {
    screen: lazyScreen(() => import('./transfer/WalletIntraResult/WalletIntraResultScreen')),
    title: 'wallet.intra.result.title',
  },
  WalletIntraOnboarding: {
    screen: lazyScreen(
      () => import('./transfer/WalletIntraOnboarding/WalletIntraOnboardingScreen'),
    ),
    params: { isDefaultHeader: false },
  },
  WalletMoneyDemand: {
    screen: lazyScreen(() => import('./transfer/WalletMoneyDemand/WalletMoneyDemandScreen')),
    title: 'wallet.money.demand',
  },
  WalletRequestMoney: {
    screen: lazyScreen(() => import('./transfer/WalletRequestMoney/WalletRequestMoneyScreen')),
    title: 'wallet.request.money',
  },
  WalletTransactionApproval: {
    screen: lazyScreen(
      () => import('./transfer/WalletTransactionApproval/WalletTransactionApprovalScreen'),
    ),
    title: 'wallet.transaction.approve',
  },
};

/** The wallet's own tabs. */
export const walletTabScreens = {
  WalletHome: lazyScreen(() => import('./home/WalletHome/WalletHomeScreen')),
  WalletCampaigns: lazyScreen(() => import('./home/WalletCampaigns/WalletCampaignsScreen')),
  WalletMyCards: lazyScreen(() => import('./cards/WalletMyCards/WalletMyCardsScreen')),
  WalletPayWithQr: walletRoutes.WalletQrCode.screen,
};
