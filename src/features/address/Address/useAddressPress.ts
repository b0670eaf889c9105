import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { MerchantEnum, useGetMerchant } from '#/services/channel/merchant';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';

import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { writePickupAddress } from '../data/pickupAddress';
import { useGetMyAddresses } from '../data/myAddresses';
import { headerAddressContentClickEvent } from '../events';
import { pickupAddressAt } from '../rules/pickupAddressAt';
import { useGeolocation } from '../useGeolocation';
import { useLocationPermission } from '../useLocationPermission';

/** One press counts for so long, in milliseconds. */
const PRESS_WINDOW = 1000;

/** Lets the user change the place in the way that fits: who they are, and how they order. */
export function useAddressPress({ title, fromScreen }: { title?: string; fromScreen?: string }) {
  const navigation = useNavigation();
  const merchant = useGetMerchant();
  const { isLoggedIn } = useAuthContext();
  const myAddresses = useGetMyAddresses();
  const isPermitted = useGetLocationPermissionStatus();
  const { checkLocationPermissionStatus } = useLocationPermission();
  const { getCurrentLocation } = useGeolocation();
  const lastPress = useRef(-Infinity);

  /** Take-away is looked for where the phone is. */
  const moveToPhone = async () => {
    const { location, locationInfo } = await getCurrentLocation(true);
    if (location && locationInfo) writePickupAddress(pickupAddressAt(location, locationInfo));
  };

  const changeAddress = async () => {
    headerAddressContentClickEvent(currentRouteName(), merchant, myAddresses);
    await checkLocationPermissionStatus();
    if (merchant === MerchantEnum.Pickup && isPermitted) return moveToPhone();
    if (merchant !== MerchantEnum.Pickup && isLoggedIn) return navigation.navigate('MyAddresses');
    navigation.navigate('SelectAddressFromMap', { fromScreen, title });
  };

  return () => {
    const now = Date.now();
    if (now - lastPress.current < PRESS_WINDOW) return;
    lastPress.current = now;
    void changeAddress();
  };
}
