import { MapMarker } from '#/platform/MapView';
import { type IconName, icons } from '#/ui/Icon/icons';

import { positionOf } from '../rules/positionOf';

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
    {marker('courier_marker', places.courierLatitude, places.courierLongitude)}
    {marker('address_marker', places.deliveryLatitude, places.deliveryLongitude)}
    {marker('restaurant_marker', places.storeLatitude, places.storeLongitude)}
  </>
);

function marker(icon: IconName, latitude?: number, longitude?: number) {
  const position = positionOf({ latitude, longitude });
  const isOnTop = icon === 'courier_marker';
  return position && <MapMarker position={position} picture={icons[icon]} isOnTop={isOnTop} />;
}
