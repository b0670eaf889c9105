import { type LayoutChangeEvent, View } from 'react-native';

import { useWindowSize } from '#/platform/windowSize';
import type { Merchant } from '#/services/channel/merchant';

import type { Store } from '../data/store';
import { RestaurantCard } from './RestaurantCard';

interface RestaurantListItemProps {
  item: Store;
  index: number;
  merchant: Merchant;
  /** Well out of sight, so that its picture can wait. */
  isFar?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  onChangeisFavoriteValue: (item: Store, cardMerchant: Merchant) => void;
  onPressRestaurantCard: (item: Store, index: number, cardMerchant: Merchant) => void;
}

/** A restaurant in a strip that shows one after the other. */
export function RestaurantListItem({
  item,
  index,
  merchant,
  isFar,
  onLayout,
  onChangeisFavoriteValue,
  onPressRestaurantCard,
}: RestaurantListItemProps) {
  const { width } = useWindowSize();
  return (
    <View onLayout={onLayout}>
      <RestaurantCard
        {...item}
        merchant={merchant}
        type="vertical"
        isFar={isFar}
        style={{ width: width - 40 }}
        onPress={(cardMerchant) => onPressRestaurantCard(item, index, cardMerchant)}
        onPressFavorite={(cardMerchant) => onChangeisFavoriteValue(item, cardMerchant)}
      />
    </View>
  );
}
