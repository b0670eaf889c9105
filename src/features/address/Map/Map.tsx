import { type Ref, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { Store } from '#/features/discovery/data/store';
import type { CourierTrackingInfo } from '#/features/orders/data/courierTracking';
import { useTranslate } from '#/i18n/translate';
import { MapView } from '#/platform/MapView';
import type { MapHandle } from '#/platform/MapView.types';
import { httpClient } from '#/services/http/httpClient';

import type { MapRegion, Position } from '#/platform/position.types';
import { placeUnderPin } from '../rules/placeUnderPin';
import { adjustMarkerPosition } from '../rules/storeMarkers';
import { useLocation } from '../useLocation';
import { CourierTrackingMarker } from './CourierTrackingMarker';
import { customMapStyle } from './customMapStyle';
import { CustomMarker } from './CustomMarker';
import { StoreMarker } from './StoreMarker';

interface MapProps {
  ref?: Ref<MapHandle>;
  /** Each new place moves the map there. Without its span, the map keeps the one that it shows. */
  region?: Position & Partial<MapRegion>;
  /** False makes a still picture, which leaves presses to what lies around it. */
  enabled?: boolean;
  isShowLocationMarker?: boolean;
  /** The pin tells what stands beneath it. */
  isShowMarkerInfo?: boolean;
  isShowNeighbourhood?: boolean;
  /** Not what the name says: true ties the pin's text to where the phone is, false to `region` and to dragging. */
  useLocationDisabled?: boolean;
  isShowsUserLocation?: boolean;
  markerData?: Store[];
  selectedStoreIndex?: number;
  onChangeSelectedStore?: (store: Store, index: number) => void;
  /** Called when a person has moved the map, and never when the app has. */
  onRegionChangeComplete?: (region: MapRegion) => void;
  courierMarkerData?: CourierTrackingInfo[];
  containerStyle?: StyleProp<ViewStyle>;
  mapStyle?: StyleProp<ViewStyle>;
}

/** The app's one map. It fills what it stands in. */
export function Map({
  ref,
  region,
  enabled = true,
  isShowLocationMarker = true,
  isShowMarkerInfo = true,
  isShowNeighbourhood,
  useLocationDisabled = true,
  isShowsUserLocation,
  markerData = [],
  selectedStoreIndex,
  onChangeSelectedStore,
  onRegionChangeComplete,
  courierMarkerData = [],
  containerStyle,
  mapStyle,
}: MapProps) {
  const translate = useTranslate();
  const { locationInfo, setLocation } = useLocation(useLocationDisabled);
  const [shown, setShown] = useState<Partial<MapRegion>>(usualSpan);
  const [given, setGiven] = useState<MapProps['region']>();

  // By value: callers make a new object for the same place, which must not take the map back there.
  if (!isSame(region, given)) {
    setGiven(region);
    const next = { ...shown, ...region };
    if (!isSame(next, shown)) setShown(next);
    if (enabled && region) setLocation(region);
  }

  const moveByHand = (moved: MapRegion) => {
    if (enabled) setLocation(moved);
    setShown(moved);
    onRegionChangeComplete?.(moved);
  };

  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.map, !enabled && styles.still, mapStyle]}>
        <MapView
          ref={ref}
          region={isPlace(shown) ? shown : undefined}
          isMovable={enabled}
          onMovedByHand={moveByHand}
          showsUserLocation={isShowsUserLocation}
          accessibilityLabel={translate('campaign.seeAllInMap')}
          styleRules={customMapStyle}
          groundUrl={groundUrl}
        >
          {adjustMarkerPosition(markerData).map((store, index) => (
            <StoreMarker
              // Without a channel a restaurant may stand in the list once for each.
              key={`${store.id} ${store.orderOperationType}`}
              data={store}
              index={index}
              selectedStore={index === selectedStoreIndex}
              onChangeSelectedStore={onChangeSelectedStore}
            />
          ))}
          {courierMarkerData.map(({ carrierLatitude, carrierLongitude, ...places }, index) => (
            <CourierTrackingMarker
              key={index}
              courierLatitude={carrierLatitude}
              courierLongitude={carrierLongitude}
              {...places}
            />
          ))}
        </MapView>
      </View>
      {isShowLocationMarker && (
        <CustomMarker
          tooltipText={
            isShowMarkerInfo ? placeUnderPin(locationInfo, isShowNeighbourhood) : undefined
          }
        />
      )}
    </View>
  );
}

const usualSpan = { latitudeDelta: 0.001, longitudeDelta: 0.005 };

const groundUrl = httpClient.getUri({ url: 'map/{z}/{x}/{y}.svg' });

const isPlace = (region: Partial<MapRegion>): region is MapRegion =>
  region.latitude !== undefined && region.longitude !== undefined;

const isSame = (one?: Partial<MapRegion>, other?: Partial<MapRegion>) =>
  one?.latitude === other?.latitude &&
  one?.longitude === other?.longitude &&
  one?.latitudeDelta === other?.latitudeDelta &&
  one?.longitudeDelta === other?.longitudeDelta;

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  map: { ...StyleSheet.absoluteFill },
  still: { pointerEvents: 'none' },
});
