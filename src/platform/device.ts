import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { getSecret, setSecret } from './secureStore';
import { newUuid } from './uuid';

const INSTALLATION_KEY = 'InstallationId';

export const appVersion = (): string => Application.nativeApplicationVersion ?? '';

/**
 * Tells this device from all others, and stays the same after the app was removed and installed again.
 * iOS reports its own id only asynchronously, so there an id of ours lies in the keychain.
 */
export function deviceUniqueId(): string {
  if (Platform.OS === 'android') return Application.getAndroidId();
  const known = getSecret(INSTALLATION_KEY);
  if (known) return known;
  const created = newUuid();
  setSecret(INSTALLATION_KEY, created);
  return created;
}

export const deviceModel = (): string => Device.modelName ?? '';
export const deviceBrand = (): string => Device.brand ?? '';
export const deviceOsVersion = (): string => Device.osVersion ?? '';
