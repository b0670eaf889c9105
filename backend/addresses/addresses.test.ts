import { askBackend } from '../../test/askBackend';
import { createBackend } from '../createBackend';
import { addressFieldsOf } from '../places/places';

const SAVED = 'mv/user/api/v1/user-address';
const AT_HOME = { latitude: 39.9208, longitude: 32.8541 };
const AT_THE_OFFICE = { latitude: 39.9062, longitude: 32.8606 };
const ELSEWHERE = { latitude: 39.968, longitude: 32.73 };

let backend: ReturnType<typeof createBackend>;
beforeEach(() => {
  backend = createBackend();
});

const address = {
  ...addressFieldsOf('Kızılay'),
  street: 'Karanfil Sokak',
  telephone: '+905557778899',
};

const ask = (userId: string, method: string, path: string, body?: object) =>
  askBackend(backend, userId, method, path, body);

const activeOf = (userId: string) =>
  backend.world.addresses.activeAddressOf({ kind: 'user', userId, deviceId: '' })?.id;

it('has one active address as long as there is any', async () => {
  const first = await ask('3', 'POST', `${SAVED}/add-user-address`, {
    ...address,
    selected: false,
  });
  expect(first.data.selected).toBe(true);
  const second = await ask('3', 'POST', `${SAVED}/add-user-address`, {
    ...address,
    selected: true,
  });
  expect(activeOf('3')).toBe(second.data.id);
  const left = await ask('3', 'DELETE', `${SAVED}/${second.data.id}`);
  expect(left.data).toMatchObject({ id: first.data.id, selected: true });
  expect((await ask('3', 'DELETE', `${SAVED}/${first.data.id}`)).data).toBeNull();
});

it('refuses another user’s address as if it did not exist', async () => {
  const refused = { status: 404, message: 'UserAddressNotFound' };
  expect(await ask('2', 'DELETE', `${SAVED}/101`)).toEqual(refused);
  expect(await ask('2', 'PUT', `${SAVED}/set-user-active-address`, { addressId: '101' })).toEqual(
    refused,
  );
  expect(await ask('2', 'PUT', `${SAVED}/update-user-address`, { id: '101' })).toEqual(refused);
  expect(activeOf('1')).toBe('101');
});

it('refuses the eleventh address', async () => {
  const add = () => ask('3', 'POST', `${SAVED}/add-user-address`, address);
  for (let count = 0; count < 10; count += 1) expect((await add()).status).toBe(200);
  expect(await add()).toEqual({ status: 400, message: 'UserHasMaxAddress' });
});

it.each([
  ['city', { city: '' }, 'CityFieldCannotBeNullOrEmpty'],
  ['telephone', { telephone: '' }, 'PhoneNumberNotValid'],
  [
    'telephone with its country code twice',
    { telephone: '+90+905557778899' },
    'PhoneNumberNotValid',
  ],
  ['street', { street: '' }, 'StreetFieldCannotBeNullOrEmpty'],
  [
    'street, told by its description',
    { street: '', isComeOut: true, description: 'Parkta' },
    undefined,
  ],
  ['place that anybody serves', { latitude: 36.9, longitude: 30.7 }, 'AddressOutOfServiceArea'],
])('answers to an address with a wrong or missing %s', async (_, fields, message) => {
  const added = await ask('3', 'POST', `${SAVED}/add-user-address`, { ...address, ...fields });
  expect(added.message).toBe(message);
  expect(activeOf('3')).toBe(added.data?.id);
});

it.each([
  ['nothing saved', '3', AT_HOME, false, 11, undefined],
  ['at an address', '1', AT_THE_OFFICE, false, 0, '102'],
  ['away from all', '1', ELSEWHERE, false, 28, '101'],
  ['at another address than the basket’s', '1', AT_THE_OFFICE, true, 21, '101'],
  ['at the basket’s address', '1', AT_HOME, true, 0, '101'],
])(
  'looks for the address of somebody with %s',
  async (_, userId, position, hasBasket, code, active) => {
    if (hasBasket) {
      const product = { productId: 'tombul-burger-cheeseburger', quantity: 1, itemOptions: [] };
      const session = { kind: 'user', userId, deviceId: '' } as const;
      backend.world.carts.add(session, '10', 'tombul-burger-kizilay', product);
    }
    const path = 'mv/merchant/api/v1/user-address/set-active-near-address';
    const { data } = await ask(userId, 'POST', path, position);
    expect(data.responseResult.infoCode).toBe(code);
    expect(activeOf(userId)).toBe(active);
  },
);
