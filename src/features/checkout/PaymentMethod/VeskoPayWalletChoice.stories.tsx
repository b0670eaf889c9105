import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';
import { Button } from '#/ui/Button/Button';

import { VeskoPayWalletChoice } from './VeskoPayWalletChoice';

const meta = {
  title: 'VeskoPayWalletChoice',
  component: VeskoPayWalletChoice,
  decorators: [acrossTheMiddle],
  args: {
    iconName: 'veskopay',
    title: 'Veskopay Cüzdan',
    balance: 1250.5,
    currency: 'TL',
    description: 'Bu sipariş için Veskopay bakiyemi kullan.',
    checked: true,
    onToggle: () => undefined,
    rightChildren: <Button size="small" text="Para Yükle" />,
  },
  argTypes: { onToggle: { action: 'toggled' } },
} satisfies Meta<typeof VeskoPayWalletChoice>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Chosen: Story = {};
export const Empty: Story = { args: { balance: 0, checked: false } };
