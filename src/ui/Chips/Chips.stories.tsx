import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Chips } from './Chips';

const meta = {
  title: 'Chips',
  component: Chips,
  decorators: [centred],
  args: { label: 'label' },
  argTypes: { onPressBackButton: { action: 'pressed the close button' } },
} satisfies Meta<typeof Chips>;

export default meta;
type Story = StoryObj<typeof meta>;

export const defaultChips: Story = { args: { variant: 'default' } };

export const defaultActiveChips: Story = { args: { variant: 'defaultActive' } };

export const defaultLineChips: Story = { args: { variant: 'defaultLine', icon: 'confetti' } };

export const defaultLine24Chips: Story = { args: { variant: 'defaultLine24' } };

export const defaultSecondaryActiveChips: Story = { args: { variant: 'defaultSecondaryActive' } };
