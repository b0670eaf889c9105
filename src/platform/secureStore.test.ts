import * as library from 'expo-secure-store';

import type * as SecureStore from './secureStore';

jest.mock('expo-secure-store', () => ({ getItem: jest.fn(() => 'kept'), setItem: jest.fn() }));

// Tests get the browser's stand-in unless they name the phones' file.
const { getSecret, removeSecret, setSecret } =
  jest.requireActual<typeof SecureStore>('./secureStore.ts');

it('reads the store once, and writes every change through', () => {
  expect([getSecret('Token'), getSecret('Token')]).toEqual(['kept', 'kept']);
  setSecret('Token', 'new');
  expect(getSecret('Token')).toBe('new');
  removeSecret('Token');
  expect(getSecret('Token')).toBeNull();
  expect(library.getItem).toHaveBeenCalledTimes(1);
  expect(jest.mocked(library.setItem).mock.calls).toEqual([
    ['Token', 'new'],
    ['Token', ''],
  ]);
});

it('goes on without a secret that the phone cannot read yet or write', () => {
  const fail = () => {
    throw new Error('Could not decrypt');
  };
  jest.mocked(library.getItem).mockImplementationOnce(fail);
  expect([getSecret('Refresh'), getSecret('Refresh')]).toEqual([null, 'kept']);
  jest.mocked(library.setItem).mockImplementationOnce(fail);
  setSecret('Refresh', 'new');
  expect(getSecret('Refresh')).toBe('new');
});
