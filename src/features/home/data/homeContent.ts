import { campaignKeyOf } from '#/features/campaigns/data/campaign';
import { type UserGamification, yummyGiftKeyFactory } from '#/features/campaigns/data/gamification';
import { kitchenKeyFactory } from '#/features/discovery/data/commerceArea';
import { restaurantKeyFactory } from '#/features/discovery/data/restaurantKeyFactory';
import { SlugEnum } from '#/features/discovery/data/store';
import { orderKeyFactory } from '#/features/orders/data/orderKeyFactory';
import type { Position } from '#/platform/position.types';
import { type Merchant, MerchantChannelEnum } from '#/services/channel/merchant';
import { queryClient } from '#/services/query/queryClient';

import { campaignsAround } from './campaignsAround';

interface HomePlace {
  merchant: Merchant;
  salesChannelId?: string;
  location?: Position;
}

/** The lists of a home that hold restaurants without saying where: each of them counts for itself. */
const NAMED_LISTS = [
  SlugEnum.restaurantsGetByLocation,
  SlugEnum.popularRestaurants,
  SlugEnum.serviceFeeRestaurant,
  SlugEnum.nearestRestaurant,
  SlugEnum.gourmetRestaurants,
  SlugEnum.restaurantsWithQr,
  SlugEnum.fastDelivery,
];

/**
 * Whether the lists of a home have found anything at its place. Absent while nobody can tell: an empty home is only
 * empty once the list of all restaurants says so.
 */
export function readHasContent({ merchant, salesChannelId, location }: HomePlace) {
  const scope = { ...location, salesChannelId };
  const channelNumbers = MerchantChannelEnum[merchant];
  const allRestaurants = restaurantKeyFactory.getRestaurantsWithPagination({ salesChannelId });
  const lists = [
    allRestaurants,
    ...NAMED_LISTS.map((slug) => restaurantKeyFactory.getRestaurants(slug, [merchant])),
    restaurantKeyFactory.getDiscoveryRestaurantsWithoutPagination(
      SlugEnum.discoveryRestaurant,
      scope,
    ),
    campaignKeyOf(campaignsAround(merchant, scope)),
    kitchenKeyFactory.getKitchenByLocation(scope),
    orderKeyFactory.getPreviousOrders(channelNumbers),
    orderKeyFactory.getActiveOrders(channelNumbers),
  ];
  if (lists.some(hasEntries) || hasGifts(salesChannelId)) return true;
  return queryClient.getQueryState(allRestaurants)?.status === 'success' ? false : undefined;
}

interface Answer {
  data?: unknown;
  /** Of a list that comes page by page. */
  pages?: Answer[];
}

function hasEntries(queryKey: readonly unknown[]): boolean {
  const answer = queryClient.getQueryData<Answer>(queryKey);
  return [answer, ...(answer?.pages ?? [])].some(
    (page) => Array.isArray(page?.data) && page.data.length > 0,
  );
}

const hasGifts = (salesChannelId?: string) =>
  Boolean(
    queryClient.getQueryData<{ data?: UserGamification }>(
      yummyGiftKeyFactory.getUserGamification(salesChannelId),
    )?.data?.yummyGifts?.length,
  );
