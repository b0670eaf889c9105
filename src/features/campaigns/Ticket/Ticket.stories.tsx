import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';
import { CustomText } from '#/ui/Text/Text';

import { Ticket } from './Ticket';

const meta = {
  title: 'Ticket',
  component: Ticket,
  decorators: [centred],
  args: {
    ground: 'BW-white',
    style: { borderWidth: 1, borderColor: 'grey' },
    stub: <CustomText typography="Caption1">05.03.2027</CustomText>,
    children: <CustomText>Her Restoranda %15</CustomText>,
  },
} satisfies Meta<typeof Ticket>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Framed: Story = {};
