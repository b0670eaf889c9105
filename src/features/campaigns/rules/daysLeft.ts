import { translate } from '#/i18n/translate';
import { calculateDaysBetween } from '#/services/format/date';

import { isZero } from './isZero';

/** With fewer days left than this, an offer says how many. */
export const SHOWN_DAYS = 11;

/** "Son 3 Gün", for an offer that soon ends. */
export function lastDaysOfCampaign(endDate?: string): string | undefined {
  const days = endDate ? calculateDaysBetween(endDate) : NaN;
  if (!(days < SHOWN_DAYS)) return undefined;
  return translate('campaign.last.day', { day: isZero(days) ? '' : days });
}

/** The same for a coupon, which counts down to 0. */
export function lastDaysOfCoupon(expireDate?: string): string | undefined {
  const days = expireDate ? calculateDaysBetween(expireDate) : NaN;
  return days < SHOWN_DAYS ? `Son ${days} Gün` : undefined;
}
