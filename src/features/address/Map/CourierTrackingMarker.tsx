import { MapMarker } from '#/platform/MapView';
import { type IconName, icons } from '#/ui/Icon/icons';

interface CourierTrackingMarkerProps {
  courierLatitude?: number;
  courierLongitude?: number;
  deliveryLatitude?: number;
  deliveryLongitude?: number;
  storeLatitude?: number;
  storeLongitude?: number;
}

/** The courier between the restaurant and the address, as far as their places are known. */
export const CourierTrackingMarker = (places: CourierTrackingMarkerProps) => (
  <>
    <PlaceMarker
      latitude={places.courierLatitude}
      longitude={places.courierLongitude}
      icon="courier_marker"
      isOnTop
    />
    <PlaceMarker
      latitude={places.deliveryLatitude}
      longitude={places.deliveryLongitude}
      icon="address_marker"
    />
    <PlaceMarker
      latitude={places.storeLatitude}
      longitude={places.storeLongitude}
      icon="restaurant_marker"
    />
  </>
);

interface PlaceMarkerProps {
  latitude?: number;
  longitude?: number;
  icon: IconName;
  isOnTop?: boolean;
}

const PlaceMarker = ({ latitude, longitude, icon, isOnTop }: PlaceMarkerProps) =>
  latitude && longitude ? (
    <MapMarker position={{ latitude, longitude }} picture={icons[icon]} isOnTop={isOnTop} />
  ) : null;
