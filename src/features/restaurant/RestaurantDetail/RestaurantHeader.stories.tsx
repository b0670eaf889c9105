import type { Meta, StoryObj } from '@storybook/react-native';
import { Animated, View } from 'react-native';

import { dishPicture } from '#/devtools/storyPictures';
import { BrandStoreStatus } from '#/features/discovery/data/store';
import type { IconName } from '#/ui/Icon/icons';

import { RoundButton } from '../RoundButton/RoundButton';
import { RestaurantHeader } from './RestaurantHeader';

interface SampleProps {
  imageUrl: string;
  closeIcon?: IconName;
}

/** The header as it stands before anybody scrolls, with the way back that floats above it. */
const Sample = ({ imageUrl, closeIcon }: SampleProps) => (
  <View>
    <RestaurantHeader
      restaurantDetail={{
        id: '1',
        name: 'Tombul Burger Kızılay',
        status: BrandStoreStatus.ActiveForSales,
        companyInfo: { image: imageUrl },
        isPopular: true,
        isActive: true,
        latitude: 0,
        longitude: 0,
      }}
      animationValue={scrolled}
      insetTop={0}
      disabled={false}
      bottomComponents={null}
    />
    {closeIcon && (
      <View style={{ position: 'absolute', top: 6, left: 20 }}>
        <RoundButton source={closeIcon} onPress={() => undefined} />
      </View>
    )}
  </View>
);

const scrolled = new Animated.Value(0).interpolate({ inputRange: [0, 1], outputRange: [0, 1] });

const meta = {
  title: 'Restaurant Header',
  component: Sample,
  args: { imageUrl: dishPicture },
} satisfies Meta<typeof Sample>;

export default meta;
type Story = StoryObj<typeof meta>;

export const Default: Story = {};

export const WithCloseIcon: Story = { args: { closeIcon: 'alt_arrow_left' } };
