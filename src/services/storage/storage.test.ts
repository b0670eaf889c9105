/*
 * Puts values in through the setters and judges the storage functions by what the getters, the
 * listeners and the console show afterwards. The last group turns `env.LOGGER` on inside one test,
 * and its `afterEach` sets it back to false and forgets the recorded calls, so that neither leaks
 * into the next test.
 */
import { env } from '#/services/env';

import {
  clearAllStorage,
  getAllStorageKeys,
  getBooleanItemFromStorage,
  getItemFromStorage,
  getItemToArray,
  getParsedItemFromStorage,
  removeItemFromArray,
  removeItemFromStorage,
  setItemToArray,
  setItemToStorage,
  subscribeToStorage,
} from './storage';
import { StorageKeyEnum } from './storageKeys';

it('tells an absent value from an empty or a false one', () => {
  expect([getItemFromStorage('a'), getBooleanItemFromStorage('a')]).toEqual([null, null]);
  setItemToStorage('a', '');
  setItemToStorage('b', false);
  expect([getItemFromStorage('a'), getParsedItemFromStorage('a')]).toEqual(['', null]);
  expect(getBooleanItemFromStorage('b')).toBe(false);
});

it('keeps a list of ids without repeating one, and drops the key with the last', () => {
  setItemToArray('ids', '1');
  setItemToArray('ids', '2');
  setItemToArray('ids', '2');
  expect(getItemToArray('ids')).toEqual(['1', '2']);
  // '3' isn't in the list, so filtering leaves both ids, nothing is written and the answer is
  // false.
  expect(removeItemFromArray('ids', '3')).toBe(false);
  expect(removeItemFromArray('ids', '1')).toBe(true);
  expect(getItemToArray('ids')).toEqual(['2']);
  removeItemFromArray('ids', '2');
  expect(getAllStorageKeys()).not.toContain('ids');
});

// The first text doesn't parse, the next three parse to something other than a list, and the last
// is a list whose item is neither text nor number. The second read gives null because the first
// one removed the key.
it.each(['{"half', 'null', '"text"', '{}', '[{}]'])('drops %s where a list was stored', (text) => {
  setItemToStorage('ids', text);
  expect(getItemToArray('ids')).toEqual([]);
  expect(getItemFromStorage('ids')).toBeNull();
});

it('tells a key’s listeners of every change until they leave', () => {
  const listener = jest.fn();
  const { unsubscribe } = subscribeToStorage('x', listener);
  setItemToStorage('x', 'one');
  removeItemFromStorage('x');
  clearAllStorage();
  unsubscribe();
  setItemToStorage('x', 'two');
  // Clearing calls the listener with null although the key was already gone; 'two' comes after it
  // has left.
  expect(listener.mock.calls).toEqual([['one'], [null], [null]]);
});

describe('what is logged', () => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  const logged = () => info.mock.calls.flat().join(' ');
  afterEach(() => {
    env.LOGGER = false;
    info.mockClear();
  });

  it('is nothing unless the build asks for it', () => {
    setItemToStorage('x', 'one');
    expect(info).not.toHaveBeenCalled();
  });

  it('is every operation, but never a token', () => {
    env.LOGGER = true;
    setItemToStorage('x', 'one');
    setItemToStorage(StorageKeyEnum.Token, 'secret');
    // Reading is logged as well, so neither the write nor this read may show the value.
    expect(getItemFromStorage(StorageKeyEnum.Token)).toBe('secret');
    expect(logged()).toContain('"one"');
    expect(logged()).toContain('"Token"');
    expect(logged()).not.toContain('secret');
  });
});
