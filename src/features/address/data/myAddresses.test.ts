import { queryClient } from '#/services/query/queryClient';

import type { MyAddress } from './myAddresses';
import type { UserAddress } from './userAddress';
import {
  createAddres,
  deleteAddress,
  preparedAddress,
  selectAddress,
  updateAddress,
} from './myAddresses';

const address = (id: string, selected = false): UserAddress => ({
  id,
  selected,
  latitude: 1,
  longitude: 2,
});
const here: MyAddress = { fc: 'here', latitude: 3, longitude: 4 };

/** The list as a text: ids in their order, the selected one in brackets, "@" for the phone's own place. */
const shown = () =>
  (queryClient.getQueryData<MyAddress[]>(['my-addresses']) ?? [])
    .map(({ id = '@', selected }) => (selected ? `[${id}]` : id))
    .join(' ');

const list = (text: string): MyAddress[] =>
  text.split(' ').map((entry) => {
    const id = entry.replace(/[[\]]/g, '');
    const selected = entry.startsWith('[');
    return id === '@' ? { ...here, selected } : address(id, selected);
  });

const saved = [address('A'), address('B', true), address('C')];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['keeps the back end’s choice', { addressData: saved }, '[B] A C'],
  [
    'selects the address at which the phone is',
    { addressData: saved, selectedAddressId: 'C' },
    '[C] A B',
  ],
  [
    'selects nothing for an unknown address',
    { addressData: saved, selectedAddressId: 'X' },
    'A B C',
  ],
  [
    'begins with the phone’s own place',
    { addressData: saved, locationInfo: here, location: here },
    '[@] A B C',
  ],
  [
    'has only the phone’s own place',
    { addressData: [], locationInfo: here, location: here },
    '[@]',
  ],
  ['stays as it was without anything to show', { addressData: [] }, ''],
])('the list %s', (_, prepared, expected) => {
  preparedAddress(prepared);
  expect(shown()).toBe(expected);
});

it.each([
  ['@ A B', () => selectAddress({ id: 'B' }), '@ [B] A'],
  ['A [C] B', () => selectAddress({ id: 'B' }), '[B] A C'],
  ['@ A [B]', () => selectAddress({ fc: 'here' }), '[@] A B'],
  ['@ A [B]', () => selectAddress({ fc: 'elsewhere' }), '@ A B'],
  ['[@] A', () => createAddres(address('N', true), true, true), 'A [N]'],
  ['[@] A', () => createAddres(address('N'), false, false), '[@] N A'],
  ['[@]', () => createAddres(address('N', true), false, false), '@ [N]'],
  ['[A] B', () => createAddres(address('N'), false, false), 'N [A] B'],
  ['@ A [B]', () => deleteAddress('B', address('A')), '@ [A]'],
  ['[A]', () => deleteAddress('A', null), ''],
  ['@ [A]', () => deleteAddress('A', null), '[@]'],
  ['[@] A', () => updateAddress(address('A', true)), '[@] A'],
])('%s changes as expected (%#)', (before, change, after) => {
  queryClient.setQueryData(['my-addresses'], list(before));
  change();
  jest.runAllTimers();
  expect(shown()).toBe(after);
});

it('keeps what only the app knows when an address is changed', () => {
  preparedAddress({ addressData: saved, selectedAddressId: 'B', isStoreAwayFromAddress: true });
  updateAddress({ ...address('B', true), name: 'Ofis' });
  expect(queryClient.getQueryData<MyAddress[]>(['my-addresses'])?.[0]).toMatchObject({
    name: 'Ofis',
    isStoreAwayFromAddress: true,
  });
});

it('has the lists of the old place asked for again, after the screens know the new one', () => {
  const invalidated: unknown[] = [];
  jest
    .spyOn(queryClient, 'invalidateQueries')
    .mockImplementation(async (filters) => void invalidated.push(filters?.queryKey?.[0]));
  queryClient.setQueryData(['my-addresses'], list('[A] B'));

  selectAddress({ id: 'B' });
  expect(invalidated).toEqual([]);
  jest.runAllTimers();
  expect(invalidated.splice(0)).toEqual(['CAMPAIGNS', 'KITCHEN', 'BASKET_KEY', 'RESTAURANT']);

  updateAddress({ ...address('A'), latitude: 5 });
  updateAddress({ ...address('B'), name: 'Ofis' });
  jest.runAllTimers();
  expect(invalidated).toEqual([]);
  updateAddress({ ...address('B'), latitude: 5 });
  jest.runAllTimers();
  expect(invalidated).toHaveLength(4);
});
