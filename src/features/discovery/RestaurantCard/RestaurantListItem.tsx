import { type LayoutChangeEvent, View } from 'react-native';

import { useWindowSize } from '#/platform/windowSize';
import type { Merchant } from '#/services/channel/merchant';

import type { Store } from '../data/store';
import { RestaurantCard } from './RestaurantCard';

interface RestaurantListItemProps {
  item: Store;
  index: number;
  merchant: Merchant;
  onLayout?: (event: LayoutChangeEvent) => void;
  onChangeisFavoriteValue: (item: Store, cardMerchant: Merchant) => void;
  onPressRestaurantCard: (item: Store, index: number, cardMerchant: Merchant) => void;
}

/** A restaurant in a strip that shows one after the other. */
export function RestaurantListItem({
  item,
  index,
  merchant,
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
        style={{ width: width - 40 }}
        onPress={(cardMerchant) => onPressRestaurantCard(item, index, cardMerchant)}
        onPressFavorite={(cardMerchant) => onChangeisFavoriteValue(item, cardMerchant)}
      />
    </View>
  );
}
