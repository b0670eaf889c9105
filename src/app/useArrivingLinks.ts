import { useEffect } from 'react';

import { onLink } from '#/platform/appLinks';
import { onMessageInForeground, onMessageTapped } from '#/platform/pushMessages';
import type { PushMessage } from '#/platform/pushMessages.types';
import { followLink } from '#/services/navigation/followLink';

import { isOwnLink } from './navigation/linking';
import { checkAllowedLink } from './navigation/navigateByDeeplink';

let arrivedAt = 0;

/** Whether a link has just come, in the last seconds: it may not have led anywhere yet. */
export const hasLinkJustCome = (): boolean => Date.now() - arrivedAt < 5000;

function receive(link: string | undefined) {
  if (!link) return;
  arrivedAt = Date.now();
  followLink(link);
}

/** Hears the links that reach the app while it runs. Above the session, whose splash takes everything else down. */
export function useArrivingLinks(): void {
  useEffect(() => {
    const stops = [
      // On iPhones, sign-in services come back in this way, too.
      onLink((link) => isOwnLink(link) && receive(link)),
      onMessageTapped((message) => receive(linkOf(message))),
      onMessageInForeground((message) => {
        const link = linkOf(message);
        if (link && checkAllowedLink(link)) receive(link);
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
}

export function linkOf(message: PushMessage | null): string | undefined {
  const link = message?.data?.dynamicLink;
  return typeof link === 'string' ? link : undefined;
}
