import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';
import { CustomText } from '#/ui/Text/Text';

import { EatAndWin } from './EatAndWin';

const meta = {
  title: 'Eat And Win',
  component: EatAndWin,
  decorators: [acrossTheMiddle],
} satisfies Meta<typeof EatAndWin>;

export default meta;

export const OneStepDone: StoryObj<typeof meta> = {
  args: {
    progress: 1,
    data: [
      { id: '1', text: '5 TL' },
      { id: '2', text: '10 TL' },
      { id: '3', text: '15 TL' },
    ],
    renderDescription: <CustomText>Sipariş verdikçe kazan</CustomText>,
  },
};
