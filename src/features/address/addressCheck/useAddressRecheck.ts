import { useRef } from 'react';

import { useAuthContext } from '#/services/session/auth.context';
import { Popup } from '#/ui/Popup/Popup';

import { pickupAddressAt, writePickupAddress } from '../data/pickupAddress';
import type { LocationInfo } from '../data/place';
import type { Position } from '#/platform/position.types';
import { isWithinRadius } from '../rules/distance';
import { useCurrentPosition } from '../useCurrentPosition';
import { useGeolocation } from '../useGeolocation';
import { useAddressChecks } from './useAddressChecks';

/** Routes on which it matters at once that the phone has moved. The wallet's home counts too. */
const ROUTES_TO_CHECK_ON = /Home|Split|CampaignDetailCheckout/;

/** Returns what looks, when people come back to a page of the app, whether they have moved meanwhile. */
export function useAddressRecheck(): (route: string) => Promise<void> {
  const { isLoggedIn } = useAuthContext();
  const { currentPosition: last, setCurrentPosition } = useCurrentPosition();
  const { getCurrentLocation } = useGeolocation();
  const { checkUser, checkGuest } = useAddressChecks();
  const isLocating = useRef(false);

  async function check(location: Position, locationInfo?: LocationInfo) {
    const remember = () => setCurrentPosition(location);
    if (isLoggedIn) {
      if (await checkUser(location, locationInfo)) remember();
      return;
    }
    const question = await checkGuest(location, remember);
    if (question) Popup.show(question);
  }

  return async (route) => {
    if (!ROUTES_TO_CHECK_ON.test(route) || isLocating.current) return;

    isLocating.current = true;
    const { location, locationInfo } = await getCurrentLocation(true).finally(() => {
      isLocating.current = false;
    });
    if (!location) return;

    if (route.includes('CampaignDetailCheckout')) {
      // A position without place names leaves the take-away location as it was.
      if (locationInfo) writePickupAddress(pickupAddressAt(location, locationInfo));
      setCurrentPosition(location);
    }
    if (last && hasMoved(last, location)) await check(location, locationInfo);
  };
}

const hasMoved = (from: Position, to: Position) =>
  !isWithinRadius(from.latitude, from.longitude, to.latitude, to.longitude);
