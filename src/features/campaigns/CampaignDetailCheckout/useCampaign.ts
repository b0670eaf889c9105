/*
 * Loads a campaign and what depends on it in a chain of three queries: the campaign by its id,
 * then the restaurants of its brands around the user, then its products in those restaurants. Each
 * step takes its input from the result of the one before. The campaign is asked for on the channel
 * the page was opened with, while restaurants and products use the current channel. Callers get
 * the first two queries as well, for their error and fetching states.
 */
import { useAddress } from '#/features/address/useAddress';
import { useGetRestaurantsByBrandIdQuery } from '#/features/discovery/data/restaurantLists';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';

import {
  useGetCampaignProductMultiStoresQuery,
  useGetCustomerCampaignQuery,
} from '../data/campaign';
import { channelOfCampaign } from '../rules/channelOfOffer';
import { restaurantsOfCampaign } from '../rules/restaurantsOfCampaign';
import { useOpeningChannel } from '../useOpeningChannel';

/** One campaign, where it counts around the user, and what it is about. */
export function useCampaign() {
  const { campaignId } = useScreen<'CampaignDetailCheckout'>().params;
  const merchant = useGetMerchant();
  // May be undefined. Spreading it then adds nothing to the campaign request, which still runs,
  // whereas the restaurant query waits for a location.
  const { location } = useAddress();
  const { salesChannelId, qrSalesChannelId } = useSalesChannelId();
  const opened = useOpeningChannel();
  const asked = useSalesChannelId(opened);

  const query = useGetCustomerCampaignQuery(
    {
      ...location,
      salesChannelId: asked.salesChannelId,
      ids: campaignId === undefined ? [] : [campaignId],
    },
    campaignId !== undefined,
  );
  // At most one id is asked for, so the first entry is the campaign.
  const campaign = query.data?.pages[0];
  // Before any channel is chosen, the campaign chooses it.
  const own = campaign && channelOfCampaign(campaign, qrSalesChannelId);
  // Only a page opened under Split takes its channel from the campaign; otherwise undefined is
  // passed.
  usePageChannel(opened === MerchantEnum.Split ? own : undefined);
  const { brandProducts = [] } = campaign ?? {};

  // Brands without an id are dropped by the flatMap: ids 5, none and 8 become [5, 8]. The last
  // argument holds the query back until both the campaign and a location are there.
  const around = useGetRestaurantsByBrandIdQuery(
    {
      ...location,
      salesChannelId,
      brandIds: brandProducts.flatMap(({ brandId }) => brandId ?? []),
    },
    campaign !== undefined && location !== undefined,
  );
  // Stays undefined until both the campaign and the restaurant data have arrived. An empty array
  // means something else: the search is done and found none. The main button relies on this
  // difference.
  const restaurants =
    campaign && around.data && restaurantsOfCampaign(campaign, merchant, around.data.pages);

  // The store ids are undefined as long as the restaurants are, and the products of all brands are
  // merged into one list of ids.
  const productsQuery = useGetCampaignProductMultiStoresQuery({
    productIds: brandProducts.flatMap(({ productIds }) => productIds ?? []),
    storeIds: restaurants?.map(({ id }) => id),
    salesChannelId,
  });

  return {
    query,
    campaign,
    /** Absent until they have been asked for. */
    restaurants,
    around,
    products: productsQuery.data?.products ?? [],
    isWaiting: query.isFetching || around.isFetching || productsQuery.isFetching,
  };
}
