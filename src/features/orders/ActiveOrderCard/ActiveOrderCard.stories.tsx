import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle, asScreen } from '#/devtools/storyWrappers';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';

import { ActiveOrderCard } from './ActiveOrderCard';

const meta = {
  title: 'Active Orders',
  component: ActiveOrderCard,
  decorators: [acrossTheMiddle, asScreen],
  args: {
    merchant: 'Delivery',
    data: {
      orderId: '1',
      createdAt: '2027-03-01T18:42:00Z',
      salesChannelCode: 'Delivery',
      salesChannelName: 'Dorvel',
      statusInfo: { status: OrderStatusCodeEnum.OrderOnTheWay, description: 'Siparişin Yolda' },
      storeInfo: { b2BInfo: { storeName: 'Tombul Burger Kızılay' } },
      basketInfo: {
        items: [
          { productName: 'Tombul Menü', quantity: 1 },
          { productName: 'Soğan Halkası', quantity: 2 },
        ],
      },
    },
  },
  argTypes: { onPress: { action: 'pressed the checkbox' } },
} satisfies Meta<typeof ActiveOrderCard>;

export default meta;

export const ActiveOrdersDefault: StoryObj<typeof ActiveOrderCard> = {};
