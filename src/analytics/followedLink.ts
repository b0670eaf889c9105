import type { Position } from '#/features/address/data/position';

/** What decides whether a link may open its page. */
export interface LinkConditions {
  isLoggedIn: boolean;
  /** Absent while it is not known yet. */
  isLocationPermissionGranted?: boolean;
  location?: Position;
}

/** Services report links, and only the app's shell can follow them: it hands its way of doing so in. */
export interface LinkFollower extends LinkConditions {
  navigateByDeeplink: (link: LinkConditions & { deeplinkUrl?: string }) => unknown;
}
