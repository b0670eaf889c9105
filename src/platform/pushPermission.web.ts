import type { PermissionResult } from './permissionResult';

const RESULTS = { granted: 'granted', denied: 'blocked', default: 'denied' } as const;

export const readPushPermission = async (): Promise<boolean> =>
  'Notification' in globalThis && Notification.permission === 'granted';

export const isPushPermitted = readPushPermission;

export async function requestPushPermission(): Promise<PermissionResult> {
  if (!('Notification' in globalThis)) return 'unavailable';
  return RESULTS[await Notification.requestPermission()];
}
