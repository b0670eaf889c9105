/*
 * Storybook stories that show a restaurant's header texts with sample delivery terms, payment
 * methods and a rating. The shared args stand in the meta, and a story gives only what differs, so
 * one adds a campaign card as children and the other nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { acrossTheMiddle } from '#/devtools/storyWrappers';
import { CampaignCard } from '#/ui/CampaignCard/CampaignCard';

import { RestaurantHeaderText } from './RestaurantHeaderText';

const meta = {
  title: 'RestaurantDetailText',
  component: RestaurantHeaderText,
  decorators: [acrossTheMiddle],
  args: {
    title: 'Tombul Burger Kızılay',
    description: 'Min 80 TL · 15 dk',
    cardMethods: 'Online Kredi/Banka Kartı, VeskoPara',
    commentRate: 4.7,
    commentCount: 7420,
  },
  argTypes: {
    title: { control: 'text' },
    description: { control: 'text' },
    children: { control: 'object' },
    onClickComments: { action: 'opened the comments' },
    onPressInfoButton: { action: 'asked for more' },
  },
} satisfies Meta<typeof RestaurantHeaderText>;

export default meta;
type Story = StoryObj<typeof RestaurantHeaderText>;

export const DefaultStory: Story = {
  name: 'Default Story',
  args: {
    children: <CampaignCard icon="check" text="250 TL ve üzeri siparişlerde 30 TL indirim" />,
  },
};

/**
 * Without args of its own it shows the meta's args alone, so the space beneath the payment methods
 * stays empty.
 */
export const DefaultStoryNotChildren: Story = { name: 'Default Story Not Children' };
