import type { Order } from '../data/order';
import { orderTimeOf } from './orderTime';

const createdAt = '2027-03-01T09:15:00Z';
const scheduledOrderDate = '2027-03-02T19:30:00Z';

it.each<[string, Order, object]>([
  [
    'for later, not begun',
    { createdAt, scheduledOrderDate, isScheduled: true, statusInfo: { status: 1 } },
    { label: 'orderDetail.deliveryTime', date: '2 Mart 2027 Salı', time: '19:30' },
  ],
  [
    'for later, begun',
    { createdAt, scheduledOrderDate, isScheduled: true, statusInfo: { status: 3 } },
    { label: 'orderDetail.orderTime', date: '2 Mart 2027 Salı', time: '19:30' },
  ],
  [
    'for now, though it names a time',
    { createdAt, scheduledOrderDate, statusInfo: { status: 1 } },
    { label: 'orderDetail.orderTime', time: '12:15' },
  ],
])('an order %s', (_, order, time) => expect(orderTimeOf(order)).toEqual(time));
