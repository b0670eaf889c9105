import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { showAddressChooser } from '#/features/address/AddressChooser/showAddressChooser';
import { showAtLocationModal } from '#/features/address/data/addressSheets';
import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { useAddressList } from '#/features/address/data/myAddresses';
import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';

/** Asks whoever has no address yet, once, whether orders may go to where the phone is. */
export function useFirstAddressSheet(): void {
  const isInFront = useIsFocused();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const { addresses, isLoading, hasFailed } = useAddressList();
  const isKnown = !isLoading && !hasFailed;
  const addressId = addresses.find(({ selected }) => selected)?.id;
  const mayAsk = showAtLocationModal.useValue();

  const ask = useEffectEvent(() => {
    const isWithout = isLoggedIn && isKnown && !addressId;
    const isDue = isWithout && isPermitted && merchant === MerchantEnum.Delivery;
    if (!isDue || !mayAsk) return;
    showAtLocationModal.write(false);
    showAddressChooser({ fromScreen: MerchantEnum.Delivery, isApproveLocation: true });
  });
  useEffect(() => {
    if (isInFront) ask();
  }, [isInFront, mayAsk, merchant, isKnown, addressId]);
}
