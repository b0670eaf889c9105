import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle, asScreen } from '#/devtools/storyWrappers';

import type { Order } from '../data/order';
import { RecentOrders } from './RecentOrders';

const order = (id: string, storeName: string, productName: string): Order => ({
  id,
  orderId: id,
  salesChannelCode: 'Delivery',
  isRepeatableOrder: true,
  storeInfo: { b2BInfo: { storeName } },
  basketInfo: { items: [{ productName, quantity: 1 }] },
});

const meta = {
  title: 'Recent Orders',
  component: RecentOrders,
  decorators: [acrossTheMiddle, asScreen],
  args: {
    data: [
      order('1', 'Tombul Burger Kızılay', 'Cheeseburger'),
      order('2', 'Şerbetli Kavaklıdere', 'Fıstıklı Baklava'),
    ],
  },
  argTypes: { onPressRepeatOrder: { action: 'repeated' } },
} satisfies Meta<typeof RecentOrders>;

export default meta;

export const recentOrdersStories: StoryObj<typeof RecentOrders> = {};
