import * as SecureStore from 'expo-secure-store';

/** The platform's encrypted storage, read and written synchronously. */
export const getSecret = (key: string): string | null => SecureStore.getItem(key) || null;

export const setSecret = (key: string, value: string): void => SecureStore.setItem(key, value);

// The platform deletes only asynchronously, and a late deletion would take a value written meanwhile.
// An empty text counts as absent instead.
export const removeSecret = (key: string): void => SecureStore.setItem(key, '');
