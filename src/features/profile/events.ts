import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

export const goWalletEventForFirebase = (
  merchant: Merchant,
  location: string,
  isLoggedIn?: boolean,
): void =>
  logEvent('go_wallet', { ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn), location });
