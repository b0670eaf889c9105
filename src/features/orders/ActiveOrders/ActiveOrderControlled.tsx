import { useNavigation } from '@react-navigation/native';

import { useRefreshTurn } from '#/features/home/data/refreshTurn';
import type { WidgetProps } from '#/features/home/Widget/widgetProps';
import { useTranslate } from '#/i18n/translate';
import { MerchantChannelEnum, MerchantEnum } from '#/services/channel/merchant';
import { OrderParameterType } from '#/services/enums/orderEnums';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';
import { useWhenSeenAgain } from '#/ui/Screen/useWhenSeenAgain';

import { ActiveOrderCard } from '../ActiveOrderCard/ActiveOrderCard';
import type { Order } from '../data/order';
import { useActiveOrderQuery } from '../data/orderLists';
import { activeOrderClickEvent, activeOrdersEvent } from '../events';
import { isRecent } from '../rules/isRecent';

/** The user's orders that are under way. */
export function ActiveOrderControlled({ merchant, salesChannelId, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn = false } = useAuthContext();
  const query = useActiveOrderQuery({
    params: {
      channel: MerchantChannelEnum[merchant],
      orderParameterType: OrderParameterType.Active,
      pageNo: 1,
      pageSize: 10,
      enabled: isLoggedIn,
    },
  });
  useRefreshTurn(turn, isLoggedIn ? query : undefined);
  useWhenSeenAgain(() => {
    if (isLoggedIn) void query.refetch({ cancelRefetch: false });
  });

  const orders = (query.data ?? []).filter(isRecent);
  if (!isLoggedIn || orders.length === 0) return null;

  const isSplit = merchant === MerchantEnum.Split;
  const count = orders.length > 1 ? ` (${orders.length})` : '';

  const open = (order: Order) => {
    const { orderId = '', salesChannelCode = MerchantEnum.Delivery } = order;
    activeOrderClickEvent(merchant, order, currentRouteName(), isLoggedIn);
    navigation.navigate('OrderDetail', {
      title: translate('order.detail.title'),
      orderId,
      merchant: salesChannelCode,
      salesChannelCode,
    });
  };
  const openAll = () => {
    activeOrdersEvent(merchant, isLoggedIn);
    navigation.navigate('MainTab', { screen: 'Orders', params: { salesChannelId } });
  };

  return (
    <Card>
      <Carousel
        visibleHeader={!isSplit}
        title={translate('home.activeOrder.title') + count}
        onAllPress={openAll}
        data={orders}
        keyExtractor={({ id, orderId }) => id ?? orderId ?? ''}
        renderItem={({ item }) => (
          <ActiveOrderCard
            data={item}
            merchant={merchant}
            totalActiveOrder={orders.length}
            isActiveOrderControlled
            onPress={() => open(item)}
          />
        )}
      />
    </Card>
  );
}
