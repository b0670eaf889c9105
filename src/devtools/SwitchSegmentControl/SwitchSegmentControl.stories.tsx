import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '../storyWrappers';
import { SwitchSegmentControl } from './SwitchSegmentControl';

const meta = {
  title: 'SwitchSegmentControl',
  component: SwitchSegmentControl,
  decorators: [centred],
  args: {
    checked: 'left',
    disable: false,
    leftIcon: 'home',
    rightIcon: 'sun_fog',
    leftText: 'Adresime Gelsin',
    rightText: 'Dışarıdayım',
  },
} satisfies Meta<typeof SwitchSegmentControl>;

export default meta;

export const Default: StoryObj<typeof meta> = {};
