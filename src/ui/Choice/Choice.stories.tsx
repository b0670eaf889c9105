import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { Choice } from './Choice';

const meta = {
  title: 'Choice',
  component: Choice,
  decorators: [acrossTheMiddle],
  args: {
    title: 'Ev',
    description: 'Karanfil Sokak No: 12 Daire: 4, Kızılay, Çankaya / Ankara',
    iconSource: 'house',
  },
  argTypes: { onPress: { action: 'pressed' }, onPressEditIcon: { action: 'asked to edit' } },
} satisfies Meta<typeof Choice>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Large: Story = { args: { onPressEditIcon: () => undefined } };

export const Small: Story = { args: { size: 'small', description: undefined, selected: false } };
