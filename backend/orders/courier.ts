import type { CourierTrackingInfo } from '../../src/features/orders/data/courierTracking';
import { OrderStatusCodeEnum as Status } from '../../src/services/enums/orderEnums';
import { isOwnFleet, type PlacedOrder } from './placedOrder';

/** After so many looks the courier is at the address, and after as many more the order is delivered. */
const WAY = 6;
const AT_DOOR = 2;

export const isHandedOver = ({ courierSightings }: PlacedOrder) =>
  courierSightings >= WAY + AT_DOOR;

/** Where the courier is: a little farther at each look, on a straight line from the restaurant. */
export function courierOf(order: PlacedOrder): CourierTrackingInfo {
  const { shop, address, courierSightings, status } = order;
  const isDelivered = status === Status.Delivered;
  const way = isDelivered ? 1 : Math.min(1, courierSightings / WAY);
  const between = (from: number, to = from) =>
    isOwnFleet(order) ? from + (to - from) * way : undefined;
  return {
    isDelivered,
    isAtAddress: way === 1,
    carrierLatitude: between(shop.latitude, address?.latitude),
    carrierLongitude: between(shop.longitude, address?.longitude),
    deliveryLatitude: address?.latitude,
    deliveryLongitude: address?.longitude,
    storeLatitude: shop.latitude,
    storeLongitude: shop.longitude,
  };
}
