import { useEffect, useRef, useState } from 'react';

import { adjustInit } from '#/analytics/adjust';
import { insiderInit } from '#/analytics/insider';
import { useGetLocationPermissionStatus } from '#/features/address/data/locationPermission';
import { useAddress } from '#/features/address/useAddress';
import { readLaunchLink } from '#/platform/appLinks';
import { readLaunchMessage } from '#/platform/pushMessages';
import { logger } from '#/services/logger/logger';
import { keepLink, setLinkFollower, takeKeptLink } from '#/services/navigation/followLink';
import { navigationRef } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { behindVeil } from '#/ui/Loading/veil';

import type { LinkConditions } from '../navigation/linkGuards';
import { isOwnLink } from '../navigation/linking';
import { navigateByDeeplink } from '../navigation/navigateByDeeplink';
import { linkOf } from '../useArrivingLinks';
import { takeTurn } from './launchLink';
import { usePlaceForLinks } from './usePlaceForLinks';

/**
 * Follows the links that reach the app while it runs. Returns what follows the one that launched it, once
 * the navigator is ready, and starts the services that bring more of them; `onLaunched` runs after that.
 */
export function useLinks(onLaunched?: () => void): () => void {
  const { isLoggedIn = false } = useAuthContext();
  const isLocationPermissionGranted = useGetLocationPermissionStatus();
  const { location } = useAddress();

  // Links come at any time: what counts is who uses the app then, and where.
  const conditions = useRef<LinkConditions>(null);
  useEffect(() => {
    conditions.current = { isLoggedIn, isLocationPermissionGranted, location };
  });
  const place = usePlaceForLinks();
  const [followWhenPossible] = useState(() => (deeplinkUrl?: string) => {
    if (!deeplinkUrl) return;
    if (!navigationRef.isReady()) return keepLink(deeplinkUrl);
    const open = async () => {
      if (!conditions.current) return;
      const location = place.placeOf(deeplinkUrl) ?? conditions.current.location;
      await navigateByDeeplink({ deeplinkUrl, ...conditions.current, location });
    };
    if (place.isReadyFor(deeplinkUrl)) return void open();
    void behindVeil(async (isStillHere) => {
      const isWanted = await place.waitFor(deeplinkUrl);
      if (isWanted && isStillHere()) await open();
    });
  });

  useEffect(() => setLinkFollower(followWhenPossible), [followWhenPossible]);

  async function findLaunchLink(): Promise<string | undefined> {
    const isLaunch = takeTurn();
    const messageLink = isLaunch ? linkOf(await readLaunchMessage()) : undefined;
    if (messageLink) return messageLink;

    insiderInit(followWhenPossible);
    const address = (isLaunch && (await readLaunchLink())) || '';
    const launchLink = isOwnLink(address) ? address : undefined;
    void adjustInit(followWhenPossible, launchLink);
    return launchLink;
  }

  return () => {
    findLaunchLink()
      .catch((error) => void logger.error('Launch link error', String(error)))
      .then((launchLink) => {
        followWhenPossible(launchLink);
        // iPhones report the notification that has launched the app as one that was tapped later, too.
        const keptLink = takeKeptLink();
        if (keptLink !== launchLink) followWhenPossible(keptLink);
        onLaunched?.();
      });
  };
}
