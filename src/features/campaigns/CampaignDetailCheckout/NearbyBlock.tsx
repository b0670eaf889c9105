/*
 * Offers one of two ways to a restaurant: a carousel of the given restaurants, or, when there are
 * none, a map preview that leads to the same place as the carousel's "see all" link. The preview
 * needs both the location permission and a known location; without them nothing is rendered. The
 * data and handlers for restaurants come from the parent, while permission, location, merchant and
 * window width are read here.
 */
import { StyleSheet } from 'react-native';

import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { Map } from '#/features/address/Map/Map';
import { useAddress } from '#/features/address/useAddress';
import type { Store } from '#/features/discovery/data/store';
import { RestaurantListItem } from '#/features/discovery/RestaurantCard/RestaurantListItem';
import { CARD_MARGIN } from '#/features/discovery/rules/cardStrip';
import { useTranslate } from '#/i18n/translate';
import { useWindowSize } from '#/platform/windowSize';
import { useGetMerchant } from '#/services/channel/merchant';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';
import { CarouselHeader } from '#/ui/Carousel/CarouselHeader';
import { colors } from '#/ui/theme/colors';
import { Touchable } from '#/ui/Touchable/Touchable';

interface NearbyBlockProps {
  restaurants?: Store[];
  /**
   * When true, it gives the restaurant cards a red border colour, to point at the choice that is
   * still open. It has no effect on the map.
   */
  isRestaurantMissing: boolean;
  onPressRestaurant: (store: Store, index: number) => void;
  onPressFavorite: (store: Store) => void;
  onPressSeeMap: () => void;
}

/** Where a take-away customer can go, or a map to look for it. */
export function NearbyBlock({
  restaurants = [],
  isRestaurantMissing,
  onPressRestaurant,
  onPressFavorite,
  onPressSeeMap,
}: NearbyBlockProps) {
  // The hooks all run before the first return, even those that only one of the two branches uses,
  // so that their order stays the same when the list fills or empties.
  const translate = useTranslate();
  const isPermitted = useGetLocationPermissionStatus();
  const { location } = useAddress();
  const merchant = useGetMerchant();
  const { width } = useWindowSize();

  // Restaurants that are absent and an empty list end up alike, since the parameter defaults to an
  // empty array. Neither the permission nor the location is needed in this branch.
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
          renderItem={({ item, index }) => (
            <RestaurantListItem
              item={item}
              index={index}
              merchant={merchant}
              style={[{ width: width - CARD_MARGIN }, isRestaurantMissing && styles.missing]}
              onPressRestaurantCard={onPressRestaurant}
              onChangeisFavoriteValue={onPressFavorite}
            />
          )}
        />
      </Card>
    );
  }
  // The map takes its region from the location, so it can't be drawn without one.
  if (!isPermitted || !location) return null;
  // The map itself is disabled and serves as a picture: the touchable around it and the header
  // both call the same handler.
  return (
    <Card>
      <CarouselHeader
        title={translate('home.discovery-restaurants.title')}
        onAllPress={onPressSeeMap}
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

const styles = StyleSheet.create({
  missing: { borderColor: colors['brand-red'] },
  map: { height: 180, marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
});
