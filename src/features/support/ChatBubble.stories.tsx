import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { ChatBubble } from './ChatBubble';

const meta = {
  title: 'Profile/ChatBubble',
  component: ChatBubble,
  decorators: [acrossTheMiddle],
  args: {
    message: {
      id: '1',
      isOwn: false,
      text: '**İadenin süresi**\n- Kart: *1-7 iş günü*\n- VeskoPay: hemen\n\n[Yardım sayfası](https://example.com)',
      buttons: [
        { title: 'Teşekkürler' },
        { title: 'Siparişimin iadesi on gündür gelmedi, bir temsilciyle görüşmek istiyorum' },
      ],
    },
  },
  argTypes: { onPressButton: { action: 'pressed' } },
} satisfies Meta<typeof ChatBubble>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Answer: Story = { args: { onPressButton: () => undefined } };

export const OwnAndLong: Story = {
  args: {
    message: { id: '2', isOwn: true, hasArrived: true, text: 'Siparişim nerede? '.repeat(9) },
  },
};

export const OnItsWay: Story = { args: { message: { id: '3', isOwn: true, text: 'Merhaba' } } };
