import { fullstoryEvent } from '#/analytics/fullstory';

/** A row of a history was pressed; `activityType` is the text that it shows. */
export const walletActivitiesClickEvent = (page: string, activityType: string): void =>
  fullstoryEvent('w_activity_click', { page, activity_type: activityType });
