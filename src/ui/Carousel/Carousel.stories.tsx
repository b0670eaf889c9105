import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { CampaignBanner, type CampaignBannerSize } from '../CampaignBanner/CampaignBanner';
import { Carousel } from './Carousel';

const banner = (size: CampaignBannerSize) =>
  function Banner({ item }: { item: string }) {
    return <CampaignBanner image={item} size={size} containerStyle={{ marginHorizontal: 5 }} />;
  };

const meta = {
  title: 'Carousel',
  component: Carousel<string>,
  decorators: [acrossTheMiddle],
  args: { data: [dishPicture, dishPicture, dishPicture], renderItem: banner('large') },
  argTypes: { data: { control: 'object' }, onAllPress: { action: 'pressed all' } },
} satisfies Meta<typeof Carousel<string>>;

export default meta;
type Story = StoryObj<typeof meta>;

export const CarouselLarge: Story = { name: 'CarouselLarge' };

export const CarouselSmall: Story = {
  name: 'CarouselSmall',
  args: { renderItem: banner('small') },
};

export const CarouselWithHeader: Story = {
  args: { visibleHeader: true, title: 'Senin İçin Seçtiklerimiz' },
};
