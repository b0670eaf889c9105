/*
 * Gives the app one set of functions over two stores: `isSecretKey` decides whether a key's text
 * lives in the secure store or in the key-value store. A write or a removal changes the store
 * first, then calls the key's listeners, then logs. Lists and JSON are kept as text on top of
 * this, and `parsed` removes a text that its reader refuses, which listeners hear as null.
 */
import { attempt } from '#/platform/attempt';
import { keyValueStore } from '#/platform/keyValueStore';
import { getSecret, removeSecret, setSecret } from '#/platform/secureStore';
import { logger } from '#/services/logger/logger';

import { isSecretKey, secretKeys } from './storageKeys';

type StoredValue = string | number | boolean;
type Listener = (value: StoredValue | null) => void;

/** By key, then by listener. A key keeps its table even when its last listener has left. */
const listeners = new Map<string, Map<string, Listener>>();

/**
 * Only an absent value becomes null here; an empty text comes back as it was stored.
 */
export function getItemFromStorage(key: string): string | null {
  const value = isSecretKey(key) ? getSecret(key) : (keyValueStore.getString(key) ?? null);
  logWithValue('Item fetched from storage', key, value);
  return value;
}

/**
 * Looks in the key-value store alone, so a flag must not be kept under a secret key: the setter
 * would put it into the secure store as text.
 */
export function getBooleanItemFromStorage(key: string): boolean | null {
  const value = keyValueStore.getBoolean(key) ?? null;
  logWithValue('Item fetched from storage', key, value);
  return value;
}

/** The stored text, or null when there is none or it is empty. */
export const getParsedItemFromStorage = (key: string): string | null =>
  getItemFromStorage(key) || null;

export function setItemToStorage(key: string, value: StoredValue): true {
  // The secure store gets text, so true would be kept as 'true'.
  if (isSecretKey(key)) setSecret(key, String(value));
  else keyValueStore.set(key, value);
  // Listeners run before this function returns and after the store has changed, so one that reads
  // the key finds the new value.
  callListeners(key, value);
  logWithValue('Item saved to storage', key, value);
  return true;
}

export function removeItemFromStorage(key: string): true {
  if (isSecretKey(key)) removeSecret(key);
  else keyValueStore.remove(key);
  callListeners(key, null);
  logger.info('Item removed from storage', key);
  return true;
}

export function getAllStorageKeys(): string[] {
  // The key-value store doesn't list what the secure store holds, so each secret key is tried and
  // named only if it has a value.
  const keys = [
    ...keyValueStore.getAllKeys(),
    ...secretKeys().filter((key) => getSecret(key) !== null),
  ];
  logger.info('Retrieved all storage keys.');
  return keys;
}

export function clearAllStorage(): boolean {
  try {
    // A copy, so that a listener which subscribes to a new key doesn't lengthen the round below.
    const keys = [...listeners.keys()];
    keyValueStore.clearAll();
    secretKeys().forEach(removeSecret);
    keys.forEach((key) => callListeners(key, null));
    logger.info('Storage cleared', keys);
    return true;
  } catch (error) {
    logger.error('Failed to clear storage', error);
    // Tells that some step threw; what came before it has already been cleared.
    return false;
  }
}

/** What was stored as JSON. A value that isn't what its reader takes it for is dropped: it would fail each time. */
export function getJsonFromStorage<T>(
  key: string,
  isReadable: (value: unknown) => value is T,
): T | undefined {
  return parsed(key, getItemFromStorage(key), isReadable);
}

type Id = string | number;

export function getItemToArray(key: string): Id[] {
  // Lists are read straight from the key-value store and logged with their content, so their keys
  // must not be secret ones.
  const value = keyValueStore.getString(key) ?? null;
  logger.info('Fetched from storage', key, value);
  return parsed(key, value, isListOfIds) ?? [];
}

export function setItemToArray(key: string, value: Id): true {
  const list = getItemToArray(key);
  // An id that is already there is written again unchanged, and listeners are still called. The
  // comparison is strict: 1 and '1' are two ids.
  return setItemToStorage(key, JSON.stringify(list.includes(value) ? list : [...list, value]));
}

/** Takes a value out of a stored list, or the whole list when no value is given. */
export function removeItemFromArray(key: string, value?: Id): boolean {
  const list = getItemToArray(key);
  if (!value) return removeItemFromStorage(key);

  const rest = list.filter((item) => item !== value);
  // Stands before the comparison of lengths, so a list that was already empty also ends here with
  // true, not as an id that wasn't found.
  if (rest.length === 0) return removeItemFromStorage(key);
  if (rest.length === list.length) {
    logger.warn('ID not found in storage', value);
    return false;
  }
  return setItemToStorage(key, JSON.stringify(rest));
}

export function subscribeToStorage(key: string, listener: Listener): { unsubscribe: () => void } {
  // An id of its own for each subscription lets the same function subscribe twice and leave one at
  // a time.
  const id = String(Math.random());
  const table = listeners.get(key) ?? new Map<string, Listener>();
  if (!listeners.has(key)) {
    listeners.set(key, table);
    logger.info('Subscribed to storage', key);
  }
  table.set(id, listener);

  return {
    unsubscribe: () => {
      // True only the first time, so leaving twice does no harm and is logged once.
      if (table.delete(id)) logger.info('Unsubscribed from storage', key);
    },
  };
}

const isListOfIds = (value: unknown): value is Id[] =>
  Array.isArray(value) && value.every((one) => ['string', 'number'].includes(typeof one));

/**
 * Empty text counts as absent and stays where it is. Other text is removed if it doesn't yield
 * what `isReadable` accepts, so the next read finds nothing instead of failing again.
 */
function parsed<T>(
  key: string,
  text: string | null,
  isReadable: (value: unknown) => value is T,
): T | undefined {
  if (!text) return undefined;
  const value: unknown = attempt(() => JSON.parse(text));
  if (isReadable(value)) return value;
  removeItemFromStorage(key);
  return undefined;
}

/**
 * A listener that is removed during the round before its turn is skipped, and one that is added to
 * the same key meanwhile is still reached.
 */
function callListeners(key: string, value: StoredValue | null) {
  listeners.get(key)?.forEach((listener) => listener(value));
}

function logWithValue(label: string, key: string, value: StoredValue | null) {
  if (isSecretKey(key)) logger.info(label, key);
  else logger.info(label, key, value);
}
