import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { Merchant } from '#/services/channel/merchant';
import type { EmptyPageProps } from '#/ui/EmptyPage/EmptyPage';
import { QueryList, type PagedQuery } from '#/ui/Query/QueryList';
import { colors } from '#/ui/theme/colors';

import type { Store } from '../data/store';
import { type PressRestaurant, restaurantRows } from '../RestaurantCard/RestaurantListItem';
import { RestaurantCardSwitch, type RestaurantLayout } from './RestaurantCardSwitch';

interface RestaurantListProps {
  query: PagedQuery<Store>;
  /** The page's channel. */
  merchant: Merchant;
  empty?: EmptyPageProps;
  /** Puts a title with the choice of the layout above the restaurants. */
  hasSwitch?: boolean;
  onPress: PressRestaurant;
}

/** A long list of restaurants. */
export function RestaurantList({
  query,
  merchant,
  empty,
  hasSwitch = false,
  onPress,
}: RestaurantListProps) {
  const [layout, setLayout] = useState<RestaurantLayout>('vertical');
  const count = query.data?.pages.length ?? 0;
  const hasRows = count > 0;

  return (
    <QueryList
      query={query}
      empty={empty && { ...empty, style: styles.pearl }}
      {...restaurantRows({ merchant, type: layout, onPressRestaurantCard: onPress })}
      maxToRenderPerBatch={1}
      ListHeaderComponent={
        hasSwitch && hasRows ? (
          <RestaurantCardSwitch
            layout={layout}
            totalRestaurantDataCount={count}
            onToggleSwitch={setLayout}
          />
        ) : null
      }
      ListHeaderComponentStyle={styles.header}
      style={hasSwitch || !hasRows ? styles.pearl : styles.white}
      contentContainerStyle={hasRows && [styles.content, hasSwitch && styles.beneathSwitch]}
    />
  );
}

const styles = StyleSheet.create({
  white: { backgroundColor: colors['BW-white'] },
  pearl: { backgroundColor: colors['BW-pearl'] },
  content: { paddingTop: 8, paddingHorizontal: 0, backgroundColor: colors['BW-white'] },
  beneathSwitch: { paddingTop: 0 },
  header: { backgroundColor: colors['BW-pearl'] },
});
