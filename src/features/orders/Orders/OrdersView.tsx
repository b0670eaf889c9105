import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { InfinityScroll, type InfinityScrollProps } from '#/ui/InfinityScroll/InfinityScroll';
import { Title } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { ActiveOrderCard } from '../ActiveOrderCard/ActiveOrderCard';
import type { Order } from '../data/order';
import { newestFirst } from '../rules/newestFirst';
import { RecentOrderCard, type RecentOrderCardProps } from './RecentOrderCard';

interface OrdersViewProps
  extends
    Omit<InfinityScrollProps<Order>, 'data' | 'renderItem'>,
    Pick<RecentOrderCardProps, 'merchant' | 'onRate' | 'onRepeatOrder'> {
  /** Null: there are none. */
  activeOrders: Order[] | null;
  recentOrders: Order[];
  onPressActive: (order: Order) => void;
  onPressRecent: (order: Order) => void;
  onPressOrder: () => void;
}

/** Orders under way, and beneath them those of the past. */
export function OrdersView({
  activeOrders,
  recentOrders,
  merchant,
  onRate,
  onRepeatOrder,
  onPressActive,
  onPressRecent,
  onPressOrder,
  ...list
}: OrdersViewProps) {
  const t = useTranslate();
  const isEmpty = !activeOrders?.length && recentOrders.length === 0;
  // The two lists are answered one after the other: what has ended meanwhile would stand in both.
  const ended = new Set(recentOrders.map(keyOf));
  const underWay = activeOrders?.filter((order) => !ended.has(keyOf(order)));

  return (
    <InfinityScroll
      {...list}
      data={newestFirst(recentOrders)}
      keyExtractor={keyOf}
      style={styles.page}
      renderItem={({ item }) => (
        <RecentOrderCard
          order={item}
          merchant={merchant}
          onPress={onPressRecent}
          onRate={onRate}
          onRepeatOrder={onRepeatOrder}
        />
      )}
      ListHeaderComponent={
        isEmpty ? null : (
          <View style={styles.header}>
            {underWay && (
              <>
                <Title role="heading">{t('orders.currentOrdersTitle')}</Title>
                {newestFirst(underWay).map((order) => (
                  <ActiveOrderCard
                    key={keyOf(order)}
                    data={order}
                    merchant={merchant}
                    hasBadge={false}
                    isOrderScreen
                    onPress={() => onPressActive(order)}
                  />
                ))}
              </>
            )}
            {recentOrders.length > 0 && (
              <Title role="heading">{t('orders.previousOrdersTitle')}</Title>
            )}
          </View>
        )
      }
      ListEmptyComponent={
        isEmpty ? (
          <EmptyPage
            icon={{ source: 'bill_list', size: 39 }}
            title={t('orders.empty.title')}
            description={t('orders.empty.description')}
            merchant={merchant}
            button={{
              text: t('orders.empty.orderButtonText'),
              onPress: onPressOrder,
            }}
          />
        ) : null
      }
    />
  );
}

const keyOf = ({ orderId }: Order) => String(orderId);

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  header: { gap: 12 },
});
