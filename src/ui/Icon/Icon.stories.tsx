import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView, View } from 'react-native';

import { centred } from '#/devtools/storyWrappers';

import { CustomText } from '../Text/Text';
import { colors } from '../theme/colors';
import { Icon } from './Icon';
import { type IconName, icons } from './icons';

const names = Object.keys(icons) as IconName[];

const meta = {
  title: 'Icon',
  component: Icon,
  args: { source: 'heart' },
  argTypes: {
    source: { control: 'select', options: names },
    color: { control: 'select', options: Object.keys(colors) },
    onPress: { action: 'pressed' },
  },
} satisfies Meta<typeof Icon>;

export default meta;
type Story = StoryObj<typeof meta>;

export const IconDefault: Story = { decorators: [centred], args: { color: 'brand-red' } };

export const AllIcons: Story = {
  render: () => (
    <ScrollView>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {names.map((name) => (
          <View key={name} style={{ width: '25%', alignItems: 'center', gap: 4, padding: 8 }}>
            <Icon source={name} />
            <CustomText typography="Caption2" color="BW-stone" textAlign="center">
              {name}
            </CustomText>
          </View>
        ))}
      </View>
    </ScrollView>
  ),
};
