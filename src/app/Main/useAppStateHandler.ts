import { useEffect, useEffectEvent } from 'react';

import { switchRecording } from '#/analytics/fullstory';
import { useAddressRecheck } from '#/features/address/addressCheck/useAddressRecheck';
import { fetchSavedAddresses } from '#/features/address/data/myAddresses';
import { refreshProfile } from '#/features/auth/data/profile';
import { onReturnToApp } from '#/platform/appActivity';
import { appSettings } from '#/services/appSettings/useGetAppSettings';
import { useAnswer } from '#/services/http/answerQuery';
import { logger } from '#/services/logger/logger';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';

/** What the user may have changed on another phone meanwhile. */
function renewUserData() {
  refreshProfile();
  fetchSavedAddresses().catch((error) => logger.error('Resume error', String(error)));
}

/** Brings the app up to date when people come back to it. */
export function useAppStateHandler(): void {
  const { isLoggedIn } = useAuthContext();
  const settings = useAnswer(appSettings);
  const checkAddressAgain = useAddressRecheck();

  const comeBack = useEffectEvent(() => {
    if (isLoggedIn) renewUserData();
    CustomBottomSheet.hide();
    if (settings) switchRecording(settings);
    checkAddressAgain(currentRouteName()).catch((error) =>
      logger.error('Resume error', String(error)),
    );
  });

  useEffect(() => onReturnToApp(comeBack), []);
}
