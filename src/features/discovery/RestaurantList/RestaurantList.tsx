import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type Merchant, useGetMerchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';
import { QueryList, type PagedQuery } from '#/ui/Query/QueryList';
import { colors } from '#/ui/theme/colors';

import type { Store } from '../data/store';
import { RestaurantCard } from '../RestaurantCard/RestaurantCard';
import { useHeartPress } from '../useHeartPress';
import { RestaurantCardSwitch, type RestaurantLayout } from './RestaurantCardSwitch';

export type PressRestaurant = (store: Store, cardMerchant: Merchant, index: number) => void;

interface RestaurantListProps {
  query: PagedQuery<Store>;
  empty?: EmptyPageProps;
  /** Puts a title with the choice of the layout above the restaurants. */
  hasSwitch?: boolean;
  /** Leaves the place blank, and keeps the chosen layout. */
  isHidden?: boolean;
  onPress: PressRestaurant;
}

/** A long list of restaurants. */
export function RestaurantList({
  query,
  empty,
  hasSwitch = false,
  isHidden = false,
  onPress,
}: RestaurantListProps) {
  const merchant = useGetMerchant();
  const pressHeart = useHeartPress();
  const [layout, setLayout] = useState<RestaurantLayout>('vertical');
  const count = query.data?.pages.length ?? 0;

  if (isHidden) return null;
  return (
    <QueryList
      query={query}
      empty={empty && { ...empty, style: styles.pearl }}
      renderItem={({ item, index }) => (
        <Row
          store={item}
          index={index}
          merchant={merchant}
          layout={layout}
          onPress={onPress}
          onPressHeart={pressHeart}
        />
      )}
      keyExtractor={keyOf}
      ListHeaderComponent={
        hasSwitch && count > 0 ? (
          <RestaurantCardSwitch
            layout={layout}
            totalRestaurantDataCount={count}
            onToggleSwitch={setLayout}
          />
        ) : null
      }
      ListHeaderComponentStyle={styles.header}
      style={hasSwitch || count === 0 ? styles.pearl : styles.white}
      contentContainerStyle={count > 0 && [styles.content, hasSwitch && styles.beneathSwitch]}
    />
  );
}

/** Without a channel a restaurant may stand in a list once for each. */
const keyOf = ({ id, orderOperationType }: Store) => `${id} ${orderOperationType}`;

interface RowProps {
  store: Store;
  index: number;
  merchant: Merchant;
  layout: RestaurantLayout;
  onPress: PressRestaurant;
  onPressHeart: (store: Store, cardMerchant: Merchant) => void;
}

const Row = ({ store, index, merchant, layout, onPress, onPressHeart }: RowProps) => (
  <View style={styles.row}>
    <RestaurantCard
      {...store}
      merchant={merchant}
      type={layout}
      onPress={(cardMerchant) => onPress(store, cardMerchant, index)}
      onPressFavorite={(cardMerchant) => onPressHeart(store, cardMerchant)}
    />
  </View>
);

const styles = StyleSheet.create({
  white: { backgroundColor: colors['BW-white'] },
  pearl: { backgroundColor: colors['BW-pearl'] },
  content: { gap: 8, paddingHorizontal: 0, backgroundColor: colors['BW-white'] },
  beneathSwitch: { paddingTop: 0 },
  header: { backgroundColor: colors['BW-pearl'] },
  row: { paddingHorizontal: 16 },
});
