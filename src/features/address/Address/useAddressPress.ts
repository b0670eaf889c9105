import { useNavigation } from '@react-navigation/native';

import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';
import { useOneAtATime } from '#/ui/Touchable/useOneAtATime';

import { showAddressChooser } from '../AddressChooser/showAddressChooser';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { pickupAddressAt, writePickupAddress } from '../data/pickupAddress';
import { useGetMyAddresses } from '../data/myAddresses';
import { headerAddressContentClickEvent } from '../events';
import { useGeolocation } from '../useGeolocation';
import { useLocationPermission } from '../useLocationPermission';
import { useThrottledPress } from '../useThrottledPress';

/** Lets the user change the place in the way that fits: who they are, and how they order. */
export function useAddressPress({ title, fromScreen }: { title?: string; fromScreen?: string }) {
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const myAddresses = useGetMyAddresses();
  const isPermitted = useGetLocationPermissionStatus();
  const { checkLocationPermissionStatus } = useLocationPermission();
  const { getCurrentLocation } = useGeolocation();

  const pickPlace = () => navigation.navigate('SelectAddressFromMap', { fromScreen, title });

  /** Take-away is looked for where the phone is. Where nobody can tell, people say it themselves. */
  const moveToPhone = async (isStillHere: () => boolean) => {
    const { location, locationInfo } = await getCurrentLocation(true);
    if (!isStillHere()) return;
    if (location && locationInfo) writePickupAddress(pickupAddressAt(location, locationInfo));
    else pickPlace();
  };

  const [changeAddress] = useOneAtATime(async () => {
    headerAddressContentClickEvent(currentRouteName(), merchant, myAddresses);
    await checkLocationPermissionStatus();
    if (merchant === MerchantEnum.Pickup && isPermitted) return behindVeil(moveToPhone);
    if (merchant !== MerchantEnum.Pickup && isLoggedIn) return showAddressChooser({ fromScreen });
    pickPlace();
  });

  return useThrottledPress(changeAddress);
}
