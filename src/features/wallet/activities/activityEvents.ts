import { fullstoryEvent } from '#/analytics/fullstory';

export const walletActivitiesPageViewEvent = (activityType: 'wallet' | 'veskoMoney'): void =>
  fullstoryEvent('w_activities_page_view', { activityType });

interface AppliedFilter {
  /** The wallet's alone: the name of the tab, and the bounds as they are stored. */
  processType?: string;
  minAmount?: number | '';
  maxAmount?: number | '';
  /** Loyalty money alone: the name of the chosen kind. */
  veskoMoneyType?: string;
  hasRows: boolean;
}

export const walletActivitiesFilterAppliedEvent = (filter: AppliedFilter): void =>
  fullstoryEvent('w_activity_filter_applied', {
    process_type: filter.processType,
    min_amount_range: filter.minAmount,
    max_amount_range: filter.maxAmount,
    veskomoney_type: filter.veskoMoneyType,
    filter_result: filter.hasRows,
  });

export const walletActivitiesFilterAgainEvent = (page: string): void =>
  fullstoryEvent('w_activity_filter_again', { page });

/** A row of a history was pressed; `activityType` is the text that it shows. */
export const walletActivitiesClickEvent = (page: string, activityType: string): void =>
  fullstoryEvent('w_activity_click', { page, activity_type: activityType });

export const sendReceiptClickEvent = (activityType: string): void =>
  fullstoryEvent('w_send_receipt_click', {
    page: 'WalletActivitiesDetail',
    activity_type: activityType,
  });

const RECEIPT = 'WalletReceipt';

export const receiptViewEvent = (activityType: string): void =>
  fullstoryEvent('w_receipt_view', { page: RECEIPT, activity_type: activityType });

export const receiptSharedEvent = (activityType: string): void =>
  fullstoryEvent('w_receipt_shared', { page: RECEIPT, activity_type: activityType });
