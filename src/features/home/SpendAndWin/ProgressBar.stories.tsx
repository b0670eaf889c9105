import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { ProgressBar } from './ProgressBar';

const meta = {
  title: 'ProgressBar',
  component: ProgressBar,
  decorators: [acrossTheMiddle],
} satisfies Meta<typeof ProgressBar>;

export default meta;
type Story = StoryObj<typeof meta>;

export const ProgressBarDefault: Story = {
  args: {
    progress: 1,
    data: [
      { id: '1', icon: 'ticket', text: '5 TL' },
      { id: '2', icon: 'ticket', text: '10 TL' },
      { id: '3', icon: 'ticket', text: '15 TL' },
    ],
  },
};

export const ProgressBarPercentage: Story = { args: { isPercent: true, progress: 40 } };
