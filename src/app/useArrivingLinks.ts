import { useEffect } from 'react';

import { onLink } from '#/platform/appLinks';
import { onMessageInForeground, onMessageTapped } from '#/platform/pushMessages';
import type { PushMessage } from '#/platform/pushMessages.types';
import { followLink } from '#/services/navigation/followLink';

import { checkAllowedLink } from './navigation/navigateByDeeplink';

/** Hears the links that reach the app while it runs. Above the session, whose splash takes everything else down. */
export function useArrivingLinks(): void {
  useEffect(() => {
    const stops = [
      onLink(followLink),
      onMessageTapped((message) => {
        const link = linkOf(message);
        if (link) followLink(link);
      }),
      onMessageInForeground((message) => {
        const link = linkOf(message);
        if (link && checkAllowedLink(link)) followLink(link);
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
}

export function linkOf(message: PushMessage | null): string | undefined {
  const link = message?.data?.dynamicLink;
  return typeof link === 'string' ? link : undefined;
}
