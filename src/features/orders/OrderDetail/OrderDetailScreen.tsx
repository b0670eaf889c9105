import { useAddress } from '#/features/address/useAddress';
import { useFavoriteRestaurant } from '#/features/discovery/data/favouriteRestaurant';
import { ChatBot } from '#/features/support/ChatBot';
import { liveSupportClickEvent } from '#/features/profile/events';
import { useTranslate } from '#/i18n/translate';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { QueryView } from '#/ui/Query/QueryView';
import { useRefreshing } from '#/ui/RefreshControl/useRefreshing';
import { useReportInFront } from '#/ui/Screen/useReportInFront';
import { usePageChannel } from '#/ui/Screen/usePageChannel';
import { useScreen } from '#/ui/Screen/useScreen';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';

import { type Order, useOrderDetailQuery } from '../data/order';
import {
  orderDetailPageViewEvent,
  repeatOrderButtonClickEvent,
  restaurantSelectedEventForOrderScreen,
} from '../events';
import { useFreshOrders } from '../useFreshOrders';
import { useRepeatOrder } from '../useRepeatOrder';
import { HelpLink, isHelped } from './HelpLink';
import { OrderDetailView } from './OrderDetailView';
import { useCancelOrder } from './useCancelOrder';

const PAGE = 'Order Detail Page';

/** A link to another order reuses the page that is open: each order begins anew. */
export function OrderDetailScreen() {
  const { params } = useScreen<'OrderDetail'>();
  return <OrderPage key={params.orderId} />;
}

function OrderPage() {
  const t = useTranslate();
  const { navigation, params } = useScreen<'OrderDetail'>();
  const { location, pickupAddressData } = useAddress();
  const merchant = useGetMerchant();
  const own = [MerchantEnum.Delivery, MerchantEnum.Pickup].find((one) => one === params.merchant);
  usePageChannel(own);
  const { salesChannelId } = useSalesChannelId();
  const query = useOrderDetailQuery({
    id: params.orderId,
    merchant: params.merchant,
    // The first look goes out before the app is in the order's channel.
    ...((own === MerchantEnum.Pickup && pickupAddressData?.location) || location),
  });
  const { data: order, isFetching, isError, refetch } = query;
  const [isRefreshing, startRefreshing] = useRefreshing(isFetching);
  const freshen = useFreshOrders();
  useWhenSeenAgain(() => void freshen(query));

  useReportInFront(isFetching ? undefined : 'view', () =>
    orderDetailPageViewEvent(merchant, order),
  );

  // Links and the courier's page lie on no list of orders: the tabs take their place.
  const isFromList = params.salesChannelCode !== undefined;
  const openOrders = () =>
    navigation.popTo('MainTab', { screen: 'Orders', params: { salesChannelId } });

  const openLiveSupport = () => {
    liveSupportClickEvent(merchant, 'Order Detail Screen');
    ChatBot.show();
  };
  useHeader({
    title: t('orderDetail.title'),
    onPressGoBack: isFromList ? undefined : openOrders,
    // Without it the title has more room.
    middleRight: isHelped(order?.statusInfo?.status) && <HelpLink onPress={openLiveSupport} />,
  });

  // Nobody waits for what the page asks by itself.
  const isAwaited = isFetching && (isRefreshing || !order);
  return (
    <QueryView query={{ data: order, isFetching: isAwaited, isError, refetch }}>
      {(shown) => (
        <LoadedOrder
          order={shown}
          isRefreshing={isRefreshing}
          onRefresh={() => {
            startRefreshing();
            void freshen(query);
          }}
          onPressClose={isFromList ? () => navigation.goBack() : openOrders}
        />
      )}
    </QueryView>
  );
}

interface LoadedOrderProps {
  order: Order;
  isRefreshing: boolean;
  onRefresh: () => void;
  onPressClose: () => void;
}

function LoadedOrder({ order, ...page }: LoadedOrderProps) {
  const { navigation } = useScreen<'OrderDetail'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { toggleFavorite } = useFavoriteRestaurant();
  const { repeatOrder } = useRepeatOrder();
  const cancel = useCancelOrder(order);
  const { id: storeId, isFavorite } = order.storeInfo ?? {};

  const openRestaurant = () => {
    restaurantSelectedEventForOrderScreen(merchant, order, null, PAGE, isLoggedIn, 0);
    if (storeId) navigation.navigate('RestaurantDetail', { storeId });
  };

  return (
    <OrderDetailView
      {...page}
      order={order}
      merchant={merchant}
      onPressRestaurant={openRestaurant}
      onPressHeart={() => storeId && toggleFavorite(storeId, isFavorite)}
      onPressRepeatOrder={() => {
        repeatOrderButtonClickEvent(merchant, PAGE, order);
        void repeatOrder(order);
      }}
      onPressCancel={cancel}
    />
  );
}
