import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type * as Library from 'react-native-maps';

import { attempt } from './attempt';
import { builtInSettings } from './builtInSettings';
import { GLIDE, type MapMarkerProps, type MapViewProps } from './MapView.types';

/** A build without the maps' key lacks the library's native part: to import it would end the app. */
const library = attempt((): typeof Library | undefined =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  builtInSettings.hasMapsKey ? require('react-native-maps') : undefined,
);

export function MapView({
  ref,
  region,
  isMovable,
  onMovedByHand,
  showsUserLocation,
  accessibilityLabel,
  styleRules,
  children,
}: MapViewProps) {
  const map = useRef<Library.default>(null);
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: (target) => map.current?.animateToRegion(target, GLIDE) }),
    [],
  );

  if (!library) return null;
  const { default: Maps, PROVIDER_GOOGLE } = library;
  return (
    <Maps
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={region}
      region={region}
      customMapStyle={styleRules}
      scrollEnabled={isMovable}
      zoomEnabled={isMovable}
      rotateEnabled={isMovable}
      pitchEnabled={false}
      showsUserLocation={showsUserLocation}
      accessibilityLabel={accessibilityLabel}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onRegionChangeComplete={(shown: Library.Region, { isGesture }: Library.Details) => {
        if (isGesture) onMovedByHand(shown);
      }}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </Maps>
  );
}

export const MapMarker = ({
  position,
  picture,
  isOnTop = false,
  onPress,
  accessibilityLabel,
}: MapMarkerProps) =>
  library && (
    <library.Marker
      coordinate={position}
      image={picture}
      zIndex={isOnTop ? 1 : 0}
      // The picture is all there is to see: it needs no second look.
      tracksViewChanges={false}
      tappable={onPress !== undefined}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
    />
  );
