import type { Meta, StoryObj } from '@storybook/react-native';
import { ScrollView } from 'react-native';

import { dishPicture } from '#/devtools/storyPictures';

import { BrandStoreStatus, type Store } from '../data/store';
import { RestaurantCard } from './RestaurantCard';

const restaurant: Store = {
  id: '1',
  name: 'Tombul Burger Kızılay',
  status: BrandStoreStatus.ActiveForSales,
  orderOperationType: 0,
  brandInfo: {
    brandId: '1',
    brandName: 'Tombul Burger',
    brandImage: dishPicture,
    veskoParamEarningsValue: 10,
  },
  minimumBasketAmount: 150,
  averageDeliveryTime: 35,
  distanceInMeters: 1234,
  averagePoint: 4.7,
  totalComment: 7420,
  isPopular: true,
  isFavorite: true,
  latitude: 0,
  longitude: 0,
};

const meta = {
  title: 'RestaurantCard',
  component: RestaurantCard,
  decorators: [
    (Story, { args }) => (
      <ScrollView contentContainerStyle={{ gap: 12, padding: 16 }}>
        <Story />
        <RestaurantCard {...args} status={BrandStoreStatus.PassiveForSales} isFavorite={false} />
        <RestaurantCard {...args} status={BrandStoreStatus.PassiveForScheduledOrder} />
      </ScrollView>
    ),
  ],
  args: { ...restaurant, merchant: 'Delivery' },
  argTypes: { type: { control: 'select', options: ['regular', 'vertical', 'horizontal'] } },
} satisfies Meta<typeof RestaurantCard>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Regular: Story = {};

export const Vertical: Story = { args: { type: 'vertical' } };

export const Horizontal: Story = { args: { type: 'horizontal' } };

export const TakeAway: Story = { args: { type: 'horizontal', merchant: 'Pickup' } };

export const LongName: Story = {
  args: {
    type: 'vertical',
    name: 'Anadolu Sofrası Geleneksel Ev Yemekleri ve Pide Salonu',
    isNewRestaurant: true,
    isQROrderAvailable: true,
  },
};

export const HardlyKnown: Story = {
  args: {
    type: 'vertical',
    brandInfo: undefined,
    minimumBasketAmount: 0,
    averagePoint: 0,
    totalComment: 0,
    isPopular: false,
  },
};
