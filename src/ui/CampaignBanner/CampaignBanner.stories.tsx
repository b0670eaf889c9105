import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { centred } from '#/devtools/storyWrappers';

import { CampaignBanner } from './CampaignBanner';

const meta = {
  title: 'CampaignBanner',
  component: CampaignBanner,
  decorators: [centred],
  args: { image: dishPicture },
  argTypes: { onPress: { action: 'press' } },
} satisfies Meta<typeof CampaignBanner>;

export default meta;
type Story = StoryObj<typeof meta>;

export const CampaignBannerLarge: Story = { name: 'CampaignBannerLarge', args: { size: 'large' } };

export const CampaignBannerSmall: Story = { name: 'CampaignBannerSmall', args: { size: 'small' } };
