import type { Meta, StoryObj } from '@storybook/react-native';
import { View } from 'react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { Choice, ChoiceSizeEnum } from './Choice';

const meta = {
  title: 'Choice',
  component: Choice,
  decorators: [acrossTheMiddle],
  args: { title: 'Ev', iconSource: 'house' },
  argTypes: {
    size: { control: 'select', options: Object.keys(ChoiceSizeEnum) },
    onPress: { action: 'pressed' },
    onPressEditIcon: { action: 'asked to edit' },
  },
} satisfies Meta<typeof Choice>;

export default meta;
type Story = StoryObj<typeof meta>;

export const smallChoiceStories: Story = {
  args: { size: 'small' },
  render: (args) => (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      {['Ev', 'İş', 'Diğer'].map((title, index) => (
        <View key={title} style={{ flex: 1 }}>
          <Choice {...args} title={title} selected={index === 0} />
        </View>
      ))}
    </View>
  ),
};

export const largeChoiceStories: Story = {
  args: {
    size: 'large',
    description: 'Karanfil Sokak No: 12 Daire: 4, Kızılay, Çankaya / Ankara',
  },
};
