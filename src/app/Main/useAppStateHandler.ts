import { useEffect, useEffectEvent, useRef } from 'react';

import type { LocationInfo } from '#/features/address/data/place';
import type { Position } from '#/features/address/data/position';
import { useGetMyAddressQuery } from '#/features/address/data/userAddress';
import { writePickupAddress } from '#/features/address/data/pickupAddress';
import { isWithinRadius } from '#/features/address/rules/distance';
import { pickupAddressAt } from '#/features/address/rules/pickupAddressAt';
import { useCurrentPosition } from '#/features/address/useCurrentPosition';
import { useGeolocation } from '#/features/address/useGeolocation';
import { useFetchingKeysForLoading } from '#/features/home/useFetchingKeysForLoading';
import { onReturnToApp } from '#/platform/appActivity';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { logger } from '#/services/logger/logger';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { fullStoryEnabled } from '#/services/query/appState';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { Loading } from '#/ui/Loading/Loading';

import { useAddressChecks } from './useAddressChecks';

/** Routes on which it matters at once that the phone has moved. The wallet's home counts too. */
const ROUTES_TO_CHECK_ON = /Home|Split|CampaignDetailCheckout/;

/** Brings the app up to date when people come back to it. */
export function useAppStateHandler(): void {
  const { isLoggedIn } = useAuthContext();
  const { data: savedAddresses } = useGetMyAddressQuery(undefined, false);
  const { data: appSettings } = useGetAppSettings(false);
  const { currentPosition, setCurrentPosition } = useCurrentPosition();
  const { getCurrentLocation } = useGeolocation();
  const { checkUser, checkGuest } = useAddressChecks();
  const isLocating = useRef(false);
  useFetchingKeysForLoading();

  const moveTo = ({ latitude, longitude }: Position) => setCurrentPosition({ latitude, longitude });

  async function checkUserAgain(location: Position, locationInfo?: LocationInfo) {
    const addressData = savedAddresses ?? [];
    try {
      const check = { location, locationInfo, addressData, isUpdateQuery: true };
      if (await checkUser(check)) moveTo(location);
    } finally {
      Loading.hide();
    }
  }

  const checkGuestAgain = (location: Position) => checkGuest(location, () => moveTo(location));

  function checkAgain(location: Position, locationInfo?: LocationInfo) {
    const check = isLoggedIn ? checkUserAgain(location, locationInfo) : checkGuestAgain(location);
    check.catch(logFailure);
  }

  const comeBack = useEffectEvent(async () => {
    CustomBottomSheet.hide();
    if (appSettings) {
      fullStoryEnabled.write(appSettings.generalSettings?.isFullStoryActive === true);
    }
    const route = currentRouteName();
    if (!ROUTES_TO_CHECK_ON.test(route) || isLocating.current) return;

    isLocating.current = true;
    const { location, locationInfo } = await getCurrentLocation(true).finally(() => {
      isLocating.current = false;
    });
    if (!location) return;

    const last = currentPosition;
    if (route.includes('CampaignDetailCheckout')) {
      // A position without place names leaves the take-away location as it was.
      if (locationInfo) writePickupAddress(pickupAddressAt(location, locationInfo));
      moveTo(location);
    }
    if (last && hasMoved(last, location)) checkAgain(location, locationInfo);
  });

  useEffect(() => onReturnToApp(() => void comeBack().catch(logFailure)), []);
}

const hasMoved = (from: Position, to: Position) =>
  !isWithinRadius(from.latitude, from.longitude, to.latitude, to.longitude);

const logFailure = (error: unknown) => logger.error('Resume error', String(error));
