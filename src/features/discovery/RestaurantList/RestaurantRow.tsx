import { StyleSheet, View } from 'react-native';

import type { Merchant } from '#/services/channel/merchant';

import type { Store } from '../data/store';
import { RestaurantCard } from '../RestaurantCard/RestaurantCard';
import type { RestaurantLayout } from './RestaurantCardSwitch';

export type PressRestaurant = (store: Store, cardMerchant: Merchant, index: number) => void;

interface RestaurantRowProps {
  store: Store;
  index: number;
  merchant: Merchant;
  layout?: RestaurantLayout;
  isNavigateFromProfile?: boolean;
  onPress: PressRestaurant;
  onPressHeart: (store: Store, cardMerchant: Merchant) => void;
}

/** A restaurant in a list as wide as the screen. */
export const RestaurantRow = ({
  store,
  index,
  merchant,
  layout = 'vertical',
  isNavigateFromProfile,
  onPress,
  onPressHeart,
}: RestaurantRowProps) => (
  <View style={styles.row}>
    <RestaurantCard
      {...store}
      merchant={merchant}
      type={layout}
      isNavigateFromProfile={isNavigateFromProfile}
      onPress={(cardMerchant) => onPress(store, cardMerchant, index)}
      onPressFavorite={(cardMerchant) => onPressHeart(store, cardMerchant)}
    />
  </View>
);

/** Without a channel a restaurant may stand in a list once for each. */
export const rowKeyOf = ({ id, orderOperationType }: Store): string =>
  `${id} ${orderOperationType}`;

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16 },
});
