import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useRefreshTurn } from '#/features/home/data/refreshTurn';
import type { WidgetProps } from '#/features/home/Widget/widgetProps';
import { useTranslate } from '#/i18n/translate';
import { setAnalyticsUserProperties } from '#/platform/eventAnalytics';
import { MerchantChannelEnum } from '#/services/channel/merchant';
import { OrderParameterType } from '#/services/enums/orderEnums';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { CarouselHeader } from '#/ui/Carousel/CarouselHeader';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';

import { usePreviousOrdersQuery } from '../data/orderLists';
import { recentOrdersAllClickEvent } from '../events';
import { useRepeatOrder } from '../useRepeatOrder';
import { RecentOrders } from './RecentOrders';

/** What the user has ordered last, to have it again. */
export function RecentOrdersControlled({ merchant, salesChannelId, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn = false } = useAuthContext();
  const { repeatOrder } = useRepeatOrder();
  const query = usePreviousOrdersQuery({
    params: {
      channel: MerchantChannelEnum[merchant],
      orderParameterType: OrderParameterType.Widget,
      pageNo: 1,
      pageSize: 3,
      enabled: isLoggedIn,
    },
  });
  useRefreshTurn(turn, isLoggedIn ? query : undefined);
  // What was under way may have arrived.
  useWhenSeenAgain(() => {
    if (isLoggedIn) void query.refetch({ cancelRefetch: false });
  });

  const orders = (isLoggedIn && query.data) || [];
  const lastRestaurantId = orders.length > 0 ? (orders[0]?.storeInfo?.id ?? '') : undefined;
  useEffect(() => {
    if (lastRestaurantId !== undefined) {
      setAnalyticsUserProperties({ last_order_restaurant_id: lastRestaurantId });
    }
  }, [lastRestaurantId]);
  if (orders.length === 0) return null;

  const openAll = () => {
    recentOrdersAllClickEvent(merchant, currentRouteName(), isLoggedIn);
    navigation.navigate('MainTab', { screen: 'Orders' });
  };
  return (
    <Card>
      <CarouselHeader
        title={translate('split.recentOrders.title')}
        allText={translate('home.see-all')}
        onAllPress={salesChannelId ? openAll : undefined}
      />
      <View style={styles.rows}>
        <RecentOrders data={orders} onPressRepeatOrder={(order) => void repeatOrder(order)} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16 } });
