import { Platform } from 'react-native';

import type { PermissionResult } from '#/platform/permissionResult';
import {
  areLocationServicesOn,
  openAppSettings,
  openLocationServicesSettings,
  readPositionPermission,
  requestPositionPermission,
} from '#/platform/position';
import { logger } from '#/services/logger/logger';
import { currentRouteName } from '#/services/navigation/navigationRef';

import { locationPermissionEvent } from './events';

/** Never shows the system's question. */
export async function checkLocationPermission(): Promise<PermissionResult> {
  try {
    return await readPositionPermission();
  } catch (error) {
    logger.error('Check Permission Error ', error);
    return 'unavailable';
  }
}

export async function requestLocationPermission(): Promise<PermissionResult> {
  try {
    const result = await requestPositionPermission();
    const page = currentRouteName();
    if (page) locationPermissionEvent(result, Platform.OS, page);
    return result;
  } catch (error) {
    logger.error('Request Permission Error', error);
    return 'unavailable';
  }
}

/** Whether the app may use the phone's position and the phone has one. `ask` may show the system's question. */
export async function isPositionAvailable(ask = checkLocationPermission): Promise<boolean> {
  const [result, areServicesOn] = await Promise.all([ask(), areLocationServicesOn()]);
  return result === 'granted' && areServicesOn;
}

/** Opens the settings in which the user can make the position available again. */
export async function openLocationSettings(): Promise<void> {
  await ((await areLocationServicesOn()) ? openAppSettings() : openLocationServicesSettings());
}
