import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';

import { centred } from '#/devtools/storyWrappers';
import { OrderStatusCodeEnum } from '#/services/enums/orderEnums';
import { CustomText } from '#/ui/Text/Text';

import { OrderStatusIconAnimation } from './OrderStatusIconAnimation';

const statuses = Object.entries(OrderStatusCodeEnum).filter(([, code]) => Number(code) > 0);

const meta = {
  title: 'Order Status Animation',
  component: OrderStatusIconAnimation,
  decorators: [centred],
  args: { merchant: 'Delivery' },
  render: ({ merchant }) => (
    <>
      {statuses.map(([name, status]) => (
        <View key={name} style={{ flexDirection: 'row', alignItems: 'center', height: 52 }}>
          <OrderStatusIconAnimation statusInfo={{ status }} merchant={merchant} />
          <CustomText>{name}</CustomText>
        </View>
      ))}
    </>
  ),
} satisfies Meta<typeof OrderStatusIconAnimation>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Delivery: Story = {};

export const Pickup: Story = { args: { merchant: 'Pickup' } };
