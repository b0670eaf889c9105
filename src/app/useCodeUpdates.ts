import { useEffect } from 'react';

import { onReturnToApp } from '#/platform/appActivity';
import { installUpdate } from '#/platform/appUpdates';
import { logger } from '#/services/logger/logger';

import { isOnPrivateRoute } from './privateRoutes';

/**
 * Looks for new code whenever people come back to the app, and installs it at once. Somebody who comes back
 * from their bank in the middle of a payment gets it the next time.
 */
export function useCodeUpdates(): void {
  useEffect(
    () =>
      onReturnToApp(() => {
        if (isOnPrivateRoute()) return;
        installUpdate().catch((error) => logger.error('Update error', String(error)));
      }),
    [],
  );
}
