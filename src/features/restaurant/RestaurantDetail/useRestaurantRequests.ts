import { useAddress } from '#/features/address/useAddress';
import {
  CampaignAndCouponsFromPageEnums,
  useGetCustomerCampaignQuery,
} from '#/features/campaigns/data/campaign';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { useRestaurantDetailCatalogQuery } from '../data/storeCatalog';
import { useRestaurantDetailQuery } from '../data/storeDetail';

interface RestaurantParameters {
  storeId?: string;
  brandId?: string;
}

/** What the page asks about the restaurant, all for one channel and one place. */
export function useRestaurantRequests({ storeId, brandId }: RestaurantParameters) {
  const { location } = useAddress();
  const { salesChannelId, deliverySalesChannelId } = useSalesChannelId();
  const channel = salesChannelId ?? deliverySalesChannelId;
  const request = { brandId, storeId, salesChannelId: channel, ...location };

  const detail = useRestaurantDetailQuery(request);
  const catalog = useRestaurantDetailCatalogQuery(request);

  const { id, brandInfo } = detail.data ?? {};
  const campaigns = useGetCustomerCampaignQuery(
    {
      filterType: 3,
      brandStoreInfos: [{ brandId: brandInfo?.brandId, stores: [{ id }] }],
      salesChannelId: channel,
      isStoreSpecific: true,
    },
    Boolean(id && brandInfo?.brandId),
    // Restaurants of one brand have campaigns of their own.
    `${CampaignAndCouponsFromPageEnums.RestaurantDetail} ${id}`,
  );

  return { channel, location, detail, catalog, campaigns };
}
