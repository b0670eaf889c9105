import { StyleSheet, View } from 'react-native';

import type { Order } from '../data/order';
import { RecentOrdersItem } from './RecentOrdersItem';

interface RecentOrdersProps {
  data: Order[];
  onPressRepeatOrder: (order: Order) => void;
}

export const RecentOrders = ({ data, onPressRepeatOrder }: RecentOrdersProps) => (
  <View style={styles.rows}>
    {data.slice(0, 3).map((order) => (
      <RecentOrdersItem
        key={order.id ?? order.orderId}
        order={order}
        onPressRepeatOrder={() => onPressRepeatOrder(order)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 4 } });
