/*
 * Sets up what has to exist before the first render and then defines the app's root component.
 * Loading the module starts crash reporting, keeps the launch screen and reads from storage
 * whether the onboarding was shown. The root then shows either the onboarding or the main part,
 * with the overlays beside both.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';

import { setCrashTag, startCrashReports, withCrashReports } from '#/platform/crashReports';
import { showFocusForKeys } from '#/platform/keyboardFocus';
import { keepLaunchScreen } from '#/platform/launchScreen';
import { mpInit } from '#/platform/masterpass';
import { env, isProduction } from '#/services/env';
import { withoutSecretsInText } from '#/services/secrets';
import { getBooleanItemFromStorage, getItemFromStorage } from '#/services/storage/storage';
import { ONBOARDING_SHOWN_KEY, StorageKeyEnum } from '#/services/storage/storageKeys';
import { Boundary } from '#/ui/Screen/Boundary';
import { lazyPart } from '#/ui/Screen/lazyPart';

import { Main } from './Main/Main';
import { Overlays } from './Overlays';
import { isOnPrivateRoute } from './privateRoutes';
import { Providers } from './Providers';
import { useArrivingLinks } from './useArrivingLinks';
import { useCodeUpdates } from './useCodeUpdates';

startCrashReports({
  enabled: isProduction,
  dsn: env.CRASH_REPORT_DSN,
  ignoreErrors: ['AxiosError'],
  // Passed as a function because the route changes while the app runs; a value would be fixed at
  // the start.
  mayShowScreen: () => !isOnPrivateRoute(),
  withoutSecrets: withoutSecretsInText,
});
// The requests' client has set it too, but on phones nothing was listening yet.
setCrashTag('sessionId', getItemFromStorage(StorageKeyEnum.SessionId) ?? '');
keepLaunchScreen();
showFocusForKeys();

const OnboardingScreen = lazyPart(
  () => import('#/features/auth/Onboarding/OnboardingScreen'),
  'OnboardingScreen',
);

/**
 * Read once, when the module loads. Only a stored true counts, so a missing entry shows the
 * onboarding.
 */
const wasOnboardingShown = getBooleanItemFromStorage(ONBOARDING_SHOWN_KEY) === true;

function Root() {
  // Above the session's provider, so that signing out doesn't bring the onboarding back.
  const [showsOnboarding, setShowsOnboarding] = useState(!wasOnboardingShown);
  useCodeUpdates();
  useArrivingLinks();

  // The empty dependency list runs this once for each mount, not again when the onboarding closes.
  useEffect(() => {
    mpInit(env.MASTERPASS_TERMINAL_GROUP_ID, env.MASTERPASS_MERCHANT_ID, env.MASTERPASS_URL);
  }, []);

  return (
    <Providers>
      <StatusBar style="auto" />
      {showsOnboarding ? (
        <OnboardingScreen onChangeRoute={() => setShowsOnboarding(false)} />
      ) : (
        <Boundary>
          <Main />
        </Boundary>
      )}
      <Overlays />
    </Providers>
  );
}

export const App = withCrashReports(Root);
