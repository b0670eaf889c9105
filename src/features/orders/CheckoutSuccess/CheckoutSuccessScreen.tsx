import { useAddress } from '#/features/address/useAddress';
import { useProfile } from '#/features/auth/data/profile';
import {
  insiderItemPurchased,
  orderSuccessScreenViewEvents,
} from '#/features/checkout/purchaseEvents';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { leaveForTabs } from '#/services/navigation/leaveForTabs';
import { useForAWhile } from '#/services/useForAWhile';
import { useVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';

import { useOrderDetailQuery } from '../data/order';
import { CheckoutSuccesView } from './CheckoutSuccesView';
import { useEndOfCheckout } from './useEndOfCheckout';

/** In milliseconds. */
const RETRY_AFTER = 5000;

/** So long the page waits for its details. That the order was placed is known without them. */
const PATIENCE = 1500;

/** Each order has a page of its own, also when it takes the place of the one before. */
export function CheckoutSuccessScreen() {
  const { params } = useScreen<'CheckoutSuccess'>();
  return <PlacedOrder key={params.orderId} orderId={params.orderId} />;
}

function PlacedOrder({ orderId }: { orderId: string }) {
  const { navigation } = useScreen<'CheckoutSuccess'>();
  const merchant = useGetMerchant();
  const { salesChannelId } = useSalesChannelId();
  const { location } = useAddress();
  const profile = useProfile();
  const { toggleFavorite } = useFavoriteRestaurant();

  const request = {
    id: orderId,
    merchant: merchant === MerchantEnum.Pickup ? 'pickup' : 'delivery',
    ...location,
  };
  const query = useOrderDetailQuery(request, RETRY_AFTER);
  const { data: order, isFetching, isFetchedAfterMount, refetch } = query;
  const isOpening = useForAWhile(isFetching && !isFetchedAfterMount, PATIENCE);
  useVeil(isOpening);
  // The connection may have gone in the moment of the order.
  useWhenSeenAgain(() => void refetch({ cancelRefetch: false }));
  useEndOfCheckout(order?.statusInfo?.description);

  useWhen(order !== undefined, () => {
    orderSuccessScreenViewEvents(merchant, true, order);
    insiderItemPurchased(merchant, order);
  });

  if (!order && isOpening) return null;
  const { id: storeId, isFavorite } = order?.storeInfo ?? {};
  return (
    <CheckoutSuccesView
      data={order}
      merchant={merchant}
      isWallet={profile?.isWallet === true}
      onPressBackOrder={() => leaveForTabs({ screen: 'Orders', params: { salesChannelId } })}
      onPressbackHome={() => leaveForTabs({ screen: 'Home' })}
      goRestaurantDetail={() => storeId && navigation.navigate('RestaurantDetail', { storeId })}
      onChangeIsFavoriteValue={() => storeId && toggleFavorite(storeId, isFavorite)}
    />
  );
}
