import { StyleSheet } from 'react-native';

import { Map } from '#/features/address/Map/Map';
import type { Store } from '#/features/discovery/data/store';
import type { Position } from '#/platform/position.types';
import { Card } from '#/ui/Card/Card';
import { CarouselHeader } from '#/ui/Carousel/CarouselHeader';
import { Touchable } from '#/ui/Touchable/Touchable';

interface MapPreviewProps {
  title: string;
  location: Position;
  stores?: Store[];
  onPressAll: () => void;
  onPressMap: () => void;
}

/** Restaurants on a still map, which leads to the real one. */
export const MapPreview = ({
  title,
  location,
  stores,
  onPressAll,
  onPressMap,
}: MapPreviewProps) => (
  <Card>
    <CarouselHeader title={title} onAllPress={onPressAll} />
    <Touchable onPress={onPressMap} accessibilityLabel={title} style={styles.map}>
      <Map
        region={location}
        enabled={false}
        useLocationDisabled={false}
        isShowLocationMarker={false}
        isShowsUserLocation
        markerData={stores}
      />
    </Touchable>
  </Card>
);

const styles = StyleSheet.create({
  map: { height: 180, marginHorizontal: 16, borderRadius: 16, overflow: 'hidden' },
});
