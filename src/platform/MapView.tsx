import Constants from 'expo-constants';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import Maps, { type Details, Marker, PROVIDER_GOOGLE, type Region } from 'react-native-maps';

import { GLIDE, type MapMarkerProps, type MapViewProps } from './MapView.types';

/** The maps' own library ends the app when it finds no key. */
const hasKey = Boolean(Constants.expoConfig?.extra?.hasMapsKey);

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
  const map = useRef<Maps>(null);
  useImperativeHandle(
    ref,
    () => ({ animateToRegion: (target) => map.current?.animateToRegion(target, GLIDE) }),
    [],
  );

  if (!hasKey) return null;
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
      onRegionChangeComplete={(shown: Region, { isGesture }: Details) => {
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
}: MapMarkerProps) => (
  <Marker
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
