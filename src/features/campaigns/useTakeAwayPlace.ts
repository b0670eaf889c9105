import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { useAddress } from '#/features/address/useAddress';

/**
 * Somebody who has not chosen a channel yet orders for their address. This looks for take-away restaurants there,
 * too. Without an address the place for take-away stays as it is.
 */
export function useTakeAwayPlace(): () => void {
  const { deliveryLocation, locationInfo } = useAddress();
  return () => {
    if (deliveryLocation) writePickupAddress({ location: deliveryLocation, ...locationInfo });
  };
}
