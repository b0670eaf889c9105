import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { StepBar } from './StepBar';

const meta = {
  title: 'Step Bar',
  component: StepBar,
  decorators: [acrossTheMiddle],
  args: { labels: ['Alındı', 'Hazırlanıyor', 'Yolda', 'Teslim Edildi'], current: 1 },
} satisfies Meta<typeof StepBar>;

export default meta;

type Story = StoryObj<typeof meta>;

export const UnderWay: Story = {};

export const Done: Story = { args: { current: 4 } };
