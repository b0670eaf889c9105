/*
 * Shows the badge in Storybook as plain text, with an icon, and as a notification count.
 */
import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { Badge } from './Badge';
import { BadgeVariantEnum } from './styles';

/**
 * The choice of variants is read from `BadgeVariantEnum`, so a new one can be picked at once.
 */
const meta = {
  title: 'Badge',
  component: Badge,
  decorators: [centred],
  args: { variant: 'primary', label: '99+' },
  argTypes: {
    label: { control: 'text' },
    style: { control: 'object' },
    variant: { control: 'select', options: Object.keys(BadgeVariantEnum) },
  },
} satisfies Meta<typeof Badge>;

export default meta;
type Story = StoryObj<typeof meta>;

export const BadgeStory: Story = { name: 'BadgeStory' };

/**
 * Adds to the args above, so the label '99+' and the primary variant stay beside the icon.
 */
export const BadgeStoryIcon: Story = { name: 'BadgeStoryIcon', args: { icon: 'check' } };

export const BadgeNotification: Story = { args: { variant: 'notification', label: '12' } };
