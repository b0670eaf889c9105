/*
 * Gathers the queries behind a restaurant's page and hands their results back together. Detail and
 * catalogue share one request object, so both always ask for the same channel and place. Campaigns
 * need ids from the detail's answer and therefore follow it, while the last order can start at
 * once if the caller already knows the store.
 */
import { useAddress } from '#/features/address/useAddress';
import {
  CampaignAndCouponsFromPageEnums,
  useGetCustomerCampaignQuery,
} from '#/features/campaigns/data/campaign';
import { useLastOrderQuery } from '#/features/orders/data/orderLists';
import { MerchantOrderOperationTypeEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { OrderParameterType } from '#/services/enums/orderEnums';
import { useAuthContext } from '#/services/session/auth.context';

import { useRestaurantDetailCatalogQuery } from '../data/storeCatalog';
import { useRestaurantDetailQuery } from '../data/storeDetail';

interface RestaurantParameters {
  storeId?: string;
  brandId?: string;
}

/** What the page asks about the restaurant, all for one channel and one place. */
export function useRestaurantRequests({ storeId, brandId }: RestaurantParameters) {
  const { isLoggedIn } = useAuthContext();
  const { location } = useAddress();
  const channelIds = useSalesChannelId();
  // The delivery channel stands in only when the first id is null or undefined.
  const salesChannelId = channelIds.salesChannelId ?? channelIds.deliverySalesChannelId;
  const request = { brandId, storeId, salesChannelId, ...location };

  const detail = useRestaurantDetailQuery(request);
  const catalog = useRestaurantDetailCatalogQuery(request);

  // Both are undefined until the detail has come, which keeps the campaign query switched off
  // through its Boolean condition.
  const { id, brandInfo } = detail.data ?? {};
  const campaigns = useGetCustomerCampaignQuery(
    {
      filterType: 3,
      brandStoreInfos: [{ brandId: brandInfo?.brandId, stores: [{ id }] }],
      salesChannelId,
      isStoreSpecific: true,
    },
    Boolean(id && brandInfo?.brandId),
    // Restaurants of one brand have campaigns of their own.
    `${CampaignAndCouponsFromPageEnums.RestaurantDetail} ${id}`,
  );

  // A storeId that was passed in goes before the loaded one. Given only a brandId, the query stays
  // off until the detail supplies an id, and it stays off for anybody not logged in.
  const lastOrder = useLastOrderQuery(
    storeId ?? id,
    {
      sortAscending: true,
      totalPageCount: 1,
      pageSize: 1,
      channel: MerchantOrderOperationTypeEnum[useGetMerchant()],
      orderParameterType: OrderParameterType.Last,
    },
    Boolean(isLoggedIn && (storeId ?? id)),
  );

  return { salesChannelId, location, detail, catalog, campaigns, lastOrder };
}
