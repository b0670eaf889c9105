import {
  AuthorizationStatus,
  getMessaging,
  hasPermission,
  requestPermission,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { PermissionResult } from './permissionResult';

/** Whether notifications are shown. Quiet delivery, as iOS grants it provisionally, does not count. */
export async function isPushPermitted(): Promise<boolean> {
  try {
    return (await hasPermission(getMessaging())) === AuthorizationStatus.AUTHORIZED;
  } catch {
    return false;
  }
}

/** Shows the system's question where it still may. */
export async function requestPushPermission(): Promise<PermissionResult> {
  if (Platform.OS === 'android') {
    const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
    return answer === 'never_ask_again' ? 'blocked' : answer;
  }
  const status = await requestPermission(getMessaging());
  return status === AuthorizationStatus.AUTHORIZED ? 'granted' : 'blocked';
}
