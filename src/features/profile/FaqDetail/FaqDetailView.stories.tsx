import type { Meta, StoryObj } from '@storybook/react-native';

import { FaqDetailView } from './FaqDetailView';

const meta = {
  title: 'Profile/FaqDetailView',
  component: FaqDetailView,
  args: {
    merchant: 'Delivery',
    questions: [
      { questionText: 'VeskoPay nedir?', answer: 'Uygulamadaki cüzdanın.' },
      {
        questionText:
          'Siparişim eksik, yanlış ya da soğuk geldiyse ne yapmalıyım ve param ne zaman iade edilir?',
        answer: 'Sipariş detayından canlı desteğe yaz. '.repeat(6),
      },
    ],
  },
} satisfies Meta<typeof FaqDetailView>;

export default meta;

type Story = StoryObj<typeof meta>;

export const Questions: Story = {};

export const NothingFound: Story = { args: { questions: [], merchant: 'Pickup' } };
