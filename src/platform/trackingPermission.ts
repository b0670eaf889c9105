import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';

import { untilInFront } from './appActivity';
import type { PermissionResult } from './permissionResult';

/**
 * Asks whether other companies may recognise the user. Only iOS has such a question, and it never shows one that comes
 * while another still closes.
 */
export async function requestTrackingPermission(): Promise<PermissionResult> {
  if (Platform.OS !== 'ios') return 'unavailable';
  await untilInFront();
  const { granted } = await requestTrackingPermissionsAsync();
  return granted ? 'granted' : 'blocked';
}
