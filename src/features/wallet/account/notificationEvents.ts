import { fullstoryEvent } from '#/analytics/fullstory';

const PAGE = 'WalletNotifications';

export const walletNotificationsPageViewEvent = (count: number): void =>
  fullstoryEvent('w_notifications_page_view', { page: PAGE, notification_count: count });

export const walletNotificationClickEvent = (title?: string): void =>
  fullstoryEvent('w_notification_click', { page: PAGE, notification_content: title });

export const walletNotificationDeletedEvent = (areAllDeleted: boolean): void =>
  fullstoryEvent('w_notification_deleted', {
    page: PAGE,
    notifications_all_deleted: areAllDeleted,
  });
