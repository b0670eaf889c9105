import { useEffect, useState } from 'react';

import { salesChannels, useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { useFetchByQuery } from '#/services/http/useFetchByQuery';
import { logger } from '#/services/logger/logger';
import { useAuthContext } from '#/services/session/auth.context';
import { useForAWhile } from '#/services/useForAWhile';
import { Popup } from '#/ui/Popup/Popup';
import type { PopupOptions } from '#/ui/Popup/popupOptions';
import { useOnChange } from '#/ui/Screen/useOnChange';

import { useGetDeviceAddress } from '../data/deviceAddress';
import { useGetLocationPermissionStatus } from '../data/locationPermission';
import { preparedAddress } from '../data/myAddresses';
import { markLook } from '../data/placeSearch';
import { pickupAddressAt, readPickupAddress, writePickupAddress } from '../data/pickupAddress';
import { useGetMyAddressQuery } from '../data/userAddress';
import { useGeolocation } from '../useGeolocation';
import { useLocationPermission } from '../useLocationPermission';
import { useAddressChecks } from './useAddressChecks';
import { usePlaceSearch } from './usePlaceSearch';

/** The start waits no longer than this, in milliseconds. The rest is settled behind the first screen. */
const LONGEST_WAIT = 5000;

/**
 * Finds out at the start where the user is and which address the app works with. Returns whether the splash
 * has to stay for that. Questions to the user wait until `mayAsk`.
 */
export function useAddressControl(mayAsk: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);
  const [question, setQuestion] = useState<PopupOptions>();
  const { isLoggedIn = false } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const { isFetched: areChannelsKnown } = useFetchByQuery({ ...salesChannels, enabled: false });
  const { deliverySalesChannelId } = useSalesChannelId();
  const savedAddresses = useGetMyAddressQuery(undefined, isLoggedIn);
  const deviceAddress = useGetDeviceAddress(!isLoggedIn);
  const { getCurrentLocation } = useGeolocation();
  const { checkUser, checkGuest } = useAddressChecks();
  useLocationPermission();

  /** Where the phone is. With place names it is also where take-away orders are looked for. */
  async function locate() {
    const placeBefore = readPickupAddress();
    const { location, locationInfo } = await getCurrentLocation(true);
    if (location && locationInfo && readPickupAddress() === placeBefore) {
      writePickupAddress(pickupAddressAt(location, locationInfo));
    }
    return { location, locationInfo };
  }

  async function checkUserAtStart() {
    if (!isPermitted) return preparedAddress({});
    const { location, locationInfo } = await locate();
    if (location) await checkUser(location, locationInfo);
  }

  async function checkGuestAtStart() {
    // Without a delivery channel there is nothing to check an address for.
    if (!isPermitted || !deliverySalesChannelId) return;
    const { location } = await locate();
    const next = location && (await checkGuest(location));
    // Once is enough, however often the place is looked for.
    setQuestion((asked) => asked ?? next);
  }

  // For users once per sign-in and change of the permission, and when a list that failed has come after all. A change of
  // the list is their own doing: another check would undo it.
  const isUserReady = isPermitted !== undefined && savedAddresses.isFetched;
  const userCheck = isUserReady && `${isPermitted} ${savedAddresses.data !== undefined}`;
  const hasNothingToCheck =
    !deliverySalesChannelId || (isPermitted === false && deviceAddress.isFetched);
  const isGuestReady = areChannelsKnown && (isPermitted || hasNothingToCheck);
  const due = isLoggedIn ? userCheck : isGuestReady;
  useOnChange(due, () => {
    if (!due) return;
    markLook(isLoggedIn ? checkUserAtStart() : checkGuestAtStart())
      .catch((error) => logger.error('Address check error', String(error)))
      .finally(() => setIsSettled(true));
  });

  const knownPlace = isLoggedIn ? savedAddresses : deviceAddress;
  const checkGuestAgain = deliverySalesChannelId ? checkGuestAtStart : locate;
  usePlaceSearch({
    isOn: isSettled,
    hasNoAnswer: knownPlace.data === undefined,
    askAgain: knownPlace.refetch,
    locate,
    check: isLoggedIn ? checkUserAtStart : checkGuestAgain,
  });

  useEffect(() => {
    if (mayAsk && question) Popup.show(question);
  }, [mayAsk, question]);

  return useForAWhile(!isSettled, LONGEST_WAIT);
}
