import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { useGetPickupAddress } from '#/features/address/data/pickupAddress';
import { showLocationPermissionSheet } from '#/features/address/showLocationPermissionSheet';
import { locationBottomSheetViewEvent } from '#/features/home/splitEvents';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

import {
  setCampaignPickupLocation,
  useCampaignPickupLocation,
} from '#/features/basket/data/selectedOffer';
import { useWhen } from '#/ui/Screen/useOnChange';

/**
 * Asks for the position, without which no restaurant can be found. A take-away customer is asked unbidden, but only
 * once while the app runs, and only that answer is reported.
 */
export function useAskForPosition(): () => void {
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const pickupAddress = useGetPickupAddress();
  const wasAsked = useCampaignPickupLocation();

  const ask = (report?: (answer: 'Confirm' | 'Cancel') => void) =>
    showLocationPermissionSheet({
      merchant,
      onDecline: () => CustomBottomSheet.hide(),
      report,
    });

  const isDue =
    !isPermitted && merchant === MerchantEnum.Pickup && !pickupAddress?.location && !wasAsked;
  useWhen(isDue, () => {
    setCampaignPickupLocation(true);
    ask((answer) => locationBottomSheetViewEvent(merchant, isLoggedIn, answer));
  });

  return () => ask();
}
