import { inTime } from './inTime';
import type { PermissionResult } from './permissionResult';
import { type Position, POSITION_TIMEOUT, RECENT } from './position.types';
import { record } from './recorder';

/** The browser's own limit would begin only when the user has answered its question. */
export const readPosition = (): Promise<Position> => inTime(askBrowser(), POSITION_TIMEOUT);

/** Here both give one that may be a few seconds old. */
export const readRecentPosition = readPosition;

const askBrowser = () =>
  new Promise<Position>((resolve, reject) => {
    if (!navigator.geolocation) return reject(new Error('No position here'));
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      // Chromium, asked several times at once and then again for a fresh position, may never answer.
      { enableHighAccuracy: true, maximumAge: RECENT },
    );
  });

export const areLocationServicesOn = async (): Promise<boolean> => 'geolocation' in navigator;

export async function readPositionPermission(): Promise<PermissionResult> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  if (state === 'granted') return 'granted';
  return state === 'denied' ? 'blocked' : 'denied';
}

/** Browsers ask when a position is wanted, and only then. */
export async function requestPositionPermission(): Promise<PermissionResult> {
  await readPosition().catch(() => undefined);
  return readPositionPermission();
}

export const openAppSettings = async (): Promise<void> => record('settings', 'openApp');

export const openLocationServicesSettings = async (): Promise<void> =>
  record('settings', 'openLocationServices');
