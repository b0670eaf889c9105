import type { Meta, StoryObj } from '@storybook/react-native';

import { PaymentItem } from './PaymentItem';

const meta = {
  title: 'PaymentItem',
  component: PaymentItem,
  args: { text: 'Deniz Yılmaz **** 4242', onPress: () => undefined },
} satisfies Meta<typeof PaymentItem>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Chosen: Story = {};
export const NotChosen: Story = { args: { isSelected: false } };
export const Leading: Story = { args: { isRadioSelect: false, text: 'Yeni Kart Ekle' } };
