import type { Meta, StoryObj } from '@storybook/react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { acrossTheMiddle } from '#/devtools/storyWrappers';

import { RestaurantInfoCard } from './RestaurantInfoCard';

const meta = {
  title: 'Restaurant Info Card',
  component: RestaurantInfoCard,
  decorators: [acrossTheMiddle],
  args: { imageUrl: dishPicture, name: 'Tombul Burger Kızılay' },
  argTypes: { onPress: { action: 'opened' } },
} satisfies Meta<typeof RestaurantInfoCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const RestaurantInfoCardDefault: Story = {};

export const RestaurantInfoCardCarousel: Story = {
  args: { description: 'Karanfil Sokak No: 12, Çankaya/Ankara', distance: '0.3 km' },
};

export const OfAnOrder: Story = {
  args: {
    name: 'Şerbetli Künefe ve Tatlı Sarayı Kavaklıdere Tunalı Hilmi Şubesi',
    description: 'Tunalı Hilmi Caddesi No: 1, Çankaya/Ankara',
    information: '24 Şubat 2027, 18.42',
    rate: 4.6,
  },
};
