import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { icons } from '../Icon/icons';
import { colors } from '../theme/colors';
import { CartProgressBar } from './CartProgressBar';

const meta = {
  title: 'Cart Progress Bar',
  component: CartProgressBar,
  decorators: [centred],
  args: {
    progress: 80,
    text: 'Minimum sepet tutarı için ürün ekleyin.',
    successText: 'Minimum sepet tutarına ulaştın.',
  },
} satisfies Meta<typeof CartProgressBar>;

export default meta;
type Story = StoryObj<typeof meta>;

const colour = { control: 'select', options: Object.keys(colors) } as const;
const icon = { control: 'select', options: Object.keys(icons) } as const;

export const ProgressAndText: Story = {
  name: 'Progress and Text',
  argTypes: {
    progress: { control: 'number' },
    progressMax: { control: 'number' },
    text: { control: 'text' },
    successText: { control: 'text' },
  },
};

export const Background: Story = {
  argTypes: { bgColor: colour, successBgColor: colour, progressBgColor: colour },
};

export const Border: Story = { argTypes: { borderColor: colour, successBorderColor: colour } };

export const Icon: Story = { argTypes: { successIcon: icon, icon } };

export const Color: Story = { argTypes: { color: colour, successColor: colour } };
