import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';
import { icons } from '#/ui/Icon/icons';

import { Rating } from './Rating';

const anyIcon = { control: 'select', options: Object.keys(icons) } as const;

const meta = {
  title: 'Rating',
  component: Rating,
  decorators: [centred],
  args: {
    label: 'Lezzet',
    activeIcon: 'star_filled',
    passiveIcon: 'star',
    defaultRating: 2.3,
  },
  argTypes: {
    defaultRating: { control: 'select', options: [1, 2, 3, 4, 5] },
    activeIcon: anyIcon,
    passiveIcon: anyIcon,
    onChangeRating: { action: 'rated' },
  },
} satisfies Meta<typeof Rating>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Sample: Story = { name: 'Sample' };

export const CartIcon: Story = {
  name: 'Cart Icon',
  args: { defaultRating: 0, activeIcon: 'cart_5', passiveIcon: 'cart_5' },
};
