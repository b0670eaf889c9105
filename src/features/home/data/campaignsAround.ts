import type { CustomerCampaignRequest } from '#/features/campaigns/data/campaign';
import type { ListScope } from '#/features/discovery/data/restaurantLists';
import type { Merchant } from '#/services/channel/merchant';

import { getCampaignChannelFilter } from '../rules/getCampaignChannelFilter';

/** Asks for everything that the user can use in a channel around a place. */
export const campaignsAround = (
  merchant: Merchant,
  { latitude, longitude, salesChannelId }: ListScope,
): CustomerCampaignRequest => ({
  ...(salesChannelId && { salesChannelId }),
  campaignChannelFilter: getCampaignChannelFilter(merchant, 'All'),
  filterType: 3,
  latitude,
  longitude,
});
