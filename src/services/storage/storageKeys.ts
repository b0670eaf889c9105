/** The names under which the app keeps things on the device. They outlive updates: never rename a value. */
export const StorageKeyEnum = {
  PhoneNumber: 'PhoneNumber',
  Token: 'Token',
  RefreshToken: 'RefreshToken',
  IsLoggedIn: 'IsLoggedIn',
  User: 'User',
  Profile: 'Profile',
  SalesChannelIds: 'SalesChannelIds',
  MasterpassPopupShown: 'MasterpassPopupShown',
  UserId: 'UserId',
  WalletBalance: 'WalletBalance',
  WalletIntraOnboarding: 'WalletIntraOnboarding',
  sentEmailVerification: 'sentEmailVerification',
  emailVerified: 'emailVerified',
  isNotFirstDownload: 'isNotFirstDownload',
  sentEmailVerificationDate: 'sentEmailVerificationDate',
  WalletCampaignCount: 'WalletCampaignCount',
  NotificationPermission: 'NotificationPermission',
  TimerUserInformationScreen: 'TimerUserInformationScreen',
  TimerSettingsScreen: 'TimerSettingsScreen',
  QrCampaignTimer: 'QrCampaignTimer',
  SessionId: 'SessionId',
  DSRecommenderItems: 'DSRecommenderItems',
  TimerOtpScreen: 'TimerOtpScreen',
  ClosedBasketHints: 'ClosedBasketHints',
  PaidAtNetwork: 'PaidAtNetwork',
  NetworkAskedAt: 'NetworkAskedAt',
  RestartedAt: 'RestartedAt',
  SentOrder: 'SentOrder',
  SentTransfer: 'SentTransfer',
} as const;

/** Flags that stand beside the table under names of their own. */
export const ONBOARDING_SHOWN_KEY = 'isShowedOnboarding';
export const WALLET_ONBOARDING_SHOWN_KEY = 'isShowedWalletOnboarding';
export const NOTIFICATION_PERMISSION_FROM_SETTINGS_KEY = 'NotificationPermissionComingFromSettings';
export const SELECTED_CARD_KEY = 'selectedCardId';

/**
 * What speaks of the user who is signed in, and goes with them. What waits for their return is kept by `keptForUser`, but
 * for `WalletBalance`, which says whose wallet it is.
 */
export const KEYS_OF_USER: string[] = [
  StorageKeyEnum.Token,
  StorageKeyEnum.RefreshToken,
  StorageKeyEnum.PhoneNumber,
  StorageKeyEnum.UserId,
  StorageKeyEnum.sentEmailVerification,
  StorageKeyEnum.sentEmailVerificationDate,
  StorageKeyEnum.TimerUserInformationScreen,
  StorageKeyEnum.QrCampaignTimer,
  SELECTED_CARD_KEY,
];

const SECRET_KEYS: string[] = [
  StorageKeyEnum.Token,
  StorageKeyEnum.RefreshToken,
  StorageKeyEnum.PaidAtNetwork,
];

/** Kept in the platform's secure storage, and never written to a log with its value. */
export const isSecretKey = (key: string): boolean => SECRET_KEYS.includes(key);

export const secretKeys = (): string[] => [...SECRET_KEYS];
