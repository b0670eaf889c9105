import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';

import { useFavoriteRestaurant } from './data/favouriteRestaurant';
import type { Store } from './data/store';

/** What the heart of a restaurant's card does: it counts for the channel that the card acts for. */
export function useHeartPress() {
  const { deliverySalesChannelId, pickupSalesChannelId } = useSalesChannelId();
  const { toggleFavorite } = useFavoriteRestaurant();

  return ({ id, isFavorite }: Store, cardMerchant: Merchant) =>
    toggleFavorite(
      id,
      isFavorite,
      cardMerchant === MerchantEnum.Delivery ? deliverySalesChannelId : pickupSalesChannelId,
    );
}
