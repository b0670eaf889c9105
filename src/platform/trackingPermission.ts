import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import type { PermissionResult } from './permissionResult';

/** Asks whether other companies may recognise the user. Only iOS has such a question. */
export async function requestTrackingPermission(): Promise<PermissionResult> {
  if (Platform.OS !== 'ios') return 'unavailable';
  const { granted } = await requestTrackingPermissionsAsync();
  return granted ? 'granted' : 'blocked';
}
