import type { Meta, StoryObj } from '@storybook/react-native';

import { EmptyPage } from './EmptyPage';

const meta = {
  title: 'EmptyPage',
  component: EmptyPage,
  args: {
    icon: { source: 'empty_campaign', size: { width: 48, height: 48 } },
    title: 'Şu an kampanya yok',
    titleIcon: { source: 'sad_emoji', size: { width: 20, height: 20 } },
    description: 'Yeni kampanyalar için yakında tekrar uğra.',
    button: { text: 'Restoranları Gör' },
  },
} satisfies Meta<typeof EmptyPage>;

export default meta;
type Story = StoryObj<typeof meta>;

export const EmptyPageDefault: Story = {};

export const EmptyPagePickup: Story = {
  args: { merchant: 'Pickup', button: { text: 'Restoranları Gör', color: 'secondary' } },
};
