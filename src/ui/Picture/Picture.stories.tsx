import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { centred } from '#/devtools/storyWrappers';

import { Picture } from './Picture';

const meta = {
  title: 'Picture',
  component: Picture,
  decorators: [centred],
  args: {
    uri: dishPicture,
    style: { width: 240, height: 160, borderRadius: 12 },
  },
} satisfies Meta<typeof Picture>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Filling: Story = {};

export const Whole: Story = { args: { fit: 'contain' } };

export const Grey: Story = { args: { isGrey: true } };

export const Missing: Story = { args: { uri: 'nowhere.png', standIn: 'noImage', fit: 'contain' } };
