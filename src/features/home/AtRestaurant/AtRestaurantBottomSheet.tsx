/*
 * Lists the restaurants found around the user inside a bottom sheet, in one column or as a
 * wrapping grid depending on their number. A press hands the restaurant to the shared open
 * function and then hides the sheet.
 */
import { StyleSheet, View } from 'react-native';

import { RestaurantCard } from '#/features/discovery/RestaurantCard/RestaurantCard';
import { useOpenRestaurant } from '#/features/discovery/useOpenRestaurant';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import { useFoundRestaurants } from './useRestaurantsHere';

/** More restaurants than these stand in two columns. */
const IN_ONE_COLUMN = 3;

export function AtRestaurantBottomSheet() {
  const stores = useFoundRestaurants();
  // Three restaurants still stand in a column of vertical cards; a fourth switches both the
  // container and the card type to the grid.
  const isColumn = stores.length <= IN_ONE_COLUMN;
  // No merchant is given here and the press passes only the store, so the channel reported and
  // kept is the one that currentMerchant holds at that moment.
  const open = useOpenRestaurant({
    type: 'Restaurant Filter',
    page: 'atRestaurantBottomSheetListing',
  });

  return (
    <View style={[styles.list, !isColumn && styles.grid]}>
      {stores.map((store) => (
        <RestaurantCard
          key={store.id}
          {...store}
          merchant="Pickup"
          type={isColumn ? 'vertical' : 'regular'}
          onPress={() => {
            open(store);
            CustomBottomSheet.hide();
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 8, padding: 16, paddingTop: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
});
