import { useIsFocused } from '@react-navigation/native';

import { useTranslate } from '#/i18n/translate';
import {
  currentMerchant,
  MerchantChannelEnum,
  MerchantEnum,
  useGetMerchant,
} from '#/services/channel/merchant';
import { OrderParameterType } from '#/services/enums/orderEnums';
import { useAuthContext } from '#/services/session/auth.context';
import { useHeader } from '#/ui/Header/useHeader';
import { useVeil } from '#/ui/Loading/veil';
import { useWhen } from '#/ui/Screen/useOnChange';
import { useScreen } from '#/ui/Screen/useScreen';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { ChannelToggle } from '#/ui/ToggleSwitch/ChannelToggle';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { Order } from '../data/order';
import { useActiveOrderQuery, usePreviousOrdersInfiniteScrollQuery } from '../data/orderLists';
import {
  myOrdersPageViewEvent,
  pastOrderClickEvent,
  placeOrderButtonClickEvent,
  repeatOrderButtonClickEvent,
  scoringButtonClickEvent,
  viewScoringButtonClickEvent,
} from '../events';
import { useFreshOrders } from '../useFreshOrders';
import { useRepeatOrder } from '../useRepeatOrder';
import { OrdersView } from './OrdersView';

const PAGE = 'Orders Page';

/** A tab, and a page of its own that the profile opens. */
export function OrdersScreen() {
  const { navigation, params } = useScreen<'ProfileOrders'>();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const { repeatOrder } = useRepeatOrder();
  const isFromSplit = params.fromScreen === MerchantEnum.Split;
  const shownMerchant = isFromSplit ? MerchantEnum.Delivery : merchant;
  useOrdersHeader(params.fromScreen);

  const { active, recent, isLoading, hasFailed, refetch } = useOrderLists();
  useVeil(isLoading);
  useWhenSeenAgain(refetch);

  const isFetched = active.isFetchedAfterMount && recent.isFetchedAfterMount;
  useWhen(useIsFocused() && isFetched, () =>
    myOrdersPageViewEvent(merchant, Array.isArray(active.data), recent.data !== undefined),
  );

  const open = ({ orderId = '', salesChannelCode }: Order) =>
    navigation.navigate('OrderDetail', {
      orderId,
      salesChannelCode,
      merchant: salesChannelCode ?? MerchantEnum.Delivery,
    });

  const rate = ({ isPointedV2, pointInfoV2, orderId = '', salesChannelCode }: Order) => {
    if (isPointedV2) {
      viewScoringButtonClickEvent(merchant);
      navigation.navigate('OrderRate', { pointInfo: pointInfoV2 });
    } else {
      scoringButtonClickEvent(merchant, isLoggedIn, PAGE);
      navigation.navigate('OrderReview', { orderId, salesChannelCode });
    }
  };

  if (isLoading) return null;
  if (hasFailed) return <FailedPage onRetry={refetch} />;
  return (
    <OrdersView
      activeOrders={active.data ?? null}
      recentOrders={recent.data?.pages ?? []}
      merchant={shownMerchant}
      hasNextPage={recent.hasNextPage}
      onEndReached={recent.fetchNextPage}
      isFetchingNextPage={recent.isFetchingNextPage}
      hasNextPageFailed={recent.isFetchNextPageError}
      onRefresh={refetch}
      isRefetching={active.isRefetching || recent.isRefetching}
      onPressActive={open}
      onPressRecent={(order) => {
        pastOrderClickEvent(merchant, order.statusInfo?.status, order.salesChannelName, PAGE);
        open(order);
      }}
      onRate={rate}
      onRepeatOrder={(order) => {
        repeatOrderButtonClickEvent(shownMerchant, 'Order Page', order);
        void repeatOrder(order);
      }}
      onPressOrder={() => {
        placeOrderButtonClickEvent(merchant);
        // The home page is always that of a channel.
        if (merchant === MerchantEnum.Split) currentMerchant.write(shownMerchant);
        navigation.navigate('MainTab', { screen: 'Home' });
      }}
    />
  );
}

/** What is ordered by QR code stands among the take-away orders; every other channel shows deliveries. */
function useOrderLists() {
  const { isLoggedIn } = useAuthContext();
  const isPickup = useGetMerchant() === MerchantEnum.Pickup;
  const shared = {
    channel: isPickup ? MerchantChannelEnum.Pickup : MerchantChannelEnum.Delivery,
    enabled: isLoggedIn === true,
  };
  const active = useActiveOrderQuery({
    params: { ...shared, orderParameterType: OrderParameterType.Active, pageNo: 1, pageSize: 150 },
  });
  const recent = usePreviousOrdersInfiniteScrollQuery({
    params: { ...shared, orderParameterType: OrderParameterType.Last, pageSize: 10 },
  });
  const hasFailed = [active, recent].some(({ data, isError }) => data === undefined && isError);
  const isLoading = active.isLoading || recent.isLoading;
  const freshen = useFreshOrders();
  const refetch = async () => {
    if (isLoggedIn) await freshen(active, recent);
  };
  return { active, recent, isLoading, hasFailed, refetch };
}

/** Whoever comes from the start page chooses here whose orders to see. */
function useOrdersHeader(fromScreen: string | undefined) {
  const t = useTranslate();
  const merchant = useGetMerchant();
  const { themeColor } = useTheme();
  const isFromSplit = fromScreen === MerchantEnum.Split;

  useHeader({
    title: t('orders.title'),
    isBack: fromScreen !== undefined,
    themeColor: isFromSplit ? 'brand-red' : themeColor,
    bottomMiddle: isFromSplit && (
      <ChannelToggle
        opposite
        isPickup={merchant === MerchantEnum.Pickup}
        onToggle={(isPickup) =>
          currentMerchant.write(isPickup ? MerchantEnum.Pickup : MerchantEnum.Delivery)
        }
      />
    ),
  });
}
