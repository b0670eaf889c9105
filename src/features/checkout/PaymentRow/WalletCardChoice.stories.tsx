import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { WalletCardChoice } from './WalletCardChoice';

const meta = {
  title: 'WalletCardChoice',
  component: WalletCardChoice,
  decorators: [acrossTheMiddle],
  args: { text: 'Maaş kartım  5528**********42', iconColor: 'brand-red' },
  argTypes: { onPress: { action: 'pressed' } },
} satisfies Meta<typeof WalletCardChoice>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Leading: Story = {
  args: { right: 'alt_arrow_down' },
};
export const Chosen: Story = { args: { checked: true } };
export const Unavailable: Story = { args: { checked: false, disabled: true } };
export const Missing: Story = {
  args: {
    text: 'Kredi / Banka Kartı Online',
    right: 'add_circle',
    hint: 'Siparişini tamamlamak için bir ödeme yöntemi eklemelisin.',
  },
};
