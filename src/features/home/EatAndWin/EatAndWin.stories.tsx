import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { EatAndWin } from './EatAndWin';

const meta = {
  title: 'EatAndWin',
  component: EatAndWin,
  decorators: [acrossTheMiddle],
} satisfies Meta<typeof EatAndWin>;

export default meta;

export const EatAndWinDefault: StoryObj<typeof meta> = {
  args: {
    progress: 0,
    renderDescription: null,
    data: [
      { id: '1', text: '5 TL' },
      { id: '2', text: '10 TL' },
      { id: '3', text: '15 TL' },
    ],
  },
};
