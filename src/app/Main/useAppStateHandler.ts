import { useEffect, useEffectEvent } from 'react';

import { switchRecording } from '#/analytics/fullstory';
import { useAddressRecheck } from '#/features/address/addressCheck/useAddressRecheck';
import { onReturnToApp } from '#/platform/appActivity';
import { useGetAppSettings } from '#/services/appSettings/useGetAppSettings';
import { logger } from '#/services/logger/logger';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

/** Brings the app up to date when people come back to it. */
export function useAppStateHandler(): void {
  const { data: appSettings } = useGetAppSettings(false);
  const checkAddressAgain = useAddressRecheck();

  const comeBack = useEffectEvent(() => {
    CustomBottomSheet.hide();
    if (appSettings) switchRecording(appSettings);
    checkAddressAgain(currentRouteName()).catch((error) =>
      logger.error('Resume error', String(error)),
    );
  });

  useEffect(() => onReturnToApp(comeBack), []);
}
