import { useEffect, useEffectEvent, useState } from 'react';

import { useGetMyAddressQuery } from '#/features/address/data/userAddress';
import { useGetDeviceAddress } from '#/features/address/data/deviceAddress';
import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { preparedAddress } from '#/features/address/data/myAddresses';
import { pickupAddressAt } from '#/features/address/rules/pickupAddressAt';
import { useGeolocation } from '#/features/address/useGeolocation';
import { useLocationPermission } from '#/features/address/useLocationPermission';
import { useMerchantQuery, useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { logger } from '#/services/logger/logger';
import { useAuthContext } from '#/services/session/auth.context';

import { useAddressChecks } from './useAddressChecks';

/**
 * Finds out at the start where the user is and which address the app works with. Returns whether that is
 * still going on; the splash stays until then.
 */
export function useAddressControl(): boolean {
  const [isPending, setIsPending] = useState(true);
  const { isLoggedIn = false } = useAuthContext();
  const isPermitted = useGetLocationPermissionStatus();
  const { isFetched: areChannelsKnown } = useMerchantQuery(false);
  const { deliverySalesChannelId } = useSalesChannelId();
  const { data: savedAddresses, isFetched: areAddressesFetched } = useGetMyAddressQuery(
    undefined,
    isLoggedIn,
  );
  const { isFetched: isDeviceAddressFetched } = useGetDeviceAddress(
    !isLoggedIn && isPermitted === false,
  );
  const { getCurrentLocation } = useGeolocation();
  const { checkUser, checkGuest } = useAddressChecks();
  useLocationPermission();

  /** Where the phone is. With place names it is also where take-away orders are looked for. */
  async function locate() {
    const { location, locationInfo } = await getCurrentLocation(true);
    if (location && locationInfo) writePickupAddress(pickupAddressAt(location, locationInfo));
    return { location, locationInfo };
  }

  async function checkUserAtStart() {
    const addressData = savedAddresses ?? [];
    const { location, locationInfo } = isPermitted ? await locate() : {};
    const isSettled =
      location !== undefined &&
      (await checkUser({ location, locationInfo, addressData }).catch(logFailure));
    // Whatever became of the check, the user's saved addresses are there to order for.
    if (!isSettled) preparedAddress({ addressData });
  }

  async function checkGuestAtStart() {
    const { location } = await locate();
    if (location) await checkGuest(location);
  }

  const run = useEffectEvent((check: () => Promise<void>) => {
    check()
      .catch(logFailure)
      .finally(() => setIsPending(false));
  });
  const startUserCheck = useEffectEvent(() => run(checkUserAtStart));
  const startGuestCheck = useEffectEvent(() => run(checkGuestAtStart));

  // Once per sign-in and change of the permission. A change of the list is the user's own doing: another
  // check would undo it.
  const isUserReady = isLoggedIn && isPermitted !== undefined && areAddressesFetched;
  useEffect(() => {
    if (isUserReady) startUserCheck();
  }, [isUserReady, isPermitted]);

  const isGuestWaiting = !isLoggedIn && isPending && areChannelsKnown;
  // Without a delivery channel there is nothing to check an address for.
  const hasNothingToCheck =
    !deliverySalesChannelId || (isPermitted === false && isDeviceAddressFetched);
  if (isGuestWaiting && hasNothingToCheck) setIsPending(false);

  const isGuestReady = isGuestWaiting && !hasNothingToCheck && isPermitted === true;
  useEffect(() => {
    if (isGuestReady) startGuestCheck();
  }, [isGuestReady]);

  return isPending;
}

const logFailure = (error: unknown) => logger.error('Address check error', String(error));
