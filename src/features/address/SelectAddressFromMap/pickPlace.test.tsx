import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { MerchantEnum } from '#/services/channel/merchant';
import { navigationRef } from '#/services/navigation/navigationRef';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { KIZILAY } from '#test/places';
import { press } from '#test/press';

import { readPickupAddress } from '../data/pickupAddress';

const pressText = async (name: string) => userEvent.click(await screen.findByText(name));
const inFront = () => navigationRef.getCurrentRoute();

/** The pin stands in Kızılay, where the phone is. */
const openMap = async (parameters: object, opening: Parameters<typeof openScreen>[2]) => {
  const backend = await openScreen('MainTab', undefined, opening);
  await goTo('SelectAddressFromMap', parameters);
  await screen.findByText(/^(Kızılay|Çankaya), /);
  return backend;
};

const search = async (words: string, row: string) => {
  await pressText('İl, ilçe veya sokağını ara');
  await userEvent.type(await screen.findByPlaceholderText('İl, ilçe veya sokağını ara'), words);
  await pressText(row);
};

const COLLECTING = { user: '1', channel: MerchantEnum.Pickup } as const;

it.each([
  ['of a guest', { fromScreen: 'Split' }, {}, 'Split'],
  ['of a guest at home', { fromScreen: 'Delivery' }, {}, 'Home'],
  ['to save', {}, { user: '1' }, 'CreateAddress'],
  ['to save while collecting', { isComeOut: false }, COLLECTING, 'CreateAddress'],
  [
    'that checkout asks about',
    { ...KIZILAY, addressId: '102', fromScreen: 'Checkout' },
    { user: '1' },
    'EditAddress',
  ],
])('goes on from a place %s', async (_, parameters, opening, route) => {
  await openMap(parameters, opening);
  await pressText('Konumu Onayla');
  await waitFor(() => expect(inFront()?.name).toBe(route));
});

it('looks for take-away at the place that was found', async () => {
  await openMap({}, COLLECTING);
  await search('tunus', 'Tunus Caddesi, Kavaklıdere, Çankaya, Ankara');
  await pressText('Konumu Onayla');
  await waitFor(() => expect(inFront()?.name).toBe('Home'));
  expect(readPickupAddress()?.neighbourhood).toBe('Kavaklıdere');
});

it('leaves no map behind the home that it has opened', async () => {
  await openScreen('Split', undefined, { phone: [undefined, 'denied'] });
  await goTo('SelectAddressFromMap', { ...KIZILAY, fromScreen: 'Delivery' });
  await pressText('Konumu Onayla');
  await waitFor(() => expect(stack()).toBe('Split MainTab'));
});

it('comes back from a search with all that the map was opened with', async () => {
  await openMap({ isComeOut: true, fromScreen: 'Delivery' }, { user: '1' });
  await search('tunus', 'Tunus Caddesi, Kavaklıdere, Çankaya, Ankara');
  await screen.findByText('Kavaklıdere, 1');
  expect(stack()).toBe('MainTab SelectAddressFromMap');
  await pressText('Konumu Onayla');
  expect(inFront()?.params).toMatchObject({ isComeOut: true, fromScreen: 'Delivery' });
});

it('offers no suggestion that has no place on the map', async () => {
  const { faults } = await openMap({}, { user: '1' });
  const results = [{ address: 'Nirengi' }, { address: 'Moda', latitude: 40.98, longitude: 29.02 }];
  const path = 'mv/user/api/v1/Basarsoft/AutoSuggestionSearch';
  faults.add({ path, status: 200, body: { data: { results } }, times: 9 });
  await pressText('İl, ilçe veya sokağını ara');
  await userEvent.type(await screen.findByPlaceholderText('İl, ilçe veya sokağını ara'), 'm');
  await screen.findByText('Moda');
  expect(screen.queryByText('Nirengi')).toBeNull();
});

it('finds a place for guests in the lists, as near as they have told', async () => {
  await openMap({ fromScreen: 'Split' }, {});
  await pressText('Adres Gir');
  for (const [list = '', row = ''] of [
    ['İl', 'İstanbul'],
    ['İlçe', 'Kadıköy'],
  ]) {
    await press(list);
    await pressText(row);
    await pressText('Seç');
    await waitFor(() => expect(screen.queryByText('Seç')).toBeNull());
  }
  await pressText('Devam Et');
  await screen.findByText('Kadıköy, İstanbul');
  await pressText('Konumu Onayla');
  await waitFor(() => expect(inFront()?.name).toBe('Split'));
});

it('refuses a place that nobody delivers to', async () => {
  const far = { latitude: 39, longitude: 31, addressId: '102', fromScreen: 'Checkout' };
  await openScreen('SelectAddressFromMap', far, { user: '1' });
  await pressText('Konumu Onayla');
  await screen.findByText('Hizmet bölgemizin dışındasın.');
  expect(stack()).toBe('SelectAddressFromMap');
});

it.each([
  ['', {}, 'CreateAddress'],
  [', and says when it fails', { status: 500, times: 2 }, 'SelectAddressFromMap'],
])('waits for the answer about a pin that has just been moved%s', async (_, fault, route) => {
  const { faults } = await openMap({}, { user: '1' });
  const path = 'mv/user/api/v1/Basarsoft/ReverseGeoCode';
  const letGo = faults.hold(path, fault);
  await goTo('SelectAddressFromMap', { latitude: 39.9062, longitude: 32.8606, searchTitle: '' });
  await pressText('Konumu Onayla');
  expect(inFront()?.name).toBe('SelectAddressFromMap');
  letGo();
  if (route !== 'CreateAddress') await screen.findByText('Beklenmeyen bir hata oluştu.');
  await waitFor(() => expect(inFront()?.name).toBe(route));
  expect(screen.queryByText('Hizmet bölgemizin dışındasın.')).toBeNull();
});
