import * as Location from 'expo-location';
import { Linking, Platform } from 'react-native';

import { inTime } from './inTime';
import type { PermissionResult } from './permissionResult';
import { type Position, POSITION_TIMEOUT, RECENT } from './position.types';

/** Where the phone is. Rejects when it cannot tell, or not in time. */
export async function readPosition(): Promise<Position> {
  const fix = Location.getCurrentPositionAsync({
    accuracy: Location.Accuracy.High,
    mayShowUserSettingsDialog: false,
  });
  const { coords } = await inTime(fix, POSITION_TIMEOUT);
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** The same from what the phone knows already, where that is new enough: looking for a fix takes time and power. */
export async function readRecentPosition(): Promise<Position> {
  const known = await Location.getLastKnownPositionAsync({ maxAge: RECENT }).catch(() => null);
  if (!known) return readPosition();
  return { latitude: known.coords.latitude, longitude: known.coords.longitude };
}

/** The phone's own switch for everything that knows its position. */
export const areLocationServicesOn = (): Promise<boolean> =>
  Location.hasServicesEnabledAsync().catch(() => false);

export const readPositionPermission = async (): Promise<PermissionResult> =>
  resultOf(await Location.getForegroundPermissionsAsync());

/** Shows the system's question where it still may. */
export const requestPositionPermission = async (): Promise<PermissionResult> =>
  resultOf(await Location.requestForegroundPermissionsAsync());

function resultOf({
  granted,
  canAskAgain,
  android,
  ios,
}: Location.LocationPermissionResponse): PermissionResult {
  // People may allow a rough position only, which is no use for a delivery. Android asks them for the exact one
  // again; on iPhones only the settings help.
  if (granted && ios?.accuracy === 'reduced') return 'blocked';
  if (granted && android?.accuracy !== 'coarse') return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** The app's own page in the system's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Where the phone's location services are switched on. Apple lets apps open their own page only. */
export const openLocationServicesSettings = async (): Promise<void> =>
  Platform.OS === 'ios'
    ? openAppSettings()
    : Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS');
