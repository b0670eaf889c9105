import Constants from 'expo-constants';

import { newUuid } from './uuid';

const INSTALLATION_KEY = 'InstallationId';

export const appVersion = (): string => Constants.expoConfig?.version ?? '';

/** A browser has no id of its own: one is made at the first visit and kept. */
export function deviceUniqueId(): string {
  const known = localStorage.getItem(INSTALLATION_KEY);
  if (known) return known;
  const created = newUuid();
  localStorage.setItem(INSTALLATION_KEY, created);
  return created;
}

export const deviceModel = (): string => 'Browser';
export const deviceBrand = (): string => 'Browser';
export const deviceOsVersion = (): string => '';
