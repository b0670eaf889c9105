import { getApps } from '@react-native-firebase/app';
import {
  activate,
  fetch,
  getBoolean,
  getRemoteConfig,
  setDefaults,
} from '@react-native-firebase/remote-config';

import { attempt } from './attempt';

const isSetUp = () => (attempt(getApps) ?? []).length > 0;

/** Brings the newest flags. Until they are here, and without the service's settings, every flag is false. */
export async function fetchRemoteFlags(): Promise<void> {
  if (!isSetUp()) return;
  const config = getRemoteConfig();
  await setDefaults(config, {});
  await fetch(config, 0);
  await activate(config);
}

export const remoteFlag = (name: string): boolean =>
  isSetUp() && getBoolean(getRemoteConfig(), name);
