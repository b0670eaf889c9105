/*
 * Maps what happens on the wallet's home to named analytics events. All of them go to
 * fullstoryEvent; sending money and choosing a featured campaign are reported through logEvent as
 * well.
 */
import { fullstoryEvent } from '#/analytics/fullstory';
import { logEvent } from '#/platform/eventAnalytics';

import { KYCStatus } from '../data/walletEnums';

const HOME = 'WalletHome';

interface HomeView {
  accountNumber?: string;
  walletBalance?: number;
  veskoMoneyBalance?: number;
  /** How many of them the page shows. */
  activityCount: number;
  kycLevel: KYCStatus;
}

/**
 * The level itself isn't sent, only whether it has reached FundedAccount. The comparison relies on
 * the levels being ordered numbers.
 */
export const viewHomeEvent = (view: HomeView): void =>
  fullstoryEvent('w_homepage_view', {
    account_number: view.accountNumber,
    wallet_balance: view.walletBalance,
    veskomoney_balance: view.veskoMoneyBalance,
    account_activities: view.activityCount,
    account_verified: view.kycLevel >= KYCStatus.FundedAccount,
  });

/**
 * The default covers a count that hasn't been answered yet, so that case is reported as 0, just
 * like a true zero. The balances below work the same way.
 */
export const clickNotificationEvent = (count = 0): void =>
  fullstoryEvent('w_notification_icon_click', { page: HOME, notification_count: count });

export const clickProfileEvent = (): void => fullstoryEvent('w_profile_icon_click', { page: HOME });

export const clickTopupEvent = (balance = 0): void =>
  fullstoryEvent('w_top_up_click', { wallet_balance: balance, page: HOME });

/**
 * One press gives two events, and only the first carries the balance.
 */
export function clickSendMoneyEvent(balance = 0): void {
  fullstoryEvent('w_send_click', { wallet_balance: balance, page: HOME });
  logEvent('wallet_send_money', { step: 'button_click' });
}

// From here on `page` names where the press leads.

export const clickVeskoMoneyEvent = (balance = 0): void =>
  fullstoryEvent('w_veskomoney_click', { veskomoney_balance: balance, page: 'WalletVeskoMoney' });

export const clickActivitiesAllEvent = (): void =>
  fullstoryEvent('w_activities_all_click', { page: 'WalletActivities' });

export const clickCampaignsAllEvent = (): void =>
  fullstoryEvent('w_campaigns_all_click', { page: 'WalletCampaigns' });

export function clickFeaturedCampaignEvent(name: string, index: number): void {
  fullstoryEvent('w_featured_campaign_click', {
    page: 'WalletCampaignDetail',
    campaign_name: name,
    campaign_index: index,
  });
  logEvent('wallet_select_promotion', { campaing_index: index });
}

/**
 * The status is divided by ten to give the step: a status of 20 would be sent as 2.
 */
export const clickVerifyAccountEvent = (kycStatus: KYCStatus): void =>
  fullstoryEvent('w_verify_account_click', { page: HOME, verified_step: kycStatus / 10 });
