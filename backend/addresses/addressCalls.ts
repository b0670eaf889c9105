import type { Position } from '../../src/platform/position.types';
import type { UserAddress } from '../../src/features/address/data/userAddress';
import {
  type ResponseResult,
  responseResultInfoCodeMessage as Code,
} from '../../src/services/enums/responseResult';
import type { UserSession } from '../accounts/sessions';
import { call, refuse } from '../core/call';
import type { Fields } from '../core/fields';
import { positionFrom } from '../places/distance';
import { distanceToStreet, placeAt } from '../places/places';
import { CHANNEL_IDS } from '../tenant/tenant';
import type { World } from '../world';

const SAVED = 'mv/user/api/v1/user-address';
const DEVICE = 'mv/user/api/v1/device-address';

export const addressCalls = [
  call('POST', `${SAVED}/get-all-user-address`, 'user', ({ world, session, query }) => {
    const addresses = world.addresses.listOf(session);
    if (!query.has('isComeOut')) return addresses;
    return addresses.filter(({ isComeOut = false }) => isComeOut === query.flag('isComeOut'));
  }),

  call('POST', `${SAVED}/add-user-address`, 'user', ({ world, session, body }) => {
    if (world.addresses.isFull(session.userId)) refuse(400, 'UserHasMaxAddress');
    return world.addresses.add(session.userId, {
      ...addressIn(body),
      selected: body.flag('selected'),
    });
  }),

  call('PUT', `${SAVED}/update-user-address`, 'user', ({ world, session, body }) => {
    const address = ownAddress(world, session, body.text('id'));
    return world.addresses.update(address, addressIn(body));
  }),

  call('PUT', `${SAVED}/set-user-active-address`, 'user', ({ world, session, body }) =>
    world.addresses.activate(session.userId, ownAddress(world, session, body.text('addressId'))),
  ),

  call('DELETE', `${SAVED}/:id`, 'user', ({ world, session, params }) => {
    const { id } = ownAddress(world, session, params.id ?? '');
    return world.addresses.remove(session.userId, id);
  }),

  call('POST', `${SAVED}/distance-calculation`, 'user', ({ body }) => ({
    distance: distanceToStreet(body.text('street'), requiredPosition(body)),
  })),

  call('GET', `${SAVED}/is-user-near-address`, 'user', ({ world, session, query }) => {
    const position = positionOf(query);
    return position !== undefined && world.addresses.nearestTo(session, position) !== undefined;
  }),

  call(
    'POST',
    'mv/merchant/api/v1/user-address/set-active-near-address',
    'user',
    ({ world, session, body }) => activateNearest(world, session, requiredPosition(body)),
  ),

  call('GET', 'mv/user/api/v1/auth/country-settings', 'guest', () => ({ nonTR: true })),

  call('POST', `${DEVICE}/get-device-address`, 'guest', ({ world, session }) => {
    const location = world.addresses.devicePositionOf(session);
    const place = location && placeAt(location);
    if (!place) return undefined;
    return {
      city: { name: place.cityName },
      county: { name: place.countyName },
      district: { name: place.neighbourhoodName },
      location,
    };
  }),

  call(
    'POST',
    `${DEVICE}/distance-check-update-device-address`,
    'guest',
    ({ world, session, body }) => {
      const position = positionFrom(body.number('lat'), body.number('lon'));
      if (!position) return refuse(400, 'PositionRequired');
      world.addresses.setDevicePosition(session, position);
      return true;
    },
  ),
];

/**
 * Makes the address active at which the user is. While the delivery basket holds something, the address that
 * it was put together for stays.
 */
function activateNearest(world: World, session: UserSession, position: Position) {
  const { addresses, carts } = world;
  const active = addresses.activeAddressOf(session);
  if (!active) return result(Code.UserAddressNotFound);

  const near = addresses.nearestTo(session, position);
  if (carts.find(session, CHANNEL_IDS.Delivery)) {
    return {
      ...result(near === active ? Code.Success : Code.StoreAwayFromAddress),
      address: active,
    };
  }
  if (!near) return result(Code.UserAwayFromAddress);
  return { ...result(Code.Success), address: addresses.activate(session.userId, near) };
}

const result = (infoCode: number): { responseResult: ResponseResult } => ({
  responseResult: { infoCode, infoData: [] },
});

const ownAddress = (world: World, session: UserSession, id: string): UserAddress =>
  world.addresses.find(session, id) ?? refuse(404, 'UserAddressNotFound');

const positionOf = (request: Fields) =>
  positionFrom(request.number('latitude'), request.number('longitude'));

const requiredPosition = (request: Fields): Position =>
  positionOf(request) ?? refuse(400, 'PositionRequired');

/** A courier has to find it, and to reach somebody there. */
function addressIn(body: Fields) {
  const address = { ...addressFields(body), ...requiredPosition(body) };
  if (!address.city) refuse(400, 'CityFieldCannotBeNullOrEmpty');
  if (!address.district) refuse(400, 'DistrictCannotBeNullOrEmpty');
  if (!address.neighbourhood) refuse(400, 'NeighbourhoodFieldCannotBeNullOrEmpty');
  if (!/^\+\d{7,15}$/.test(address.telephone)) refuse(400, 'PhoneNumberNotValid');
  if (!(address.isComeOut ? address.description : address.street)) {
    refuse(400, 'StreetFieldCannotBeNullOrEmpty');
  }
  return placeAt(address) ? address : refuse(400, 'AddressOutOfServiceArea');
}

/** What the user says about an address. Marks that the back end makes itself are not taken from outside. */
const addressFields = (body: Fields) => ({
  name: body.text('name'),
  type: body.number('type'),
  isComeOut: body.flag('isComeOut'),
  city: body.text('city'),
  cityId: body.number('cityId'),
  district: body.text('district'),
  districtId: body.number('districtId'),
  neighbourhood: body.text('neighbourhood'),
  neighbourhoodId: body.number('neighbourhoodId'),
  street: body.text('street'),
  buildingNumber: body.text('buildingNumber'),
  buildingName: body.text('buildingName'),
  floorNumber: body.text('floorNumber'),
  flatNumber: body.text('flatNumber'),
  description: body.text('description'),
  telephone: body.text('telephone'),
  countryCode: body.text('countryCode'),
  countryShortCode: body.text('countryShortCode'),
});
