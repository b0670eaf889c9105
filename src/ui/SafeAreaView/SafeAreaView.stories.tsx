import type { Meta, StoryObj } from '@storybook/react-native';

import { CustomText } from '../Text/Text';
import { SafeAreaView } from './SafeAreaView';

const meta = {
  title: 'SafeAreaView',
  component: SafeAreaView,
  args: { children: <CustomText typography="Subtitle1">Çentiğin altında başlar</CustomText> },
} satisfies Meta<typeof SafeAreaView>;

export default meta;

export const SafeAreaViewDefault: StoryObj<typeof meta> = {};
