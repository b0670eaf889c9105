import { queryClient } from '#/services/query/queryClient';

import { addressKeyFactory } from './addressKeyFactory';
import {
  createAddres,
  deleteAddress,
  dropLocationEntry,
  type MyAddress,
  preparedAddress,
  readMyAddresses,
  selectAddress,
  updateAddress,
} from './myAddresses';
import type { UserAddress } from './userAddress';

/** Each address has a latitude of its own. */
const address = (id: string, selected = false): UserAddress => ({
  id,
  selected,
  latitude: id.charCodeAt(0),
  longitude: 2,
});
const here = { fc: 'here', latitude: 3, longitude: 4 };

/** The list as a text: ids in their order, the selected one in brackets, "@" for the phone's own place. */
const shown = () =>
  readMyAddresses()
    .map(({ id = '@', selected }: MyAddress) => (selected ? `[${id}]` : id))
    .join(' ');

const answer = (...saved: UserAddress[]) =>
  queryClient.setQueryData(addressKeyFactory.getMyAddress(), { data: saved });

/** Brings about the list that such a text tells. */
function start(text: string) {
  const ids = text
    .replace(/[[\]@]/g, '')
    .split(' ')
    .filter(Boolean);
  answer(...ids.map((id) => address(id, id === ids[0])));
  if (text.includes('@')) preparedAddress({ locationInfo: here, location: here });
  const chosen = /\[(\w)\]/.exec(text)?.[1];
  if (chosen) selectAddress({ id: chosen });
  expect(shown()).toBe(text);
}

const refreshed = jest.spyOn(queryClient, 'invalidateQueries');

beforeEach(() => {
  jest.useFakeTimers();
  refreshed.mockClear();
});

it('is the back end’s list until something is known of the phone, also when that comes first', () => {
  answer(address('A'), address('B', true), address('C'));
  expect(shown()).toBe('[B] A C');
  preparedAddress({ selectedAddressId: 'C' });
  expect(shown()).toBe('[C] A B');
  preparedAddress({ locationInfo: here, location: here });
  expect(shown()).toBe('[@] C A B');
  preparedAddress({ selectedAddressId: 'gone' });
  expect(shown()).toBe('[B] A C');

  queryClient.clear();
  preparedAddress({ selectedAddressId: 'A' });
  expect(shown()).toBe('');
  answer(address('A'), address('B', true));
  expect(shown()).toBe('[A] B');
});

it.each<[string, () => void, string, 'moves' | 'stays']>([
  ['@ [A] B', () => selectAddress({ id: 'B' }), '@ [B] A', 'moves'],
  ['[A] B C', () => selectAddress({ id: 'A' }), '[A] B C', 'stays'],
  ['@ [A] B', () => selectAddress({ id: undefined }), '[@] A B', 'moves'],
  ['[@] A', () => createAddres(address('N', true), true), '@ [N] A', 'moves'],
  ['[@] A', () => createAddres(address('N'), false), '[@] A N', 'stays'],
  ['[@]', () => createAddres(address('N', true), false), '@ [N]', 'moves'],
  ['@ [A] B', dropLocationEntry, '[A] B', 'stays'],
  ['[@] A B', dropLocationEntry, '[@] A B', 'stays'],
  ['[A] B C', () => deleteAddress('B', address('C')), '[A] C', 'stays'],
  ['[@] A B', () => deleteAddress('A', address('B')), '[@] B', 'stays'],
  ['@ [A] B', () => deleteAddress('A', address('B')), '@ [B]', 'moves'],
  ['@ [A]', () => deleteAddress('A', null), '[@]', 'moves'],
  ['[A]', () => deleteAddress('A', null), '', 'moves'],
  ['[A] B', () => updateAddress({ ...address('B', true), latitude: 5 }), '[A] B', 'stays'],
  ['[A] B', () => updateAddress({ ...address('A'), latitude: 5 }), '[A] B', 'moves'],
])('%s changes as expected (%#)', (before, change, after, place) => {
  start(before);
  jest.advanceTimersByTime(1);
  refreshed.mockClear();

  change();
  expect(shown()).toBe(after);
  // What depends on the place is asked for again once the screens know the new one.
  expect(refreshed).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(refreshed).toHaveBeenCalledTimes(place === 'moves' ? 4 : 0);
});

it('keeps what only the app knows when an address is changed', () => {
  answer(address('A', true));
  preparedAddress({ selectedAddressId: 'A', isStoreAwayFromAddress: true });
  updateAddress({ ...address('A'), name: 'Ofis' });
  expect(readMyAddresses()).toEqual([
    expect.objectContaining({ name: 'Ofis', selected: true, isStoreAwayFromAddress: true }),
  ]);
});
