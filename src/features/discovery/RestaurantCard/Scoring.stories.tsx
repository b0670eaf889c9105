import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Scoring } from './Scoring';

const meta = {
  title: 'Scoring',
  component: Scoring,
  decorators: [centred],
  args: { rate: 3.1 },
  argTypes: { rate: { control: 'number' } },
} satisfies Meta<typeof Scoring>;

export default meta;

export const ScoringSample: StoryObj<typeof meta> = { name: 'ScoringSample' };
