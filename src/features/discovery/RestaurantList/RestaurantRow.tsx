import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { Merchant } from '#/services/channel/merchant';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { Store } from '../data/store';
import { RestaurantCard } from '../RestaurantCard/RestaurantCard';
import type { RestaurantLayout } from './RestaurantCardSwitch';

/** So many rows fill the window of a tall phone. */
export const RESTAURANTS_IN_VIEW = 6;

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

/**
 * A restaurant in a list as wide as the screen. Its card draws again only when the restaurant has changed, whatever
 * the page does.
 */
export const RestaurantRow = memo(function RestaurantRow({
  store,
  index,
  merchant,
  layout = 'vertical',
  isNavigateFromProfile,
  onPress,
  onPressHeart,
}: RestaurantRowProps) {
  const press = useSameFunction((cardMerchant: Merchant) => onPress(store, cardMerchant, index));
  const pressHeart = useSameFunction((cardMerchant: Merchant) => onPressHeart(store, cardMerchant));
  return (
    <RestaurantCard
      {...store}
      merchant={merchant}
      type={layout}
      isNavigateFromProfile={isNavigateFromProfile}
      style={styles.row}
      onPress={press}
      onPressFavorite={pressHeart}
    />
  );
});

/** Without a channel a restaurant may stand in a list once for each. */
export const rowKeyOf = ({ id, orderOperationType }: Store): string =>
  `${id} ${orderOperationType}`;

const styles = StyleSheet.create({
  // Part of the row: a list doesn't count the gaps of its content, and would take the rows far down for higher up than
  // they are.
  row: { width: 'auto', marginTop: 8, marginHorizontal: 16 },
});
