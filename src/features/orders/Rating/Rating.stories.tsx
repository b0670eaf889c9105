import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Rating } from './Rating';

const meta = {
  title: 'Rating',
  component: Rating,
  decorators: [centred],
  args: { label: 'Lezzet', defaultRating: 3 },
  argTypes: { onChangeRating: { action: 'rated' } },
} satisfies Meta<typeof Rating>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Stars: Story = {};

export const Hearts: Story = { args: { activeIcon: 'heart', passiveIcon: 'heart_outline' } };

export const Given: Story = { args: { disabled: true } };
