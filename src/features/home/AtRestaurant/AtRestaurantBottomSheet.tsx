import { StyleSheet, View } from 'react-native';

import type { Store } from '#/features/discovery/data/store';
import { RestaurantCard } from '#/features/discovery/RestaurantCard/RestaurantCard';

import { useFoundRestaurants } from './useRestaurantsHere';

/** More restaurants than these stand in two columns. */
const IN_ONE_COLUMN = 3;

interface AtRestaurantBottomSheetProps {
  onPressRestaurant: (store: Store) => void;
}

export function AtRestaurantBottomSheet({ onPressRestaurant }: AtRestaurantBottomSheetProps) {
  const stores = useFoundRestaurants();
  const isColumn = stores.length <= IN_ONE_COLUMN;

  return (
    <View style={[styles.list, !isColumn && styles.grid]}>
      {stores.map((store) => (
        <RestaurantCard
          key={store.id}
          {...store}
          merchant="Pickup"
          type={isColumn ? 'vertical' : 'regular'}
          onPress={() => onPressRestaurant(store)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16, paddingTop: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
});
