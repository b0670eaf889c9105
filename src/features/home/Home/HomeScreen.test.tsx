import { act, screen, waitFor } from '@testing-library/react';

import { selectAddress } from '#/features/address/data/myAddresses';
import { restaurantKeyFactory } from '#/features/discovery/data/restaurantKeyFactory';
import { navigationRef } from '#/services/navigation/navigationRef';
import { queryClient } from '#/services/query/queryClient';
import { goTo, stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';
import { BATIKENT } from '#test/places';
import { press, pressAndSettle } from '#test/press';
import { settled } from '#test/render';

const STORES = 'mv/merchant/api/v1/stores/';
const NOTICE = /^Yeni lezzetler yakında burada/;
const KARSIYAKA = { latitude: 39.7905, longitude: 32.807 };

const home = { screen: 'Home' } as const;

it('lists all restaurants, and opens one', async () => {
  const { sent } = await openScreen('MainTab', home);
  expect(screen.getByText('Tüm Restoranlar (10)')).toBeTruthy();
  expect(sent.map(({ url }) => url)).toContain(
    `${STORES}?latitude=39.9208&longitude=32.8541&pageSize=10&salesChannelId=10&pageNo=1`,
  );
  // The widgets above show it too.
  await press(/Tombul Burger/);
  await settled();
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'RestaurantDetail',
    params: { storeId: 'tombul-burger-kizilay' },
  });
});

it('keeps the restaurants in place while more come, also without the widgets above them', async () => {
  const { faults } = await openScreen('MainTab', home, {
    prepare: ({ faults }) =>
      faults.add({ path: 'mv/merchant/api/v1/widgetpage/get', status: 500, times: 9 }),
  });
  const title = screen.getByText('Tüm Restoranlar (10)');
  faults.add({ path: STORES, delay: 20 });
  await act(() => queryClient.refetchQueries({ queryKey: restaurantKeyFactory.all }));
  await settled();
  // Taken away and drawn anew, the list would begin at its top.
  expect(title.isConnected).toBe(true);
});

it('says that the addresses could not be read, and asks for them again', async () => {
  const path = 'mv/user/api/v1/user-address/get-all-user-address';
  const { faults } = await openScreen('MainTab', home, {
    user: '1',
    prepare: ({ faults }) => faults.add({ path, status: 500, times: 99 }),
  });
  expect(screen.queryByText(/^Tüm Restoranlar/)).toBeNull();
  faults.clear();
  await pressAndSettle('Tekrar Dene');
  expect(await screen.findByText('Tüm Restoranlar (10)')).toBeTruthy();
});

describe('where nobody delivers', () => {
  it('says so and leads to another address, back from which the restaurants are there', async () => {
    await openScreen('MainTab', home, { user: '4', phone: [BATIKENT] });
    expect(screen.getByText(NOTICE)).toBeTruthy();

    await pressAndSettle('Yeni Adres Seç');
    expect(stack()).toBe('MainTab MyAddresses');
    act(() => selectAddress({ id: '401' }));
    await settled();
    act(() => navigationRef.goBack());
    await waitFor(() => expect(screen.queryByText(NOTICE)).toBeNull());
    expect(screen.getByText('Tüm Restoranlar (10)')).toBeTruthy();
  });

  it('says so only once the restaurants could be asked for', async () => {
    const { faults } = await openScreen('MainTab', home, {
      phone: [BATIKENT],
      prepare: ({ faults }) => faults.add({ path: STORES, status: 500, times: 9 }),
    });
    expect(screen.queryByText(NOTICE)).toBeNull();
    faults.clear();
    faults.add({ path: STORES, delay: 20 });
    await pressAndSettle('Tekrar Dene');
    expect(await screen.findByText(NOTICE)).toBeTruthy();
  });

  it('leaves a take-away home blank', async () => {
    await openScreen('MainTab', home, { channel: 'Pickup', phone: [KARSIYAKA] });
    expect(screen.queryByText(/^Tüm Restoranlar|Yeni lezzetler/)).toBeNull();
  });
});

describe('the question whether people are in a restaurant already', () => {
  const QUESTION = /Restoranda Mısın|Birinde Misin/;
  const isAsked = () => screen.queryByText(QUESTION) !== null;

  it('comes once, and leads to the restaurant', async () => {
    await openScreen('MainTab', home, { user: '1', channel: 'Pickup' });
    expect(await screen.findByText(QUESTION)).toBeTruthy();
    await pressAndSettle('Hayır, Değilim');
    await waitFor(() => expect(isAsked()).toBe(false));
    await goTo('Profile');
    act(() => navigationRef.goBack());
    await settled();
    expect(isAsked()).toBe(false);
  });
});

it('asks a new user once whether orders may go to where the phone is', async () => {
  await openScreen('Split', undefined, { user: '3', channel: 'Split' });
  await pressAndSettle(/Dorvel/);
  expect(await screen.findByText('Konumu Onaylayabilir Misin?')).toBeTruthy();
});
