import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { MenuItem } from './MenuItem';

const meta = {
  title: 'Profile/MenuItem',
  component: MenuItem,
  decorators: [acrossTheMiddle],
  args: { title: 'Sıkça Sorulan Sorular', iconName: 'sss_circle', onPress: () => undefined },
  argTypes: { onPress: { action: 'pressed' } },
} satisfies Meta<typeof MenuItem>;

export default meta;

type Story = StoryObj<typeof meta>;

export const WithIcon: Story = {};

export const WithPictureAndLongTitle: Story = {
  args: {
    iconName: dishPicture,
    title: 'Ödemeler, iadeler, kampanyalar ve cüzdanınla ilgili merak ettiğin her şey burada',
  },
};
