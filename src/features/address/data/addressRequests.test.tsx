import { act, waitFor } from '@testing-library/react';

import { queryClient } from '#/services/query/queryClient';
import { connectAsGuest, connectAsUser } from '#test/connect';
import { KIZILAY } from '#test/places';
import { answerOf, renderHookWithApp } from '#test/render';

import { addressKeyFactory } from './addressKeyFactory';
import { useGetAddressSettings } from './addressSettings';
import { useGetCityQuery, useGetDistrictsQuery, useGetNeightbourhoodQuery } from './cities';
import { useGetDeviceAddress, useSetDeviceAddressMutation } from './deviceAddress';
import {
  createAddres,
  isAddressGone,
  useAddUserMyAddressMutation,
  useDeleteUserMyAddressMutation,
  useSetActiveNearAddressMutation,
  useUpdateUserMyAddressMutation,
  useUserSelectAddressMutation,
} from './myAddresses';
import {
  useGetBasarsoftLocationMutation,
  useGetBasarsoftLocationQuery,
  useGetLocationInfoWithCachedMutation,
  useSearchLocationMutation,
} from './place';
import {
  useAddressDistanceCalculation,
  useGetMyAddressQuery,
  useGetUserNearByAddressMutation,
} from './userAddress';

const USER = 'mv/user/api/v1';
const AT_KIZILAY = { lat: KIZILAY.latitude, lon: KIZILAY.longitude };

type Query = Parameters<typeof answerOf>[0];

it.each<[string, Query, string, object | undefined, unknown]>([
  [
    'all addresses',
    () => useGetMyAddressQuery(),
    `POST ${USER}/user-address/get-all-user-address`,
    undefined,
    expect.arrayContaining([expect.objectContaining({ id: '101', selected: true })]),
  ],
  [
    'addresses to whose door orders go',
    () => useGetMyAddressQuery(false),
    `POST ${USER}/user-address/get-all-user-address?isComeOut=false`,
    undefined,
    expect.not.arrayContaining([expect.objectContaining({ isComeOut: true })]),
  ],
  [
    'cities',
    () => useGetCityQuery(),
    `GET ${USER}/device-address/cities`,
    undefined,
    expect.arrayContaining([expect.objectContaining({ uavt: 6, name: 'Ankara' })]),
  ],
  [
    'counties',
    () => useGetDistrictsQuery(6),
    `GET ${USER}/device-address/counties?cityId=6`,
    undefined,
    expect.arrayContaining([expect.objectContaining({ uavt: 1231, name: 'Çankaya' })]),
  ],
  [
    'neighbourhoods before a county is chosen',
    () => useGetNeightbourhoodQuery(-1),
    `GET ${USER}/device-address/neighbourhoods?countyId=-1`,
    undefined,
    [],
  ],
  [
    'country settings',
    () => useGetAddressSettings(),
    `GET ${USER}/auth/country-settings`,
    undefined,
    { nonTR: true },
  ],
  [
    'a place',
    () => useGetBasarsoftLocationQuery(KIZILAY.latitude, KIZILAY.longitude),
    `POST ${USER}/Basarsoft/ReverseGeoCode`,
    AT_KIZILAY,
    expect.objectContaining({ countyId: 1231, neighbourhoodName: 'Kızılay' }),
  ],
  [
    'a place outside the service area',
    () => useGetBasarsoftLocationQuery(1, 1),
    `POST ${USER}/Basarsoft/ReverseGeoCode`,
    { lat: 1, lon: 1 },
    null,
  ],
])('asks for %s', async (_, useQuery, request, body, data) => {
  const backend = connectAsUser();
  expect(await answerOf(useQuery)).toEqual(data);
  expect(backend.sent.map(({ method, url }) => `${method} ${url}`)).toEqual([request]);
  expect(backend.sent[0]?.body).toEqual(body);
});

const office = {
  ...KIZILAY,
  name: 'Yeni ofis',
  type: 2,
  isComeOut: false,
  city: 'Ankara',
  district: 'Çankaya',
  neighbourhood: 'Kızılay',
  street: '301. Sokak',
  telephone: '+905551112233',
};

type Call = () => { mutateAsync: () => Promise<{ data?: unknown }> };

/** A mutation that is called with these variables. */
const calling =
  <V,>(
    useMutation: () => { mutateAsync: (variables: V) => Promise<{ data?: unknown }> },
    variables: V,
  ): Call =>
  () => {
    const { mutateAsync } = useMutation();
    return { mutateAsync: () => mutateAsync(variables) };
  };

it.each<[string, Call, string, unknown, unknown]>([
  [
    'add an address',
    calling(useAddUserMyAddressMutation, { ...office, selected: false }),
    `POST ${USER}/user-address/add-user-address`,
    { ...office, selected: false },
    expect.objectContaining({ id: expect.any(String), selected: false, name: 'Yeni ofis' }),
  ],
  [
    'change an address',
    calling(useUpdateUserMyAddressMutation, { ...office, id: '104' }),
    `PUT ${USER}/user-address/update-user-address`,
    { ...office, id: '104' },
    expect.objectContaining({ id: '104', forceAddressUpdate: false, isValidAddress: true }),
  ],
  [
    'delete the active address',
    () => useDeleteUserMyAddressMutation('101'),
    `DELETE ${USER}/user-address/101`,
    {},
    expect.objectContaining({ id: '102', selected: true }),
  ],
  [
    'select an address',
    calling(useUserSelectAddressMutation, { addressId: '103' }),
    `PUT ${USER}/user-address/set-user-active-address`,
    { addressId: '103' },
    expect.objectContaining({ id: '103', selected: true }),
  ],
  [
    'measure how far a typed address lies from its pin',
    calling(useAddressDistanceCalculation, office),
    `POST ${USER}/user-address/distance-calculation`,
    office,
    { distance: 301 },
  ],
  [
    'tell whether the user is at an address',
    () => useGetUserNearByAddressMutation(KIZILAY.latitude, KIZILAY.longitude),
    `GET ${USER}/user-address/is-user-near-address?latitude=39.9208&longitude=32.8541`,
    undefined,
    true,
  ],
  [
    'select the address at which the user is',
    calling(useSetActiveNearAddressMutation, { latitude: 39.9062, longitude: 32.8606 }),
    'POST mv/merchant/api/v1/user-address/set-active-near-address',
    { latitude: 39.9062, longitude: 32.8606 },
    expect.objectContaining({
      responseResult: expect.objectContaining({ infoCode: 0 }),
      address: expect.objectContaining({ id: '102' }),
    }),
  ],
  [
    'name a place anew',
    calling(useGetBasarsoftLocationMutation, AT_KIZILAY),
    `POST ${USER}/Basarsoft/ReverseGeoCode`,
    AT_KIZILAY,
    expect.objectContaining({ neighbourhoodName: 'Kızılay' }),
  ],
  [
    'name a place quickly',
    calling(useGetLocationInfoWithCachedMutation, AT_KIZILAY),
    `GET ${USER}/basarsoft/basic-reverse-geo-code?lat=39.9208&lon=32.8541`,
    undefined,
    { cityName: 'Ankara', countyName: 'Çankaya', neighbourhoodName: 'Kızılay' },
  ],
  [
    'search for a place',
    calling(useSearchLocationMutation, { words: 'kizilay karanfil' }),
    `POST ${USER}/Basarsoft/AutoSuggestionSearch`,
    { words: 'kizilay karanfil' },
    { results: [expect.objectContaining({ address: 'Karanfil Sokak, Kızılay, Çankaya, Ankara' })] },
  ],
])('has the back end %s', async (_, useCall, request, body, data) => {
  const backend = connectAsUser();
  const { result } = renderHookWithApp(useCall);
  await act(async () => {
    await expect(result.current.mutateAsync()).resolves.toEqual({ data });
  });
  expect(backend.sent.map(({ method, url }) => `${method} ${url}`)).toEqual([request]);
  expect(backend.sent[0]?.body).toEqual(body);
});

it('keeps a new address although the list was asked for before, and comes after', async () => {
  const { faults } = connectAsUser();
  faults.add({ path: `${USER}/user-address/get-all-user-address`, answerDelay: 8000 });
  jest.useFakeTimers();
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  const list = renderHookWithApp(() => useGetMyAddressQuery());
  await pass(1000);
  const { result } = renderHookWithApp(useAddUserMyAddressMutation);
  await act(async () => {
    const { data } = await result.current.mutateAsync({ ...office, selected: true });
    createAddres(data, true);
  });
  await pass(10_000);
  expect(list.result.current.data?.map(({ name }) => name)).toContain('Yeni ofis');
});

it('reads a guest’s address again after telling where the guest is, then what depends on it', async () => {
  const backend = connectAsGuest();
  queryClient.setQueryData(['RESTAURANT', 'list'], { data: [] });
  const address = renderHookWithApp(() => useGetDeviceAddress(false));
  const { result } = renderHookWithApp(useSetDeviceAddressMutation);

  await act(async () => void (await result.current.mutateAsync(AT_KIZILAY)));

  expect(backend.sent.map(({ url, body }) => [url, body])).toEqual([
    [`${USER}/device-address/distance-check-update-device-address`, AT_KIZILAY],
    [`${USER}/device-address/get-device-address`, undefined],
  ]);
  await waitFor(() => expect(address.result.current.data?.district?.name).toBe('Kızılay'));
  await waitFor(() =>
    expect(queryClient.getQueryState(['RESTAURANT', 'list'])?.isInvalidated).toBe(true),
  );
});

it('leaves the flag out of the key of the whole list only when there is none', () => {
  expect(addressKeyFactory.getMyAddress()).toEqual(['ADDRESS', 'ADDRESS_MY_GET']);
  expect(addressKeyFactory.getMyAddress(false)).toEqual(['ADDRESS', 'ADDRESS_MY_GET', false]);
});

it('takes an answer that holds no addresses for an empty list', async () => {
  const path = `${USER}/user-address/get-all-user-address`;
  connectAsUser().faults.add({ path, status: 200, body: { data: null } });
  await expect(isAddressGone('101')).resolves.toBe(true);
});
