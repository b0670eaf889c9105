import type { Store } from '#/features/discovery/data/store';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Campaign } from '../data/campaign';

/** A campaign's page knows the nearest ones only. */
const NEAREST = 10;

/** Which of the brands' restaurants around the user take part in a channel. */
export function restaurantsOfCampaign(
  { deliveryInfo, pickupInfo }: Campaign,
  merchant: Merchant,
  around: Store[],
): Store[] {
  const info = merchant === MerchantEnum.Delivery ? deliveryInfo : pickupInfo;
  if (!info) return [];
  const { storeIds = [] } = info;
  return around
    .slice(0, NEAREST)
    .filter(({ id }) => storeIds.length === 0 || storeIds.includes(id));
}
