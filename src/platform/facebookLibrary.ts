import type * as Library from 'react-native-fbsdk-next';

import { attempt } from './attempt';
import { builtInSettings } from './builtInSettings';

/** It cannot be imported: without the service's settings in the package, that alone can end the app. */
export const facebook = attempt((): typeof Library | undefined =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  builtInSettings.hasFacebook ? require('react-native-fbsdk-next') : undefined,
);
