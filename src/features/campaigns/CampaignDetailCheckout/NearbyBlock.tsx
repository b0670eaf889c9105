import { StyleSheet } from 'react-native';

import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { Map } from '#/features/address/Map/Map';
import { useAddress } from '#/features/address/useAddress';
import type { Store } from '#/features/discovery/data/store';
import { RestaurantCard } from '#/features/discovery/RestaurantCard/RestaurantCard';
import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { type Merchant, useGetMerchant } from '#/services/channel/merchant';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface NearbyBlockProps {
  restaurants?: Store[];
  isRestaurantMissing: boolean;
  onPressRestaurant: (store: Store, index: number) => void;
  onPressFavorite: (store: Store, cardMerchant: Merchant) => void;
  onPressSeeMap: () => void;
}

/** Where a take-away customer can go, or a map to look for it. */
export function NearbyBlock({ restaurants = [], onPressSeeMap, ...rest }: NearbyBlockProps) {
  const translate = useTranslate();
  const isPermitted = useGetLocationPermissionStatus();
  const { location } = useAddress();

  if (restaurants.length > 0) {
    return (
      <Card>
        <Carousel
          visibleHeader
          title={translate('home.near-restaurants.title')}
          allText={translate('campaign.seeAllInMap')}
          onAllPress={onPressSeeMap}
          data={restaurants}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => <Nearby store={item} index={index} {...rest} />}
          contentContainerStyle={styles.cards}
        />
      </Card>
    );
  }
  if (!isPermitted || !location) return null;
  return (
    <Card>
      <Carousel
        visibleHeader
        title={translate('home.discovery-restaurants.title')}
        onAllPress={onPressSeeMap}
        data={[]}
        renderItem={null}
      />
      <Touchable
        onPress={onPressSeeMap}
        accessibilityLabel={translate('home.discovery-restaurants.title')}
        style={styles.map}
      >
        <Map enabled={false} region={location} isShowLocationMarker={false} isShowsUserLocation />
      </Touchable>
    </Card>
  );
}

interface NearbyProps extends Omit<NearbyBlockProps, 'restaurants' | 'onPressSeeMap'> {
  store: Store;
  index: number;
}

function Nearby({
  store,
  index,
  isRestaurantMissing,
  onPressRestaurant,
  onPressFavorite,
}: NearbyProps) {
  const merchant = useGetMerchant();
  const { width } = useWindowSize();
  return (
    <RestaurantCard
      {...store}
      merchant={merchant}
      type="vertical"
      style={[{ width: width - 40 }, isRestaurantMissing && styles.missing]}
      onPress={() => onPressRestaurant(store, index)}
      onPressFavorite={(cardMerchant) => onPressFavorite(store, cardMerchant)}
    />
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, paddingHorizontal: 16 },
  missing: { borderColor: colors['brand-red'] },
  map: { height: 180, marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
});
