import { View } from 'react-native';

import { RestaurantInfoCard } from '#/features/discovery/RestaurantInfoCard/RestaurantInfoCard';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';

import type { Order } from '../data/order';
import { deliveryTerms, logoOf } from '../rules/orderTexts';
import { cardStyles } from './cardStyles';
import { OrderDetailCardTitle } from './OrderDetailCardTitle';

interface OrderDetailRestaurantCardProps {
  order: Order;
  merchant: Merchant;
  cardTitle: string;
  description?: string;
  onPress: () => void;
  onFavorite: () => void;
}

/** Who cooks, and whether people like it. */
export function OrderDetailRestaurantCard({
  order,
  merchant,
  cardTitle,
  onFavorite,
  ...restaurant
}: OrderDetailRestaurantCardProps) {
  const { isFavorite, b2BInfo, averagePoint, distanceInMeters } = order.storeInfo ?? {};
  return (
    <View style={cardStyles.card}>
      <OrderDetailCardTitle
        title={cardTitle}
        icon={{
          source: isFavorite ? 'heart' : 'heart_outline',
          color: 'brand-red',
          onPress: onFavorite,
        }}
      />
      <RestaurantInfoCard
        {...restaurant}
        imageUrl={logoOf(order)}
        name={b2BInfo?.storeName}
        rate={averagePoint}
        information={merchant === MerchantEnum.Delivery ? deliveryTerms(order) : undefined}
        distance={distanceInMeters}
      />
    </View>
  );
}
