/**
 * What a build is set up with. The bundler writes each value into the code, so every variable has to be
 * named here in full. README.md explains them.
 */
export const env = {
  /** "PROD" in production, empty for the component catalogue, any other name for the app in development. */
  ENV: process.env.EXPO_PUBLIC_ENV ?? '',
  BASE_URL: process.env.EXPO_PUBLIC_BASE_URL ?? '',
  TENANT_ID: process.env.EXPO_PUBLIC_TENANT_ID ?? '',
  LOGGER: process.env.EXPO_PUBLIC_LOGGER === 'true',
  APP_PREFIX_URL: process.env.EXPO_PUBLIC_APP_PREFIX_URL ?? '',
  MASTERPASS_TERMINAL_GROUP_ID: process.env.EXPO_PUBLIC_MASTERPASS_TERMINAL_GROUP_ID ?? '',
  MASTERPASS_MERCHANT_ID: process.env.EXPO_PUBLIC_MASTERPASS_MERCHANT_ID ?? '',
  MASTERPASS_URL: process.env.EXPO_PUBLIC_MASTERPASS_URL ?? '',
  ADJUST_TOKEN: process.env.EXPO_PUBLIC_ADJUST_TOKEN ?? '',
  INSIDER_PARTNER_NAME: process.env.EXPO_PUBLIC_INSIDER_PARTNER_NAME ?? '',
  INSIDER_APP_GROUP: process.env.EXPO_PUBLIC_INSIDER_APP_GROUP ?? '',
  /** The chat server's hub, and what it calls this app's chats. */
  CHAT_BOT_URL: process.env.EXPO_PUBLIC_CHAT_BOT_URL ?? '',
  CHAT_BOT_CHANNEL: process.env.EXPO_PUBLIC_CHAT_BOT_CHANNEL ?? '',
  /** Google's name for the operator's web site. Android gives no proof of a sign-in without it. */
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? '',
  CRASH_REPORT_DSN: process.env.EXPO_PUBLIC_CRASH_REPORT_DSN ?? '',
  /** The web site's root address, whose links open the app too. */
  WEB_SITE_URL: process.env.EXPO_PUBLIC_WEB_SITE_URL ?? '',
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL ?? '',
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL ?? '',
  /** Where the pictures of the wallet's campaigns lie, ending with "/". */
  CONTENT_URL: process.env.EXPO_PUBLIC_CONTENT_URL ?? '',
  /** The web page that shows the way between two places on a map. */
  DIRECTIONS_URL: process.env.EXPO_PUBLIC_DIRECTIONS_URL ?? '',
  /** Where people write to have a deleted wallet activated again. */
  DATA_PROTECTION_EMAIL: process.env.EXPO_PUBLIC_DATA_PROTECTION_EMAIL ?? '',
  /** The short link that an invitation ends with. */
  DOWNLOAD_LINK: process.env.EXPO_PUBLIC_DOWNLOAD_LINK ?? '',
  /** What the wallet's receipts show of the company that runs it: a picture's address, and two texts. */
  RECEIPT_LOGO_URL: process.env.EXPO_PUBLIC_RECEIPT_LOGO_URL ?? '',
  RECEIPT_OWNER: process.env.EXPO_PUBLIC_RECEIPT_OWNER ?? '',
  RECEIPT_ADDRESS: process.env.EXPO_PUBLIC_RECEIPT_ADDRESS ?? '',
  /** The operator's legal notices, in Turkish. */
  PAYMENT_SERVICES_NOTICE: process.env.EXPO_PUBLIC_PAYMENT_SERVICES_NOTICE ?? '',
  COMMERCIAL_MESSAGES_NOTICE: process.env.EXPO_PUBLIC_COMMERCIAL_MESSAGES_NOTICE ?? '',
  PROFILE_CONSENT_NOTICE: process.env.EXPO_PUBLIC_PROFILE_CONSENT_NOTICE ?? '',
  DATA_RETENTION_NOTICE: process.env.EXPO_PUBLIC_DATA_RETENTION_NOTICE ?? '',
};

export const isProduction = env.ENV === 'PROD';
