import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { Merchant } from '#/services/channel/merchant';
import { useSameFunction } from '#/ui/Touchable/useSameFunction';

import type { Store } from '../data/store';
import { RestaurantCard, type RestaurantCardProps } from './RestaurantCard';

export type PressRestaurant = (item: Store, index: number, cardMerchant: Merchant) => void;

type CardLook = 'merchant' | 'type' | 'isNavigateFromProfile' | 'isFar' | 'style' | 'onLayout';

interface RestaurantListItemProps extends Pick<RestaurantCardProps, CardLook> {
  item: Store;
  index: number;
  /** In place of what the heart does by itself. */
  onChangeisFavoriteValue?: (item: Store, cardMerchant: Merchant) => void;
  onPressRestaurantCard: PressRestaurant;
}

/**
 * A restaurant in a list as wide as the screen. Its card draws again only when the restaurant has changed, whatever
 * the page does.
 */
export const RestaurantListItem = memo(function RestaurantListItem({
  item,
  index,
  onChangeisFavoriteValue,
  onPressRestaurantCard,
  ...look
}: RestaurantListItemProps) {
  const press = useSameFunction((cardMerchant: Merchant) =>
    onPressRestaurantCard(item, index, cardMerchant),
  );
  const pressHeart = useSameFunction((cardMerchant: Merchant) =>
    onChangeisFavoriteValue?.(item, cardMerchant),
  );
  return (
    <RestaurantCard
      {...item}
      type="vertical"
      style={styles.row}
      {...look}
      onPress={press}
      onPressFavorite={onChangeisFavoriteValue && pressHeart}
    />
  );
});

/** What a list needs to show restaurants. */
export const restaurantRows = (rows: Omit<RestaurantListItemProps, 'item' | 'index'>) => ({
  keyExtractor: rowKeyOf,
  renderItem: ({ item, index }: { item: Store; index: number }) => (
    <RestaurantListItem item={item} index={index} {...rows} />
  ),
  // So many fill the window of a tall phone.
  initialNumToRender: 6,
});

/** Without a channel a restaurant may stand in a list once for each. */
export const rowKeyOf = ({ id, orderOperationType }: Store): string =>
  `${id} ${orderOperationType}`;

const styles = StyleSheet.create({
  // Part of the row: a list doesn't count the gaps of its content, and would take the rows far down for higher up than
  // they are.
  row: { width: 'auto', marginTop: 8, marginHorizontal: 16 },
});
