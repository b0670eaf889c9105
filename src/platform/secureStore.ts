import * as SecureStore from 'expo-secure-store';

/** Every request needs the token, and Android decrypts it anew for each reading. */
const known = new Map<string, string>();

/** The platform's encrypted storage, read and written synchronously. */
export function getSecret(key: string): string | null {
  const value = known.get(key) ?? SecureStore.getItem(key) ?? '';
  known.set(key, value);
  return value || null;
}

export function setSecret(key: string, value: string): void {
  known.set(key, value);
  SecureStore.setItem(key, value);
}

// The platform deletes only asynchronously, and a late deletion would take a value written meanwhile.
// An empty text counts as absent instead.
export const removeSecret = (key: string): void => setSecret(key, '');
