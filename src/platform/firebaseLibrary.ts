import type * as Analytics from '@react-native-firebase/analytics';
import type * as App from '@react-native-firebase/app';
import type * as Messaging from '@react-native-firebase/messaging';
import type * as RemoteConfig from '@react-native-firebase/remote-config';

import { attempt } from './attempt';

interface Library {
  app: typeof App;
  analytics: typeof Analytics;
  messaging: typeof Messaging;
  remoteConfig: typeof RemoteConfig;
}

/**
 * Nothing in a build without the service's settings. It cannot be imported: such a build lacks its native part, and
 * that alone ends the app.
 */
export const firebase = attempt((): Library | undefined => {
  /* eslint-disable @typescript-eslint/no-require-imports */
  const app: typeof App = require('@react-native-firebase/app');
  if (app.getApps().length === 0) return undefined;
  return {
    app,
    analytics: require('@react-native-firebase/analytics'),
    messaging: require('@react-native-firebase/messaging'),
    remoteConfig: require('@react-native-firebase/remote-config'),
  };
  /* eslint-enable @typescript-eslint/no-require-imports */
});
