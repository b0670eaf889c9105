import { fullstoryEvent } from '#/analytics/fullstory';
import { prepareChannelInfoParamsForEvents } from '#/analytics/parameters/channel';
import { logEvent } from '#/platform/eventAnalytics';
import type { Merchant } from '#/services/channel/merchant';

// Taking an offer away again

export const removePromotionEvent = (
  promotionType: 'Campaign' | 'Coupon',
  merchant: Merchant,
  page: string,
): void =>
  fullstoryEvent('remove_promotion', {
    ...prepareChannelInfoParamsForEvents(merchant, undefined, page),
    promotion_type: promotionType,
  });

export const campaignRemoveEvent = (
  merchant: Merchant,
  isLoggedIn: boolean | undefined,
  page: string,
  name: string | undefined,
): void =>
  logEvent('campaing_remove', {
    ...prepareChannelInfoParamsForEvents(merchant, isLoggedIn, page),
    name,
  });
