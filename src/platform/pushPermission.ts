import { PermissionsAndroid, Platform } from 'react-native';

import { firebase } from './firebaseLibrary';
import type { PermissionResult } from './permissionResult';

const library = firebase?.messaging;

/**
 * Whether notifications are shown. Quiet delivery, as iOS grants it provisionally, does not count. Rejects when the
 * phone cannot tell.
 */
export async function readPushPermission(): Promise<boolean> {
  if (!library) return false;
  const status = await library.hasPermission(library.getMessaging());
  return status === library.AuthorizationStatus.AUTHORIZED;
}

export const isPushPermitted = (): Promise<boolean> => readPushPermission().catch(() => false);

/** Shows the system's question where it still may. */
export async function requestPushPermission(): Promise<PermissionResult> {
  if (Platform.OS === 'android') {
    const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
    return answer === 'never_ask_again' ? 'blocked' : answer;
  }
  if (!library) return 'unavailable';
  const status = await library.requestPermission(library.getMessaging());
  return status === library.AuthorizationStatus.AUTHORIZED ? 'granted' : 'blocked';
}
