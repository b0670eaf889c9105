export interface Announcement {
  isActive?: boolean;
  /** The address of its icon, and its identity in the list. */
  url?: string;
  description: string;
}

interface LegalDocument {
  /** The document's code, one of `AppSettingsContrats`. */
  title: string;
  /** The document as HTML text. */
  description: string;
}

type BonusType = 'Constant' | 'Percentage';

/** What the operator has set up. Every block and field may be missing; readers have their own defaults. */
export interface AppSettings {
  generalSettings?: {
    isFullStoryActive?: boolean;
    appLoginPageImageUri?: string;
    isThirdPartyEntryAccessActive?: boolean;
    externalLoginInfo?: { apple?: boolean; google?: boolean; facebook?: boolean };
    canUserDeleteAccount?: boolean;
    isRewardCenterOpen?: boolean;
    friendInvitationText?: string;
    minimumBasketAmount?: number;
    suggestRecommendationInCart?: boolean;
    splitFirstText?: string;
    splitSecondText?: string;
    announcements?: Announcement[];
    eatToEarnBonusType?: BonusType;
  };
  delivery?: {
    app?: { isCourierTrackingActive?: boolean };
    generalInformation?: {
      maxPaymentAtDoorAmount?: number | string;
      announcements?: Announcement[];
      isEatEarnAvailable?: boolean;
      eatToEarnText?: string;
    };
  };
  pickup?: {
    pickupCampaignText?: string;
    announcements?: Announcement[];
    isEatEarnAvailable?: boolean;
    eatToEarnText?: string;
    eatToEarnBonusType?: BonusType;
  };
  wallet?: {
    walletSpendToEarnTexts?: { spendToEarnText: string }[];
    walletIncentives?: string;
  };
  contract?: { contracts?: LegalDocument[] };
}

/** The codes of the legal documents. */
export const AppSettingsContrats = {
  walletProgramText: 'mv-wallet-program-text',
  termOfUse: 'term-of-use',
  importantInformation: 'important-information',
  condOfParticipation: 'conditions-of-participation',
  membership: 'mv-membership-text',
  kvkkText: 'mv-kvkk-text',
  clarification: 'mv-clarification-text',
} as const;
