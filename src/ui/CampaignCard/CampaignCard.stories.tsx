import type { Meta, StoryObj } from '@storybook/react-native';

import { centred } from '#/devtools/storyWrappers';

import { icons } from '../Icon/icons';
import { CampaignCard } from './CampaignCard';
import { CampaignCardBackgroundColorenum, CampaignCardColorenum } from './styles';

const meta = {
  title: 'CampaignCard',
  component: CampaignCard,
  decorators: [centred],
  args: {
    text: 'Bu siparişinden **25 TL** değerinde para kazanıyorsun, bir sonraki siparişinde harcayabilirsin.',
    backgroundColor: 'primary',
    color: 'primary',
    icon: 'check',
  },
  argTypes: {
    backgroundColor: { control: 'select', options: Object.keys(CampaignCardBackgroundColorenum) },
    color: { control: 'select', options: Object.keys(CampaignCardColorenum) },
    icon: { control: 'select', options: Object.keys(icons) },
  },
} satisfies Meta<typeof CampaignCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const CampaignCardDefault: Story = {};

export const CampaignCardSecondary: Story = {
  args: { color: 'secondary', backgroundColor: 'secondary', icon: 'sad_face' },
};

export const CampaignCardTertiary: Story = {
  args: { color: 'tertiary', backgroundColor: 'tertiary', icon: 'qr_pay' },
};

export const CampaignCardInfo: Story = {
  args: { color: 'info', backgroundColor: 'info', icon: 'exclamation' },
};
