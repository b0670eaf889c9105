import * as SecureStore from 'expo-secure-store';

import { attempt } from './attempt';

/** Every request needs the token, and Android decrypts it anew for each reading. */
const known = new Map<string, string>();

/** The platform's encrypted storage, read and written synchronously. What the phone cannot decrypt is absent. */
export function getSecret(key: string): string | null {
  const value = known.get(key) ?? attempt(() => SecureStore.getItem(key) ?? '');
  // A phone that is still locked can read it later.
  if (value !== undefined) known.set(key, value);
  return value || null;
}

/** A secret that cannot be written lasts until the app ends. */
export function setSecret(key: string, value: string): void {
  known.set(key, value);
  attempt(() => SecureStore.setItem(key, value));
}

// The platform deletes only asynchronously, and a late deletion would take a value written meanwhile.
// An empty text counts as absent instead.
export const removeSecret = (key: string): void => setSecret(key, '');
