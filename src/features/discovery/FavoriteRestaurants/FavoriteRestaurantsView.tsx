import { StyleSheet } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { type Merchant, MerchantEnum } from '#/services/channel/merchant';
import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';
import { QueryView } from '#/ui/Query/QueryView';
import { colors } from '#/ui/theme/colors';

import type { Store } from '../data/store';
import { type PressRestaurant, restaurantRows } from '../RestaurantCard/RestaurantListItem';

interface FavoriteRestaurantsViewProps {
  query: {
    data: Store[] | undefined;
    isFetching: boolean;
    isError: boolean;
    refetch: () => unknown;
  };
  merchant: Merchant;
  isNavigateFromProfile: boolean;
  onNavigateDiscover: () => void;
  onNavigateRestaurant: PressRestaurant;
  onChangeIsFavoriteValue: (store: Store) => void;
}

export function FavoriteRestaurantsView({
  query,
  merchant,
  isNavigateFromProfile,
  onNavigateDiscover,
  onNavigateRestaurant,
  onChangeIsFavoriteValue,
}: FavoriteRestaurantsViewProps) {
  const translate = useTranslate();
  const isBlue = merchant === MerchantEnum.Pickup && !isNavigateFromProfile;
  return (
    <QueryView
      query={query}
      empty={{
        icon: { source: 'store', size: 48 },
        merchant,
        isNavigateFromProfile,
        title: translate('favoritesRestaurants.notFound.title'),
        description: translate('favoritesRestaurants.notFound.description'),
        button: {
          size: 'large',
          text: translate('favoritesRestaurants.notFound.buttonText'),
          color: isBlue ? 'secondary' : 'primary',
          onPress: onNavigateDiscover,
        },
      }}
    >
      {(restaurants) => (
        <InfinityScroll
          data={restaurants}
          {...restaurantRows({
            merchant,
            isNavigateFromProfile,
            onPressRestaurantCard: onNavigateRestaurant,
            onChangeisFavoriteValue: onChangeIsFavoriteValue,
          })}
          style={styles.page}
          contentContainerStyle={styles.content}
        />
      )}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { paddingTop: 8, paddingHorizontal: 0 },
});
