import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { CustomText } from '../Text/Text';
import { Skeleton } from './Skeleton';

const meta = {
  title: 'Skeleton',
  component: Skeleton,
  decorators: [centred],
  args: {
    isLoading: true,
    width: 240,
    height: 80,
    children: <CustomText typography="Headline2">Burger Durağı</CustomText>,
  },
} satisfies Meta<typeof Skeleton>;

export default meta;
type Story = StoryObj<typeof meta>;

export const SkeletonLoading: Story = {};

export const SkeletonLoaded: Story = { args: { isLoading: false } };
