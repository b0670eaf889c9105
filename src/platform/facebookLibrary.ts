import Constants from 'expo-constants';
import type * as Library from 'react-native-fbsdk-next';

import { attempt } from './attempt';

/** The library's plugin writes the service's settings into the native projects. */
const isSetUp = (Constants.expoConfig?.plugins ?? []).flat().includes('react-native-fbsdk-next');

/** It cannot be imported: without those settings, that alone can end the app. */
export const facebook = attempt((): typeof Library | undefined =>
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  isSetUp ? require('react-native-fbsdk-next') : undefined,
);
