import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { RestaurantInfoCard } from '#/features/discovery/RestaurantInfoCard/RestaurantInfoCard';

import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface OrderDetailRestaurantCardProps extends ComponentProps<typeof RestaurantInfoCard> {
  cardTitle: string;
  isFavorite?: boolean;
  /** Without it there is no heart. */
  onFavorite?: () => void;
}

export const OrderDetailRestaurantCard = ({
  cardTitle,
  isFavorite,
  onFavorite,
  ...restaurant
}: OrderDetailRestaurantCardProps) => (
  <View style={cardStyles.card}>
    <OrderDetailCardTitle
      title={cardTitle}
      icon={
        onFavorite && {
          source: isFavorite ? 'heart' : 'heart_outline',
          color: 'brand-red',
          onPress: onFavorite,
        }
      }
    />
    <RestaurantInfoCard {...restaurant} />
  </View>
);
