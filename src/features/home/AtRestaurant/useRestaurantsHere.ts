import { useAddress } from '#/features/address/useAddress';
import { restaurantList } from '#/features/discovery/data/restaurantLists';
import { SlugEnum, type Store } from '#/features/discovery/data/store';
import { MerchantEnum } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAnswer } from '#/services/http/answerQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';

/** The restaurants at which somebody stands who wants to collect an order. */
function useList() {
  const { location } = useAddress();
  const { salesChannelId } = useSalesChannelId();
  const list = restaurantList({
    slug: SlugEnum.atStores,
    params: { ...location, salesChannelId },
    queryKeys: [MerchantEnum.Pickup],
  });
  return { list, canAsk: Boolean(salesChannelId && location) };
}

/** Asks for them. */
export function useRestaurantsHere(enabled: boolean): Store[] {
  const { list, canAsk } = useList();
  return useFetchByQuery({ ...list, enabled: enabled && canAsk }).data ?? NONE;
}

/** Those that were found. */
export const useFoundRestaurants = (): Store[] => useAnswer(useList().list) ?? NONE;

const NONE: Store[] = [];
